import { EmptyScreen } from '@/shared/video/FilmOpening';
import { useBoxSize } from './useBoxSize';

/** What a music video's page opens with. */
export const MusicVideoOpening = () => <EmptyScreen height={useBoxSize().height} />;

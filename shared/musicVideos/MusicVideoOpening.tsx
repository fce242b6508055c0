import { EmptyScreen } from '@/shared/video/EmptyScreen';
import { useBoxSize } from './useBoxSize';

/** What a music video's page opens with. */
const MusicVideoOpening = () => <EmptyScreen height={useBoxSize().height} />;

export default MusicVideoOpening;

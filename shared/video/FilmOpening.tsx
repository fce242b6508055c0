import { EmptyScreen } from './EmptyScreen';
import { usePlayerHeight } from './usePlayerHeight';

/** What the page of a film or a series opens with. */
const FilmOpening = () => <EmptyScreen height={usePlayerHeight()} />;

export default FilmOpening;

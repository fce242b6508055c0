import { useRouteTable } from '@/core/navigation/open';
import { useRootState } from '@/core/navigation/useRootState';
import { useShowsNight } from '@/core/navigation/useShowsNight';
import { headers } from '@/pad/headers';
import { topBarColor } from './topBar';

/** Whether the floating bar lies over a dark page, or over the black header of a film. */
export function useNightBar() {
  const isOverFilm = topBarColor(useRouteTable(), useRootState()) === headers.film.background;
  return useShowsNight() || isOverFilm;
}

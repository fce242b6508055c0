import { createContext, useState } from 'react';
import { useRouteTable } from '@/core/navigation/open';
import { useRootState } from '@/core/navigation/useRootState';
import { useShowsNight } from '@/core/navigation/useShowsNight';
import { headers } from '@/pad/headers';
import { topBarColor } from './topBar';

/** Whether the floating bar has its night form. */
export const NightBarContext = createContext(false);

/**
 * The floating bar's look over the page that shows, or over a film's black header. While a page hides
 * the bar, it stays as it was, and so fades out without a change.
 */
export function useBarLook(isHidden: boolean) {
  const color = topBarColor(useRouteTable(), useRootState());
  const isOverNight = useShowsNight();
  const isNight = isOverNight || color === headers.film.background;
  const [look, setLook] = useState({ color, isNight });
  if (!isHidden && (look.color !== color || look.isNight !== isNight)) setLook({ color, isNight });
  return look;
}

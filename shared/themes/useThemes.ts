import { useList } from '@/core/loading';
import { idOfTheme, readThemePreview } from './records';

/** In place of a theme's type: those that staff has yet to approve. */
export const PENDING = -1;

interface Options {
  /** The server's list of approved themes. */
  approved: string;
  isCached?: boolean;
}

/** The themes of one type. */
export function useThemes(themeType: number, { approved, isCached }: Options) {
  const isPending = themeType === PENDING;
  return useList({
    request: isPending
      ? { path: ['theme_to_be_approved_preview'] }
      : { path: [approved], query: { theme_type: themeType } },
    read: readThemePreview,
    idOf: idOfTheme,
    // Those that wait are for staff alone, so no device keeps them.
    isCached: isCached && !isPending,
  });
}

import type { PageNameProps } from '@/core/navigation/table';

/** Devices have no title of a window, and read a page from its top. */
export const PageName = (_: PageNameProps) => null;

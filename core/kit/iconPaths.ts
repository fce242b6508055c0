/**
 * The icons that the first pages draw, as outlines in a 24 by 24 box, each joined into one path.
 * Most come from Lucide (ISC licence, https://lucide.dev/license). All others are in
 * `moreIconPaths`, which browsers load right after the first page.
 */
export const iconPaths = {
  back: 'm15 18-6-6 6-6',
  down: 'm6 9 6 6 6-6',
  close: 'M18 6 6 18M6 6l12 12',
  search: 'm21 21-4.34-4.34M3 11a8 8 0 1 0 16 0a8 8 0 1 0-16 0',
  settings: 'M14 17H5M19 7h-9M14 17a3 3 0 1 0 6 0a3 3 0 1 0-6 0M4 7a3 3 0 1 0 6 0a3 3 0 1 0-6 0',
  share: 'M12 2v13M16 6l-4-4-4 4M4 12v8a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-8',
  refresh: 'M21 12a9 9 0 1 1-9-9c2.52 0 4.93 1 6.74 2.74L21 8M21 3v5h-5',
  check: 'M20 6 9 17l-5-5',
};

import { downloadPath, foldersOf, kinds, type SharedKind } from './kinds';

interface ScannedPage {
  route: string;
  id: number;
}

const rows: SharedKind[] = Object.values(kinds);

/** Reads the number at the beginning of a text; the rest belongs to the link. */
function readPage(route: string | undefined, text: string | null): ScannedPage | undefined {
  const id = Number.parseInt(text ?? '');
  return route === undefined || Number.isNaN(id) ? undefined : { route, id };
}

/** The page that a link to the download page names, for people who have the app already. */
function readDownload(link: string, sites: readonly string[]): ScannedPage | undefined {
  const isOurs = sites.some((site) => link.startsWith(site + downloadPath));
  if (!isOurs || !link.includes('?')) return undefined;
  const query = new URLSearchParams(link.slice(link.indexOf('?') + 1));
  const kind = rows.find(({ type, page }) => page && type === query.get('source'));
  return readPage(kind?.page, query.get('id'));
}

/** The app's page that a scanned link means; undefined when the link isn't ours. */
export function readScannedLink(link: string, sites: readonly string[]): ScannedPage | undefined {
  const found = readDownload(link, sites);
  if (found) return found;
  for (const kind of rows.filter(({ isScanned }) => isScanned)) {
    const starts = foldersOf(kind).flatMap((folder) =>
      sites.flatMap((site) => [`${site}/#/${folder}/`, `${site}/${folder}/`]),
    );
    const start = starts.find((known) => link.startsWith(known));
    if (start) return readPage(kind.page, link.slice(start.length));
  }
  return undefined;
}

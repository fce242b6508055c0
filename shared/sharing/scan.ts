import { downloadPath, foldersOf, kinds, type SharedKind } from './kinds';

/** What `openNamedContent` opens. */
interface ScannedContent {
  name: string;
  id: number;
}

const rows: SharedKind[] = Object.values(kinds);

/** Reads the number at the beginning of a text; the rest belongs to the link. */
function readContent(name: string, text: string | null): ScannedContent | undefined {
  const id = Number.parseInt(text ?? '');
  return Number.isNaN(id) ? undefined : { name, id };
}

/** The content that a link to the download page names, for people who have the app already. */
function readDownload(link: string, sites: readonly string[]): ScannedContent | undefined {
  const isOurs = sites.some((site) => link.startsWith(site + downloadPath));
  if (!isOurs || !link.includes('?')) return undefined;
  const query = new URLSearchParams(link.slice(link.indexOf('?') + 1));
  const kind = rows.find(({ type, isOpened }) => isOpened && type === query.get('source'));
  return kind && readContent(kind.type, query.get('id'));
}

/** The content that a scanned link means, or undefined when the link isn't ours. */
export function readScannedLink(
  link: string,
  sites: readonly string[],
): ScannedContent | undefined {
  const found = readDownload(link, sites);
  if (found) return found;
  for (const kind of rows.filter(({ isScanned }) => isScanned)) {
    const starts = foldersOf(kind).flatMap((folder) =>
      sites.flatMap((site) => [`${site}/#/${folder}/`, `${site}/${folder}/`]),
    );
    const start = starts.find((known) => link.startsWith(known));
    if (start) return readContent(kind.type, link.slice(start.length));
  }
  return undefined;
}

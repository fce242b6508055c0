import { files } from '@/core/device/files';
import { clearFolder, folderSize } from './cacheFolder';
import { encodeQuery } from './url';

const folder = `${files.documents}/cache/data`;

/** File name for a request's reply, the same for every version of the app. */
export function urlToSafeFilename(url: string): string {
  const [base = '', ...rest] = url.split('?');
  const pairs = [...new URLSearchParams(rest.join('_'))].filter(
    ([name]) => name !== 'from' && name !== 'version',
  );
  return `${base}${pairs.map(([name, value]) => encodeQuery({ [name]: value })).join('&')}`
    .replace(/^https?:\/\//, '')
    .replace(/[/\\:*?"<>|]/g, '')
    .slice(0, 255);
}

const pathOf = (url: string) => `${folder}/${urlToSafeFilename(url)}`;

/** Keeps a reply, so that a list can show it at the next visit before the server answers. */
export async function writeCache(url: string, text: string) {
  await files.writeText(pathOf(url), text);
  return true;
}

export async function readCache(url: string): Promise<string | undefined> {
  const path = pathOf(url);
  if (!(await files.exists(path))) return undefined;
  return (await files.readText(path)).trim() || undefined;
}

export const writeJsonCache = (url: string, value: unknown) =>
  writeCache(url, JSON.stringify(value));

export async function readJsonCache<Value>(url: string): Promise<Value | undefined> {
  try {
    const text = await readCache(url);
    return text === undefined ? undefined : ((JSON.parse(text) ?? undefined) as Value | undefined);
  } catch (error) {
    console.warn('reply cache:', (error as Error).name);
    return undefined;
  }
}

export async function deleteCache(url: string): Promise<boolean> {
  const path = pathOf(url);
  if (!(await files.exists(path))) return false;
  await files.delete(path);
  return true;
}

export const clearAllCache = () => clearFolder(folder);

export const getTotalCacheSize = () => folderSize(folder);

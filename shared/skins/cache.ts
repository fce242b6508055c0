import { files } from '@/core/device/files';
import type { SkinConfigs } from '@/core/state/records';

type ProductId = string | number;

/** Removes what could lead out of the folder from a name that the server chose. */
function safeName(name: string) {
  if (name === '' || name === '.' || name === '..' || /[/\\]/.test(name)) {
    throw new Error('unsafe name');
  }
  return name;
}

const unfinishedEnd = '.downloading';
/** Systems have no files with longer names. */
const longestName = 255 - unfinishedEnd.length;

/**
 * File name of a picture, from its address on the server or on the device. It ends with the address's
 * query, which may name a size or a cut of the picture.
 */
export function fileNameOf(url: string) {
  const [path = '', ...query] = url.split('?');
  const name = [path.slice(path.lastIndexOf('/') + 1), ...query].join('?');
  return safeName(name.replaceAll('/', '_').slice(0, longestName));
}

/**
 * The folder with a skin's pictures. It is built anew each time, as the system may move the app's
 * files.
 */
export const folderOf = (productId: ProductId) =>
  `${files.documents}/cache/app_themes/${safeName(String(productId))}`;

const pathOf = (productId: ProductId, url: string) => `${folderOf(productId)}/${fileNameOf(url)}`;

const noProgress = (_part: number) => {};

/**
 * The local address of a picture, which is downloaded if necessary. `onProgress` is told the part
 * done, up to 1.
 */
export async function cacheFile(
  productId: ProductId,
  url: string,
  onProgress = noProgress,
): Promise<string> {
  if (url.startsWith('file://')) return url;
  const path = pathOf(productId, url);
  if (!(await files.exists(path))) {
    const unfinished = path + unfinishedEnd;
    try {
      await files.download(url, unfinished, (received, total) => {
        if (total > 0) onProgress(Math.min(1, received / total));
      });
    } catch (error) {
      // All platforms put the status into the error's message.
      const isGone = /\b404\b/.test((error as Error).message);
      throw new Error(isGone ? 'url not exist' : 'unknown error', { cause: error });
    }
    await files.move(unfinished, path);
  }
  return `file://${path}`;
}

/**
 * Downloads all pictures of a skin, and returns its configuration with the local addresses. Rejects
 * when one is missing.
 */
export async function cacheAppThemeResource(
  productId: ProductId,
  configs: SkinConfigs,
  onProgress = noProgress,
): Promise<SkinConfigs> {
  folderOf(productId);
  if (!configs.resources) return configs;
  const entries = Object.entries(configs.resources);
  const resources: Record<string, string> = {};
  for (const [index, [id, url]] of entries.entries()) {
    const tell = (part: number) => onProgress((index + part) / entries.length);
    resources[id] = await cacheFile(productId, url, tell);
    tell(1);
  }
  return { ...configs, resources };
}

/** Whether every picture of a skin is still on the device. */
export async function checkCachesExists(productId: ProductId, configs: SkinConfigs) {
  for (const url of Object.values(configs.resources ?? {})) {
    if (!(await files.exists(pathOf(productId, url)))) return false;
  }
  return true;
}

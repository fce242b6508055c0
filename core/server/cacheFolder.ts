import { files } from '@/core/device/files';

/** Deletes the files of a folder but for those to `keep`; true when all others are gone. */
export async function clearFolder(path: string, keep: readonly string[] = []): Promise<boolean> {
  let isEmpty = true;
  for (const { name } of await list(path)) {
    if (keep.includes(name)) continue;
    try {
      await files.delete(`${path}/${name}`);
    } catch (error) {
      console.warn('cache:', (error as Error).name);
      isEmpty = false;
    }
  }
  return isEmpty;
}

export const folderSize = async (path: string) =>
  (await list(path)).reduce((sum, { size }) => sum + size, 0);

async function list(path: string) {
  try {
    return await files.list(path);
  } catch (error) {
    console.warn('cache:', (error as Error).name);
    return [];
  }
}

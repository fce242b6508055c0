import { keyValue } from '@/core/device/keyValue';
import type { SkinConfigs } from '@/core/state/records';
import { fileNameOf, folderOf } from './cache';
import { readSkin, type AppThemeRecord } from './records';

/** The applied skin outlives the launch under this key, with the names of its pictures' files. */
const entry = '@system:app_theme';

export type AppliedSkin = AppThemeRecord & { configs: SkinConfigs };

function withPictures(skin: AppliedSkin, change: (url: string) => string): AppliedSkin {
  const { resources } = skin.configs;
  if (!resources) return skin;
  const changed = Object.entries(resources).map(([id, url]) => [id, change(url)]);
  return { ...skin, configs: { ...skin.configs, resources: Object.fromEntries(changed) } };
}

export const storeSkin = (skin: AppliedSkin) =>
  keyValue.set(entry, JSON.stringify(withPictures(skin, fileNameOf)));

export const forgetSkin = () => keyValue.remove(entry);

/** The skin that was kept, if there is one that can be read. */
export async function readStoredSkin(): Promise<AppliedSkin | undefined> {
  const text = await keyValue.get(entry);
  try {
    const skin = readSkin(JSON.parse(text ?? '{}'));
    if (!skin?.configs) return undefined;
    const folder = folderOf(skin.app_theme_product_id);
    return withPictures(
      { ...skin, configs: skin.configs },
      (url) => `file://${folder}/${fileNameOf(url)}`,
    );
  } catch {
    return undefined;
  }
}

import { keep } from '@/core/state/keep';
import type { SkinConfigs } from '@/core/state/records';
import { fileNameOf, folderOf } from './cache';
import { readSkin, type AppThemeRecord } from './records';

export type AppliedSkin = AppThemeRecord & { configs: SkinConfigs };

/** The applied skin, with the names of its pictures' files: the system may move their folder. */
const kept = keep<AppliedSkin | undefined>('@system:app_theme', {
  read(value) {
    const skin = readSkin(value);
    return skin?.configs && { ...skin, configs: skin.configs };
  },
  first: undefined,
});

function withPictures(skin: AppliedSkin, change: (url: string) => string): AppliedSkin {
  const { resources } = skin.configs;
  if (!resources) return skin;
  const changed = Object.entries(resources).map(([id, url]) => [id, change(url)]);
  return { ...skin, configs: { ...skin.configs, resources: Object.fromEntries(changed) } };
}

export const storeSkin = (skin: AppliedSkin) => kept.change(() => withPictures(skin, fileNameOf));

export const forgetSkin = () => kept.remove();

/** The skin that was kept, unless one of its names would lead out of its folder. */
export async function readStoredSkin(): Promise<AppliedSkin | undefined> {
  const skin = await kept.get();
  if (!skin) return undefined;
  try {
    const folder = folderOf(skin.app_theme_product_id);
    return withPictures(skin, (url) => `file://${folder}/${fileNameOf(url)}`);
  } catch {
    return undefined;
  }
}

import {
  flag,
  list,
  maybe,
  needed,
  number,
  record,
  table,
  text,
  type Read,
} from '@/core/loading/read';
import type { SkinConfigs, SkinSlot } from '@/core/state/records';

const placeFields = {
  resource_id: maybe(text()),
  width: number(),
  height: number(),
  top: number(),
  bottom: number(),
  left: number(),
  right: number(),
  offsetBase: maybe(text()),
  topOffsetBase: maybe(text()),
  statusBarColor: maybe(text()),
  delay: number(),
  duration: number(),
};

const readFields = record({
  ...placeFields,
  elements: maybe(list(record(placeFields))),
  hide_border: maybe(flag()),
});

/** Reads a slot. Some only need to exist, whatever they hold. */
const readSlot = (value: unknown): SkinSlot | undefined =>
  readFields(value) ?? (value ? {} : undefined);

const readSkinConfigs = record({
  components: maybe(table(readSlot)),
  resources: maybe(table(maybe(text()))),
}) satisfies (value: unknown) => SkinConfigs | undefined;

/** A skin as the server lists it, and as it is kept while it is applied. */
export const readSkin = record({
  app_theme_id: number(-1),
  /** Id of the skin, which also names the folder of its pictures. */
  app_theme_product_id: needed(maybe(text())),
  app_theme_name_chs: text(),
  app_theme_name_cht: maybe(text()),
  app_theme_name_eng: maybe(text()),
  cover: maybe(text()),
  /** 0 is ordinary, 1 marked as a skin for VIP members; anything else needs a newer app. */
  unlock_mode: number(),
  /** The oldest version of the app that can show the skin, such as "6.1.0"; "" when any can. */
  app_minimum_version: maybe(text()),
  app_maximum_version: maybe(text()),
  /** Where the pictures go; without this the skin can't be applied. */
  configs: maybe(readSkinConfigs),
});
export type AppThemeRecord = Read<typeof readSkin>;

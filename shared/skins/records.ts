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

/** Some slots only need to be there, whatever they hold. */
const readSlot = (value: unknown): SkinSlot | undefined =>
  readFields(value) ?? (value ? {} : undefined);

const readSkinConfigs = record({
  components: maybe(table(readSlot)),
  resources: maybe(table(maybe(text()))),
}) satisfies (value: unknown) => SkinConfigs | undefined;

/** A skin as the server lists it, and as it is kept while it is applied. */
export const readSkin = record({
  app_theme_id: number(-1),
  /** Names the folder of its pictures. */
  app_theme_product_id: needed(maybe(text())),
  app_theme_name_chs: text(),
  app_theme_name_cht: maybe(text()),
  app_theme_name_eng: maybe(text()),
  cover: maybe(text()),
  /** 0 ordinary, 1 marked as a VIP skin; anything else needs a newer app. */
  unlock_mode: number(),
  /** Major, minor and patch number; "" sets no limit. */
  app_minimum_version: maybe(text()),
  app_maximum_version: maybe(text()),
  /** Without them the skin can't be applied. */
  configs: maybe(readSkinConfigs),
});
export type AppThemeRecord = Read<typeof readSkin>;

import { inLanguages, maybe, needed, number, record, text, type Read } from '@/core/loading/read';

/*
 * Examples are only looked at: nobody plays these tracks or wears these skins from here. So they may
 * come without an id, and are then told apart by their names.
 */

export const readTrackExample = record({
  ...inLanguages('source_title'),
  cover_image_url: text(),
  audio: needed(record({ audio_id: number(), ...inLanguages('filename_without_suffix') })),
});
export type TrackExample = Read<typeof readTrackExample>;

export const idOfTrack = ({ audio, source_title }: TrackExample) =>
  audio.audio_id ?? `${audio.filename_without_suffix} ${source_title}`;

export const readSkinExample = record({
  app_theme_product_id: text(),
  app_theme_name_chs: text(),
  app_theme_name_cht: maybe(text()),
  app_theme_name_eng: maybe(text()),
  cover: maybe(text()),
});
export type SkinExample = Read<typeof readSkinExample>;

export const idOfSkin = (skin: SkinExample) => skin.app_theme_product_id || skin.app_theme_name_chs;

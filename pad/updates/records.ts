import { list, maybe, needed, record, table, text, type Read } from '@/core/loading/read';

/** What a press on it opens, in the server's words. */
const leading = {
  content_type: text(),
  open_content_params: maybe(table((value) => value ?? undefined)),
};

const readSubItem = record({ ...leading, cover: text(), text: text(), slogan: text() });
export type TodaySubItemRecord = Read<typeof readSubItem>;

const readCard = record({
  ...leading,
  outside_title: text(),
  outside_slogan: text(),
  inside_title: text(),
  cover: text(),
  tag: text(),
  text: text(),
  subject: text(),
  sub_items: list(readSubItem),
});
export type TodayCardRecord = Read<typeof readCard>;

export const readEdition = record({
  edition_date: maybe(text()),
  cards: needed((cards) => (Array.isArray(cards) ? list(readCard)(cards) : undefined)),
});
/** @public */
export type TodayEditionRecord = Read<typeof readEdition>;

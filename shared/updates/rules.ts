import { fillNumber, formatDateTimeWithDot } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { readableInk } from '@/core/kit/readableInk';
import type { Language } from '@/core/state/records';
import type { ListedAudio } from '@/shared/playback/records';
import type { UpdateRecord } from './records';

type Moment = UpdateRecord['creation_time'];

/** The day of an update, such as 2024年03月05日, or 2024.03.05 in English. */
export function formatShortCreationTime(moment: Moment, language: Language = 'CHS'): string {
  const dotted = formatDateTimeWithDot(moment, true);
  if (language === 'ENG' || !dotted) return dotted;
  const [year, month, day] = dotted.split('.');
  return `${year}年${month}月${day}日`;
}

/** The same with the time, which is the device's. */
export function formatCreationTime(moment: Moment, language: Language = 'CHS'): string {
  const day = formatShortCreationTime(moment, language);
  const time = new Date(moment ?? NaN);
  return day && `${day} ${fillNumber(time.getHours())}:${fillNumber(time.getMinutes())}`;
}

const GREY = given('#a2a2a2');

/**
 * The colour of an audio's bar, and whether words on it must be light. It is darkened where white
 * ones couldn't be read.
 */
export function barColor(color = GREY) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) =>
    parseInt(color.slice(at, at + 2), 16),
  );
  const isDark = 0.299 * red + 0.587 * green + 0.114 * blue < 166;
  return { color: isDark ? readableInk(color) : color, isDark };
}

/** The update's audios as a queue. Each keeps the content that it comes from. */
export function toList(update: UpdateRecord, emptyCover: string): ListedAudio[] {
  const day = formatShortCreationTime(update.creation_time);
  const ownContainer = {
    title: `${day}的动态`,
    title_cht: `${day}的動態`,
    title_eng: `${formatShortCreationTime(update.creation_time, 'ENG')} update`,
    cover: emptyCover,
  };
  return update.audios.map(({ source, ...audio }) => ({
    audio,
    container: source ? { ...source, cover: source.cover_image_url } : ownContainer,
    source: source?.source_type ?? 'Update',
    sourceId: source?.source_id ?? update.update_id,
  }));
}

/** The number beside the thumb. */
export const likeCount = (count: number) => (count > 999 ? '999+' : String(count));

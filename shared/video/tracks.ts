import { fileOf } from './playable';

/** An option for watching or hearing a stream. `value` is its name in the stream. */
export interface TrackOption {
  label: string;
  label_cht?: string;
  label_eng?: string;
  text?: string;
  text_cht?: string;
  text_eng?: string;
  value: string;
  isExists: boolean;
  isVipUnlock?: boolean;
}

export const clarities: readonly TrackOption[] = [
  { label: '480P', value: '480p', isExists: false },
  { label: '720P', value: '720p', isExists: false },
  { label: '1080P', value: '1080p', isExists: false, isVipUnlock: true },
];

export const soundEffects: readonly TrackOption[] = [
  {
    label: '普通声效',
    label_cht: '普通聲效',
    label_eng: 'Sound',
    text: '普通声效',
    text_cht: '普通聲效',
    text_eng: 'General Sound',
    value: 'original',
    isExists: false,
  },
  {
    label: '岚栖声效',
    label_cht: '嵐棲聲效',
    label_eng: 'V.Sound',
    text: '岚栖声效',
    text_cht: '嵐棲聲效',
    text_eng: 'Corvala Sound',
    value: 'mixed',
    isExists: false,
    isVipUnlock: true,
  },
];

export const languages: readonly TrackOption[] = [
  {
    label: '普通话',
    label_cht: '普通話',
    label_eng: 'ZH',
    text: '普通话',
    text_cht: '普通話',
    text_eng: 'Chinese',
    value: 'zh',
    isExists: false,
  },
  {
    label: '英语',
    label_cht: '英語',
    label_eng: 'EN',
    text: '英语',
    text_cht: '英語',
    text_eng: 'English',
    value: 'en',
    isExists: false,
  },
];

/** The options, each with whether the stream has it. */
export const marked = (options: readonly TrackOption[], isThere: (index: number) => boolean) =>
  options.map((option, index) => ({ ...option, isExists: isThere(index) }));

/**
 * Addresses of the streams in a master playlist, in order; none when it is another kind of file.
 */
export function readVariants(playlist: string, address: string): string[] {
  if (!playlist.trimStart().startsWith('#EXTM3U')) return [];
  const lines = playlist.split(/\r?\n/).map((line) => line.trim());
  return lines.flatMap((line, index) => {
    if (!line.startsWith('#EXT-X-STREAM-INF')) return [];
    const uri = lines.slice(index + 1).find((next) => next !== '' && !next.startsWith('#'));
    return uri ? [new URL(uri, address).href] : [];
  });
}

function nameOf(address: string) {
  const file = fileOf(address).split('/').pop() ?? '';
  return file.replace(/\.m3u8$/i, '').toLowerCase();
}

/**
 * The stream for each clarity; '' for a missing one. Streams are found by their names, or taken in
 * order when no name is known. An address that isn't a master playlist counts as the first clarity.
 */
export function assignVariants(variants: readonly string[], address: string): string[] {
  const byName = clarities.map(
    ({ value }) => variants.findLast((variant) => nameOf(variant) === value) ?? '',
  );
  if (byName.some(Boolean)) return byName;
  return clarities.map((_, index) => variants[index] ?? (index === 0 ? address : ''));
}

/**
 * Index of the option to start with: the user's last choice if it may be played, else the best free
 * one.
 */
export function chooseTrack(options: readonly TrackOption[], stored: number, isVip: boolean) {
  const wanted = options[stored];
  if (wanted?.isExists && (!wanted.isVipUnlock || isVip)) return stored;
  const free = options.findLastIndex(({ isExists, isVipUnlock }) => isExists && !isVipUnlock);
  return free;
}

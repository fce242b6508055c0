import { keep } from '@/core/state/keep';

const LENGTH = 10;

const readTexts = (value: unknown) =>
  Array.isArray(value) ? value.filter((one): one is string => typeof one === 'string') : undefined;

/** What was searched last on this device, the newest first; all searches share it. */
const texts = keep<string[]>('@system:workSearch', { read: readTexts, first: [] });

export const searchHistory = {
  read: () => texts.get(),
  add: (text: string) =>
    texts.change((all) => [text, ...all.filter((one) => one !== text)].slice(0, LENGTH)),
  clear: () => texts.set([]),
};

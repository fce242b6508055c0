import { cutText } from '@/core/cutText';
import { text, type Reader } from '@/core/loading/read';
import { parseArticle } from '@/shared/reading/html/parse';

/** Signs that nobody sees, apart from tabs and line ends. */
const controls = /[\0-\x08\v\f\x0e-\x1f\x7f]/g;

/** All blanks but line ends. */
const blanks = /[^\S\n]+/g;

/** The beginning of a text, without blanks around it. */
export const boundedText = (value: unknown, length: number) =>
  typeof value === 'string' ? cutText(value.replace(controls, '').trim(), length) : '';

/** The words of a catalogue text, which editors may have written as HTML. */
export function plainText(value: unknown, length: number): string {
  const written = text()(value);
  const words = /[<&]/.test(written)
    ? parseArticle(written, blanks)
        .flatMap((block) =>
          block.kind === 'text' ? block.runs.map((run) => run.text).join(' ') : [],
        )
        .join('\n')
    : written;
  const seen = words.replace(controls, '').replace(blanks, ' ');
  return cutText(seen.trim(), length).trim();
}

/** Reads the id of a work or an album. */
export const readWorkId: Reader<string> = (value) => {
  const id = text()(value);
  return /^[1-9]\d{0,15}$/.test(id) && Number.isSafeInteger(Number(id)) ? id : undefined;
};

/** The address of a picture on the web; "" for anything else. */
export const pictureAddress = (value: unknown) =>
  typeof value === 'string' && /^https?:\/\/[^\s/?#@%\\]+([/?#][^\s\\]*)?$/i.test(value)
    ? value
    : '';

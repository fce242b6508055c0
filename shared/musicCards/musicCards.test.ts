import { expect, test } from 'vitest';
import { drawCard } from './artwork';
import { cleanDraft, forOccasion, inLanguage, newDraft, occasionFor } from './draft';
import { audioPathFor } from './files';
import { fitCardMessage, wrapCardText } from './wrap';

const family = '👨‍👩‍👧';

test.each([
  ['愿这段音乐，陪你度过一小段好时光。', ['愿这段音乐，陪你度过一小段好时', '光。']],
  [
    newDraft('ENG').message,
    [
      'May this new chapter',
      'bring you little joys,',
      'people you love, and',
      'ordinary days that shine.',
    ],
  ],
  ['a'.repeat(40), ['a'.repeat(22), 'a'.repeat(18)]],
  ['一\r\n\n二', ['一', '', '二']],
  ['', ['']],
  // A family of three signs stays together, wherever the line ends.
  [`${'好'.repeat(14)}${family}`, ['好'.repeat(14), family]],
])('breaks %j as a card does', (text, lines) => {
  expect(wrapCardText(text, 532, 32)).toEqual(lines);
});

test('takes the largest letters with which a message fits', () => {
  const sizeOf = (lines: number) => {
    const { size, valid } = fitCardMessage(Array(lines).fill('好').join('\n'));
    return valid ? size : undefined;
  };
  expect([6, 7, 9, 10].map(sizeOf)).toEqual([32, 30, 22, undefined]);
});

test('words from outside stand on the card as words', () => {
  const drawn = drawCard({ ...newDraft('CHS'), to: ' <a&b> ' }, 'CHS', '曲'.repeat(29));
  expect(drawn).toContain('>送给 &lt;a&amp;b&gt;</text>');
  expect(drawn).toContain(`>配乐 · ${'曲'.repeat(28)}…</text>`);
});

test('keeps what the listener wrote, and translates what was suggested', () => {
  const draft = newDraft('CHS');
  expect(inLanguage(draft, 'ENG').message).toBe(newDraft('ENG').message);
  const thanks = occasionFor('thanks');
  expect(forOccasion(draft, thanks, 'CHS').message).toBe(thanks.messages[0]);
  expect(forOccasion({ ...draft, message: '自己写的' }, thanks, 'CHS').message).toBe('自己写的');

  const odd = { occasionId: 'x', themeId: 'y', message: '好\t'.repeat(200), trackId: 42, more: 1 };
  expect(cleanDraft(odd)).toEqual({
    ...{ occasionId: 'x', themeId: 'y', to: '', from: '' },
    message: '好'.repeat(140),
    trackId: '42',
  });
  expect(cleanDraft({ occasionId: 'x' })).toBeUndefined();
});

test('each address of a track has a file of its own', () => {
  const path = audioPathFor({ id: '1', url: 'a' });
  expect(path).toMatch(/\/MusicCards\/audio-[0-9a-f]+\.mp3$/);
  expect(audioPathFor({ id: '1', url: 'b' })).not.toBe(path);
});

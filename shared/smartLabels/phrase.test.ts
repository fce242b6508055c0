import { expect, test } from 'vitest';
import { onOneLine, onTwoLines } from './phrase';

test.each([
  ['有点\\n困意', '有点\n困意', '有点困意'],
  ['a\\nb\\nc', 'a\nb\\nc', 'ab\\nc'],
  ['Snow Day', 'Snow Day', 'Snow Day'],
  ['On the Move', 'On the\nMove', 'On the Move'],
  ['睡觉', '睡觉', '睡觉'],
])('the phrase %j breaks as %j and reads on one line as %j', (phrase, broken, whole) => {
  expect(onTwoLines(phrase)).toBe(broken);
  expect(onOneLine(phrase)).toBe(whole);
});

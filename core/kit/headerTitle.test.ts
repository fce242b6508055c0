import { expect, test } from 'vitest';

import { chooseHeaderTitle } from './headerTitle';

const record = {
  title: '月光',
  title_cht: '月光曲',
  title_eng: 'Moonlight',
  default_title: '专辑',
};

test.each([
  ['CHS', record, '月光'],
  ['CHT', record, '月光曲'],
  ['ENG', record, 'Moonlight'],
  ['', record, ''],
  ['CHS', { ...record, title: '' }, '专辑'],
  ['CHT', { title: '月光' }, '月光'],
  ['ENG', { title: '', default_title: 'Album' }, 'Album'],
  ['ENG', {}, ''],
])('in %s, %o is headed "%s"', (language, titles, expected) => {
  expect(chooseHeaderTitle(titles, language)).toBe(expected);
});

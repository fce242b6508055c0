import { expect, test } from 'vitest';
import { packageLines } from './packageLines';

const item = { title: '睡\\n觉 ', title_cht: ' 睡覺', cover_image_url: '' };

test.each([
  ['CHS', item, { name: '睡觉', description: '在柔和旋律中缓慢放松，陪你安稳入睡。' }],
  ['CHT', item, { name: '睡覺', description: '在柔和旋律中緩慢放鬆，陪你安穩入睡。' }],
  ['CHS', { ...item, title: '发呆' }, { name: '发呆', description: '' }],
  ['CHT', { ...item, title_cht: undefined }, { name: '睡觉', description: '' }],
  ['CHS', { ...item, release_date: '2023-06-01' }, { year: '（2023）' }],
  ['CHS', { ...item, release_date: '202' }, { year: '' }],
  ['CHT', { ...item, subtitle: '晚安' }, { subtitle: '' }],
  ['CHT', { ...item, subtitle: '晚安', english_title: 'Sleep' }, { subtitle: 'Sleep' }],
  ['CHS', { ...item, copyright_information: '', copyright: '青梧' }, { rights: '© 青梧' }],
  ['CHT', { ...item, copyright: '青梧' }, { rights: '© 嵐棲音樂工作室' }],
] as const)('in %s, %j shows %j', (language, record, lines) => {
  expect(packageLines(record, language)).toMatchObject(lines);
});

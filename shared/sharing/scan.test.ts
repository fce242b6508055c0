import { expect, it } from 'vitest';
import { kinds, type ContentKind } from './kinds';
import { buildLink } from './links';
import { readScannedLink } from './scan';

const web = 'https://www.example';
const mobile = 'https://m.example';
const read = (link: string) => readScannedLink(link, [web, mobile]);

it.each([
  ['album', 'album'],
  ['musicPackage', 'music_package'],
  ['score', 'score'],
] as const)('opens every link that is made for %s', (kind, name) => {
  for (const album_type of [0, 1, 2]) {
    const record = { [kinds[kind].idField]: 12, album_type };
    const sharer = { site: mobile, system: '', language: 'CHS', profileId: 1, time: 9 } as const;
    for (const use of ['sent', 'copied', 'code'] as const) {
      expect(read(buildLink(kind as ContentKind, record, use, sharer))).toEqual({ name, id: 12 });
    }
  }
});

it.each([
  [`${web}/#/our_works/request_albums/3`, 'album', 3],
  [`${web}/our_works/music_package/3`, 'music_package', 3],
  [`${mobile}/#/our_works/music_package/3`, 'music_package', 3],
  [`${web}/score/7abc`, 'score', 7],
  [`${web}/score/0x1F`, 'score', 31],
  [`${mobile}/download/app?source=article&id=3`, 'article', 3],
  [`${mobile}/download/app?source=theme&id=9`, 'theme', 9],
  [`${web}/download/app?id=9&source=music_video`, 'music_video', 9],
  [`${web}/download/app/?source=music_package&id=9`, 'music_package', 9],
])('reads %s', (link, name, id) => {
  expect(read(link)).toEqual({ name, id });
});

it.each([
  '',
  'hello',
  `${mobile}/#/score/`,
  `${mobile}/#/score/last`,
  `${mobile}/article/3`,
  `${mobile}/#/music_video/3`,
  `${mobile}/download/app`,
  `${mobile}/download/app?source=album`,
  `${mobile}/download/app?source=book&id=3`,
  `${mobile}/download/app?id=3`,
  `http://m.example/score/3`,
  `https://M.example/score/3`,
  `https://m.example.evil.test/score/3`,
])('leaves %j alone', (link) => {
  expect(read(link)).toBeUndefined();
});

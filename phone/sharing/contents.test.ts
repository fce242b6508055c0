import { expect, it } from 'vitest';
import { copyLink, shareCard } from './contents';

const site = 'https://m.example';
const sharer = { site, profileId: 345, time: 9 };
const album = {
  album_id: 12,
  album_type: 2,
  chinese_title: '三幕庭院',
  english_title: '',
  introduction: '同一座庭院',
  introduction_eng: 'One courtyard',
  cover_image_url: 'cover',
};

it('shares an album under its type, in the language, with who shared it', () => {
  expect(shareCard('album', album, { ...sharer, language: 'ENG' })).toEqual({
    title: '',
    description: 'One courtyard',
    imageUrl: 'cover',
    pageUrl: `${site}/#/our_works/request_albums/12?from=app&type=album&id=12&time=9&uid=345`,
  });
  expect(copyLink('album', album, site)).toBe(`${site}/our_works/request_albums/12`);
});

it('shares a music package, also of a guest', () => {
  const pack = { music_package_id: 7, title: '雨天限定', description: '按雨势排列' };
  expect(shareCard('musicPackage', pack, { ...sharer, profileId: -1, language: 'CHS' })).toEqual({
    title: '雨天限定',
    description: '按雨势排列',
    imageUrl: '',
    pageUrl: `${site}/#/music_package/7?from=app&type=music_package&id=7&time=9&uid=-1`,
  });
});

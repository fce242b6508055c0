import { expect, it } from 'vitest';
import { sharedPaths, shareLink } from './shareLink';

it.each([
  [sharedPaths.Theme({ id: 5 }), 7, '/theme/5?from=app&id=5&time=9&uid=7'],
  [sharedPaths.Theme({ id: 5 }), -1, '/theme/5?from=app&id=5&time=9&uid=-1'],
  [sharedPaths.Theme({ id: 5 }), 0, '/theme/5?from=app&id=5&time=9&uid=-1'],
  [
    sharedPaths.LandscapeShortVideoComp({ id: 5, shortVideoId: 0 }),
    7,
    '/short_video_comp/5/-1?from=app&id=5&time=9&uid=7',
  ],
  [
    sharedPaths.LandscapeShortVideoComp({ id: 5, shortVideoId: '8' }),
    7,
    '/short_video_comp/5/8?from=app&id=5&time=9&uid=7',
  ],
  [sharedPaths.ZivraMovieDetail({ id: 5 }), 7, '/zivra_movie/5/0?from=app&id=5&time=9&uid=7'],
])('links to %j for user %i', (path, profileId, link) => {
  expect(shareLink({ site: 'https://m.example', path, id: 5, profileId, time: 9 })).toBe(
    `https://m.example${link}`,
  );
});

it('tells the tablet system where the site wants to know it', () => {
  const page = { path: ['music_package', 5], id: 5, profileId: 0, time: 9, system: 'ios' };
  expect(shareLink({ site: 'https://m.example', ...page })).toBe(
    'https://m.example/music_package/5?from=pad&system=ios&id=5&time=9&uid=-1',
  );
});

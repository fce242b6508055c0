import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { follow, pathOf, press } from './walk';

/** What a server calls each kind, the page that it opens in either layout, and what that asks for. */
const kinds = [
  ['Album', '/app/album/3', '/app/album/3', 'album/3/'],
  ['MusicPackage', '/app/music_package/3', '/app/music_package/3', 'music_package/3/'],
  ['SmartLabel', undefined, '/app/SmartLabel?id=3', 'smart_label/3/'],
  ['AudioDrama', '/app/audio_drama_comp/3', '/app/audio_drama_comp/3', 'audio_drama_comp/3/'],
  ['Score', '/app/score/3', '/app/score/3', 'score/3/'],
  ['Book', '/app/book/3', '/app/book/3', 'book/3/'],
  ['Article', '/app/article/3', '/app/article/3', 'article/3/'],
  ['Theme', '/app/theme/3', '/app/theme/3', 'theme/3/'],
  ['Animation', '/app/animation/3', '/app/animation/3', 'animation/3/'],
  ['MusicVideo', '/app/music_video/3', '/app/FullScreenMusicVideo?id=3', 'music_video/3/'],
  [
    'LandscapeShortVideoComp',
    '/app/short_video_comp/3/landscape/0',
    '/app/short_video_comp/3/landscape/0',
    'short_video_comp/3/',
  ],
  [
    'ShortVideoComp',
    '/app/short_video_comp/1/portrait/0',
    '/app/short_video_comp/1/portrait/0',
    'short_video_comp/1/',
  ],
  ['Product', '/app/product/11', '/app/FullScreenProduct?id=11', 'product/11/'],
  ['VIP', '/app/VIP', '/app/CorvalaVIP', 'product/vip/'],
  ['Tolvane', '/app/tolvane', '/app/tolvane', 'product/'],
  ['BlindBox', '/app/BlindBox', '/app/CorvalaBlindBox', 'product/'],
] as const;

/** Others have 3. Two kinds of series mustn't share a record, which is asked for only once. */
const ids: Readonly<Record<string, number>> = { Product: 11, ShortVideoComp: 1 };

test.each(['phone', 'tablet'] as const)(
  'content of every kind has its page on a %s',
  async (device) => {
    const contents = kinds.map(([name], index) => ({
      influential_property_content_id: index + 1,
      content_type: name,
      object_id: ids[name] ?? 3,
      title: `一种 ${name}`,
    }));
    await server.rule({
      path: '/api/v1/influential_property/1/',
      body: { influential_property_id: 1, name: '万物', contents },
    });
    const page = await openApp({ device, path: '/app/IpDetail?id=1' });
    for (const [name, onPhone, onTablet, request] of kinds) {
      const address = device === 'phone' ? onPhone : onTablet;
      if (!address) continue;
      await server.clearRequests();
      await press(page, `一种 ${name}`);
      await expect.poll(() => pathOf(page), { message: name }).toContain(address);
      if (request)
        await expect
          .poll(() => server.requests(`/api/v1/${request}`), { message: name })
          .not.toEqual([]);
      await page.goBack();
    }
  },
);

const untranslated = [
  ['/app/album/39', '校史馆', / 下课$/],
  ['/app/music_package/12', '深呼吸练习'],
  ['/app/article/27', '冰箱上的练琴表'],
  ['/app/music_video/17', '雪停之后'],
  ['/app/book/7', '慢慢学'],
  ['/app/score/20', undefined, /^晒太阳（钢琴独奏） /],
] as const;

test.each([
  ['phone', 'CHT'],
  ['phone', 'ENG'],
  ['tablet', 'CHT'],
] as const)('on a %s in %s, all has its name before it is translated', async (device, language) => {
  const page = await openApp({
    device,
    storage: { root: { current_language: language, language_follows_system: false } },
  });
  for (const [path, title, button] of untranslated) {
    await follow(page, path);
    if (title) await page.getByRole('heading', { name: title }).last().waitFor();
    if (button) await page.getByRole('button', { name: button }).last().waitFor();
  }
});

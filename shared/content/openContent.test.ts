import { beforeEach, expect, it, vi } from 'vitest';
import { openState } from '@/core/state';
import { openContent, openNamedContent } from './openContent';

const openNamedRoute = vi.hoisted(() => vi.fn(() => true));
vi.mock('@/core/navigation', () => ({ openNamedRoute }));

beforeEach(async () => {
  openNamedRoute.mockClear();
  await openState('phone');
});

it.each([
  ['Album', 12, 'Album', '12'],
  ['AlbumDisk', '12_2', 'Album', '12'],
  ['AlbumMaster', 12, 'Album', '12'],
  ['audio_drama', 4, 'AudioDrama', '4'],
])('what a server calls %s %s is the page %s %s', (name, given, page, id) => {
  expect(openNamedContent(name, { id: given })).toBe(true);
  expect(openNamedRoute).toHaveBeenCalledWith(page, expect.objectContaining({ id }), undefined);
});

it.each(['VIP', 'Music_VIP'])('the product %s is the page of memberships', (product_key) => {
  openContent('product', { product_id: 4, product_key });
  expect(openNamedRoute).toHaveBeenCalledWith('VIP', expect.anything(), expect.anything());
});

it.each(['Game', 'Update', 'constructor', '', 'SmartLabel'])('%s has no page', (name) => {
  expect(openNamedContent(name, { id: 4 })).toBe(false);
  expect(openNamedRoute).not.toHaveBeenCalled();
});

it('tells a page the title, the episode and all that is known of its content', () => {
  const animation = { animation_id: 3, chinese_title: '雾', english_title: 'Mist' };
  openContent('animation', animation);
  const names = expect.objectContaining({ title: '雾', title_eng: 'Mist' });
  expect(openNamedRoute).toHaveBeenLastCalledWith('Animation', names, animation);
  const series = { short_video_comp_id: 3, orientation: 1, episode_index: 2 };
  openContent('series', series);
  const params = expect.objectContaining({ id: 3, initPage: 2 });
  expect(openNamedRoute).toHaveBeenLastCalledWith('PortraitShortVideoComp', params, series);
});

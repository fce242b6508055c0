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
  expect(openNamedRoute).toHaveBeenCalledWith(page, expect.objectContaining({ id }));
});

it.each(['Game', 'Update', 'constructor', '', 'SmartLabel'])('%s has no page', (name) => {
  expect(openNamedContent(name, { id: 4 })).toBe(false);
  expect(openNamedRoute).not.toHaveBeenCalled();
});

it('tells a page the title, and the episode, before the content is there', () => {
  openContent('animation', { animation_id: 3, ...{ chinese_title: '雾', english_title: 'Mist' } });
  const names = { title: '雾', title_eng: 'Mist' };
  expect(openNamedRoute).toHaveBeenLastCalledWith('Animation', expect.objectContaining(names));
  openContent('series', { short_video_comp_id: 3, orientation: 1, episode_index: 2 });
  expect(openNamedRoute).toHaveBeenLastCalledWith(
    'PortraitShortVideoComp',
    expect.objectContaining({ id: 3, initPage: 2 }),
  );
});

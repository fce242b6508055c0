// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { dispatch, getState, openState } from '@/core/state';
import { setMyProfile } from '@/core/state/actions';
import { playFrom } from '../play';
import { album } from '../sampleAudios';
import { useVipPlaylist } from './useVipPlaylist';

test('members hear whole tracks, also from a page that still has the previews', async () => {
  await openState('tablet');
  renderHook(useVipPlaylist);
  const reload = vi.fn(async () => album('free', 'free'));
  const play = (...access: Parameters<typeof album>) =>
    act(() => playFrom({ source: 'Album', sourceId: 12, list: album(...access), reload }));
  const previews = () => getState().playlist.filter((entry) => entry.is_audition).length;
  await play('preview', 'preview');
  expect(previews()).toBe(2);
  await act(async () => dispatch(setMyProfile({ ...getState().my_profile, is_vip: true })));
  await vi.waitFor(() => expect(previews()).toBe(0));
  await play('preview', 'preview');
  await vi.waitFor(() => expect(previews()).toBe(0));
  await play('free', 'free');
  expect(reload).toHaveBeenCalledTimes(2);
});

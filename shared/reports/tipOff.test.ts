import { beforeEach, expect, it, vi } from 'vitest';
import { dispatch, getState } from '@/core/state';
import { resetMyProfile, setMyProfile } from '@/core/state/actions';
import { tipOff } from './tipOff';

beforeEach(() => {
  dispatch(setMyProfile({ ...getState().my_profile, id: 345 }));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

it.each([
  ['{"tip_off_id":5}', 'taken', 345],
  ['{"tip_off_id":5,"code":81105}', 'taken', 345],
  ['{"code":81105}', 'notLogin', -1],
  ['{"code":81402}', 'gone', 345],
  ['{"code":1}', 'refused', 345],
  ['null', 'refused', 345],
  ['<html>', 'unknown', 345],
])('takes %s for %s', async (body, outcome, profileId) => {
  const send = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body));
  expect(await tipOff('article', 12)).toBe(outcome);
  expect(send.mock.calls[0]![1]!.body).toBe('{"article_id":12}');
  expect(getState().my_profile.id).toBe(profileId);
});

it('signs nobody out who came while a guest’s report was on its way', async () => {
  dispatch(resetMyProfile());
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    dispatch(setMyProfile({ ...getState().my_profile, id: 7 }));
    return new Response('{"code":81105}');
  });
  expect(await tipOff('article', 12)).toBe('notLogin');
  expect(getState().my_profile.id).toBe(7);
});

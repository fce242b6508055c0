import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { player } from '@/core/device/player';
import { dispatch, getState, openState } from '@/core/state';
import { resetMyProfile, setAudioInformation, setMyProfile } from '@/core/state/actions';
import { hasArrived, shownTrack } from './rules';
import { createTimeline } from './timeline';

it.each([
  { what: 'a full track', isPreview: false, own: 200, duration: 198, shown: 200 },
  { what: 'a track that loads', isPreview: false, own: 0, duration: 198, shown: 198 },
  { what: 'a preview', isPreview: true, own: 30, duration: 240, shown: 240 },
  { what: 'a preview of unknown length', isPreview: true, own: 30, duration: 0, shown: 30 },
  { what: 'nothing', isPreview: false, own: 0, duration: -1, shown: 0.01 },
])('shows $what as $shown s long', ({ isPreview, own, duration, shown }) => {
  const state = { is_audition: isPreview, duration, audition_offset: 60, audition_duration: 30 };
  expect(shownTrack(state, own).duration).toBe(shown);
});

it.each([
  { from: 10, target: 100, at: 10.2, isThere: false },
  { from: 10, target: 100, at: 92, isThere: false },
  { from: 10, target: 100, at: 94, isThere: true },
  { from: 100, target: 103, at: 100.2, isThere: false },
  { from: 100, target: 103, at: 103.1, isThere: true },
  { from: 100, target: 97, at: 100.2, isThere: false },
  { from: 50, target: 50, at: 50, isThere: true },
  { from: 100, target: 199.5, at: 0, isThere: true },
])('a seek from $from to $target has arrived at $at: $isThere', ({ from, target, at, isThere }) => {
  expect(hasArrived({ from, target }, at, 200)).toBe(isThere);
});

describe('the bar', () => {
  const progress = { position: 5, duration: 30, buffered: 30 };
  const seek = vi.spyOn(player, 'seek');
  const pause = vi.spyOn(player, 'pause');

  beforeAll(() => {
    vi.spyOn(player, 'getProgress').mockImplementation(() => progress);
  });

  beforeEach(async () => {
    vi.spyOn(console, 'warn').mockReturnValue();
    seek.mockReset().mockResolvedValue();
    pause.mockReset().mockResolvedValue();
    Object.assign(progress, { position: 5, duration: 30 });
    await openState('phone');
    dispatch(resetMyProfile());
    dispatch(setAudioInformation('a', '', '', 240, true, 60, 30));
  });

  it('shows a preview in its place in the full track', () => {
    expect(createTimeline().read()).toMatchObject({
      position: 65,
      duration: 240,
      window: { start: 60, end: 90 },
    });
  });

  it.each([
    { part: 80 / 240, user: 'guest', outcome: 'seek', to: 20 },
    { part: 60 / 240, user: 'guest', outcome: 'seek', to: 0 },
    { part: 90 / 240, user: 'guest', outcome: 'seek', to: 30 },
    { part: 120 / 240, user: 'guest', outcome: 'refuse' },
    { part: 120 / 240, user: 'member', outcome: 'ignore' },
  ])('a $user who lets go at $part: $outcome', ({ part, user, outcome, to }) => {
    if (user === 'member') {
      dispatch(setMyProfile({ ...getState().my_profile, id: 3, is_vip: true }));
    }
    const timeline = createTimeline();
    timeline.drag(part);
    expect(timeline.read().position).toBe(part * 240);
    expect(timeline.release()).toBe(outcome);
    expect(seek.mock.calls).toEqual(to === undefined ? [] : [[to]]);
    expect(pause).toHaveBeenCalledTimes(outcome === 'refuse' ? 1 : 0);
  });

  it('seeks a full track exactly, keeps to the ends and waits for the player', () => {
    dispatch(setAudioInformation('a', '', '', 200));
    progress.duration = 200;
    const timeline = createTimeline();
    timeline.drag(0.5);
    timeline.release();
    expect(seek).toHaveBeenLastCalledWith(100);
    expect(timeline.read()).toMatchObject({ position: 100, seeks: 1, isTouched: false });
    progress.position = 100.3;
    expect(timeline.read().position).toBe(100.3);
    timeline.drag(1.7);
    expect(timeline.read().position).toBe(200);
    timeline.drag(-1);
    expect(timeline.read().position).toBe(0);
  });
});

import { expect, test } from 'vitest';
import {
  begin,
  change,
  isSwitching,
  takeBack,
  takeSounds,
  takeStreams,
  type TrackState,
} from './trackSteps';

const video = { film: 'Rain', attempt: 0, addresses: ['zh', ''] };
const stored = { clarity: 1, language: 0, sound: 1 };
const streams = ['480', '720', '1080'];

test('a video begins in its first language when the stored one is missing', () => {
  expect(begin(video, { ...stored, language: 1 }).played).toMatchObject({
    language: 0,
    clarity: 1,
  });
});

test.each([
  { of: streams, clarity: 1, source: '720' },
  { of: ['480', '', '1080'], clarity: 0, source: '480' },
  { of: ['', '', '1080'], clarity: 2, source: '1080' },
])('who is no member gets $source of the streams $of', ({ of, ...played }) => {
  const read = { playlist: 'zh', streams: of };
  expect(takeStreams(begin(video, stored), read, stored, false).played).toMatchObject(played);
});

type Step = (state: TrackState) => TrackState;

const choose =
  (clarity: number, startAt: number, source = streams[clarity]): Step =>
  (state) =>
    change(state, { clarity, source, startAt }, stored, 'zh');
const load: Step = (state) => takeSounds(state, ['Original', 'Mixed'], stored, false);
const playing = load(takeStreams(begin(video, stored), { playlist: 'zh', streams }, stored, false));

test.each<[string, Step[], object, boolean]>([
  ['is on its way at first', [choose(0, 30)], { clarity: 0, startAt: 30 }, true],
  ['plays once it has loaded', [choose(0, 30), load], { clarity: 0, startAt: 30 }, false],
  ['simply plays on if it has the same stream', [choose(0, 30, '720')], { clarity: 0 }, false],
  ['is taken back when it fails', [choose(0, 30), takeBack], { clarity: 1, startAt: 30 }, false],
  [
    'is taken back to what has played, whatever was chosen between',
    [choose(0, 30), choose(2, 40), takeBack],
    { clarity: 1, source: '720', startAt: 40 },
    false,
  ],
])('another clarity %s', (_what, steps, played, isOnItsWay) => {
  const state = steps.reduce((before, step) => step(before), playing);
  expect(state.played).toMatchObject(played);
  expect(isSwitching(state, 'zh')).toBe(isOnItsWay);
});

test('a sound effect for members gives way to the usual one', () => {
  expect(playing.played.sound).toBe(0);
});

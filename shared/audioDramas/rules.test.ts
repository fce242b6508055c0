import { expect, test } from 'vitest';
import { readAudioDramaCard, readAudioDramaComp } from './records';
import { priceFor } from '@/shared/payments/money';
import { dialAngle, hasTabs, isUnlocked, pressOn, wayToUnlockSeason } from './rules';

const compilation = (season: object, more: object = {}) =>
  readAudioDramaComp({
    audio_drama_comp_id: 1,
    audio_dramas: [{ audio_drama_id: 11, ...season }],
    ...more,
  })!;
const seasonOf = (season: object) => compilation(season).audio_dramas[0]!;

test.each([
  [7600, 0],
  [8800, 97.5],
  [9750, 174.6875],
  [10800, 260],
  [7000, -48.75],
])('a frequency of %i turns the dial by %f degrees', (fmValue, angle) => {
  expect(dialAngle(fmValue)).toBeCloseTo(angle);
});

test('the list has a drama also without its seasons', () => {
  expect(readAudioDramaCard({ audio_drama_comp_id: 1 })).toMatchObject({ authors: [] });
});

test('a single season has a tab only when the compilation says so', () => {
  expect(hasTabs(compilation({}))).toBe(false);
  expect(hasTabs(compilation({}, { show_bar_when_one_season: true }))).toBe(true);
  expect(hasTabs(compilation({}, { audio_dramas: [], show_bar_when_one_season: true }))).toBe(
    false,
  );
});

test.each([
  // unlock_mode_tag, is it bought, is the listener a member, is it unlocked, how it is unlocked
  [0, false, false, true, 'unsupported'],
  [1, false, false, false, 'vip'],
  [1, false, true, true, 'vip'],
  [1, true, false, true, 'vip'],
  [2, false, true, false, 'coins'],
  [2, true, false, true, 'coins'],
  [3, true, true, false, 'unsupported'],
  [7, true, true, false, 'unsupported'],
])('a season of kind %i', (unlock_mode_tag, isBought, isVip, isOpen, way) => {
  const season = seasonOf({ unlock_mode_tag, is_unlocked_all_by_buy: isBought });
  expect(isUnlocked(season, isVip)).toBe(isOpen);
  expect(wayToUnlockSeason(season, false)).toBe(way);
  expect(wayToUnlockSeason(season, true)).toBe('signIn');
});

test('members pay the usual price for a season that has none for them', () => {
  const season = seasonOf({ buy_all_purchasable_item: { price: 990, vip_price: null } });
  expect(priceFor(season.buy_all_purchasable_item!, true)).toBe(990);
});

test.each([
  [{ can_listen: true, is_limited: true }, 'play', 'play'],
  [{ has_audition_audio: true, unlock_mode: 2 }, 'play', 'play'],
  [{ is_limited: true, unlock_mode: 1 }, 'limited', 'limited'],
  [{ unlock_mode: 1 }, 'signIn', 'vip'],
  [{ unlock_mode: 2 }, 'signIn', 'coins'],
  [{ unlock_mode: 3 }, 'signIn', 'coins'],
  [{ unlock_mode: 9 }, 'signIn', 'unsupported'],
  [{ unlock_mode: 2, is_unlocked: true }, 'nothing', 'nothing'],
])('a press on %o', (fields, asGuest, asListener) => {
  const episode = seasonOf({ audios: [{ audio_id: 1, ...fields }] }).audios[0]!;
  expect(pressOn(episode, true)).toBe(asGuest);
  expect(pressOn(episode, false)).toBe(asListener);
});

import { expect, test } from 'vitest';
import { compareVersion, decideUpgrade, noTip } from './rules';

const hour = 60 * 60 * 1000;
const now = 1_800_000_000_000;
const alert = { message: 'Newer', cancel_text: 'Later', confirm_text: 'Update' };
const reply = { has_new_version: true, latest_version: '6.4.0', show_notify: true, alert };
const tipped = (version: string, times: number, ago: number) => ({
  version,
  times,
  lastTime: now - ago,
});

test.each([
  { why: 'nothing is newer', reply: { ...reply, has_new_version: false, must_update: true } },
  { why: 'the server keeps it quiet', reply: { ...reply, show_notify: false } },
  { why: 'there are no words for it', reply: { ...reply, must_update: true, alert: undefined } },
  { why: 'it was offered 48 hours ago', tip: tipped('6.4.0', 1, 48 * hour) },
  { why: 'it was offered twice', tip: tipped('6.4.0', 2, 1000 * hour) },
])('no upgrade shows when $why', ({ reply: answer = reply, tip = noTip('6.4.0') }) => {
  expect(decideUpgrade(answer, tip, now)).toEqual({ kind: 'none' });
});

test.each([
  { tip: noTip(''), times: 1 },
  { tip: tipped('6.4.0', 1, 48 * hour + 1), times: 2 },
  { tip: tipped('6.3.9', 2, 1), times: 1 },
])('after $tip the version is offered and counted', ({ tip, times }) => {
  const counted = { version: '6.4.0', times, lastTime: now };
  expect(decideUpgrade(reply, tip, now)).toEqual({ kind: 'offered', texts: alert, tip: counted });
});

test('a required version is never put off, nor held back for want of a button’s words', () => {
  const texts = { ...alert, confirm_text: '' };
  const required = { ...reply, must_update: true, alert: texts };
  const upgrade = decideUpgrade(required, tipped('6.4.0', 2, 0), now);
  expect(upgrade).toEqual({ kind: 'forced', texts });
});

test.each([
  ['6.3.0', '6.3.1', 1],
  ['6.3.1', '6.3.0', -1],
  ['6.3.0', '6.3.0', 0],
  ['6.3', '6.3.0', 0],
  ['6.3.0.9', '6.3.0.1', 0],
  ['6.3.0', '7', 1],
  ['6.9.0', '6.10.0', 1],
  ['6.3.0', '6.3.0-beta', 0],
  ['', '6.3.0', -1],
  ['6.x.0', '6.x.0', -1],
])('compareVersion(%s, %s) is %i', (first, second, result) => {
  expect(compareVersion(first, second)).toBe(result);
});

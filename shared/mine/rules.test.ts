import { expect, it } from 'vitest';
import type { ProfileRecord } from '@/core/state/records';
import { accountLine, coinTip, membershipTip, skinTip } from './rules';

const later = new Date(2027, 4, 6).getTime();
const [full, music] = [later, new Date(2028, 10, 30).getTime()];

it.each([
  [{ is_vip: true, is_music_vip: true }, full, music, '2027-05-06到期'],
  [{ is_vip: false, is_music_vip: true }, full, music, '2028-11-30到期'],
  [{ is_vip: true }, -1, undefined, '已开通'],
  [{ is_vip: false, is_music_vip: false }, 1000, -1, '已过期'],
  [{ is_vip: false, is_music_vip: false }, -1, 0, '已过期'],
  [{ is_vip: false }, -1, undefined, '尚未未开通'],
])('a membership of %j until %s and %s reads %s', (rights, vip, musicVip, tip) => {
  const times = { vip_expired_time: vip, music_vip_expired_time: musicVip };
  expect(membershipTip({ ...rights, ...times }, 'CHS')).toBe(tip);
});

it.each([
  [0, 'CHS', '余额：0'],
  [1250, 'CHT', '餘額：12.5'],
  [1234, 'ENG', 'Balance: 12.34'],
] as const)('a balance of %i in %s reads %s', (coin_balance, language, tip) => {
  expect(coinTip({ coin_balance }, language)).toBe(tip);
});

it.each([
  ['', '鲸', 'CHS', '装扮你的岚栖空间'],
  ['unset', '鲸', 'CHT', '裝扮你的嵐棲空間'],
  ['7', '鲸', 'CHT', '鲸'],
  ['7', '', 'ENG', 'Dress up your Corvala space'],
] as const)('skin "%s" named "%s" reads in %s: %s', (id, chs, language, tip) => {
  const names = { chs, cht: '', eng: '' };
  expect(skinTip({ app_theme_product_id: id, app_theme_names: names }, language)).toBe(tip);
});

it('shows an account’s ID once it was chosen', () => {
  const profile = { user: { username: 'u83' } } as ProfileRecord;
  const isMadeUp = { system_auto_created_Corvala_number: true };
  expect(accountLine({ ...profile, ...isMadeUp }, 'CHS')).toBe('岚栖号：暂未设置');
  expect(accountLine(profile, 'ENG')).toBe('Corvala ID: u83');
});

import { beforeEach, describe, expect, it, vi } from 'vitest';
import { listen } from '@/core/events';
import { dispatch, getState } from '@/core/state';
import { resetMyProfile, setMyProfile } from '@/core/state/actions';
import type { ProfileRecord } from '@/core/state/records';
import type { MembershipFields } from './records';
import { checkVipOnTablet, checkVipValid } from './sync';

const signIn = (fields: Partial<ProfileRecord>) =>
  dispatch(setMyProfile({ ...getState().my_profile, coin_balance: 5, ...fields }));

const memberships = () => {
  const { is_vip, vip_expired_time, is_music_vip, music_vip_expired_time } = getState().my_profile;
  return [is_vip, vip_expired_time, is_music_vip, music_vip_expired_time];
};

const vip = { is_vip: true, vip_expired_time: 9 };
const noVip = { is_vip: false, vip_expired_time: 1 };
const musicVip = { is_music_vip: true, music_vip_expired_time: 8 };
const noMusicVip = { is_music_vip: false, music_vip_expired_time: 2 };

beforeEach(() => dispatch(resetMyProfile()));

describe('a phone', () => {
  it.each<[string, MembershipFields, MembershipFields, unknown[]]>([
    ['both begin', { ...noVip, ...noMusicVip }, { ...vip, ...musicVip }, [true, 9, true, 8]],
    ['one ends', { ...vip, ...musicVip }, { ...noVip, ...musicVip }, [false, 1, true, 8]],
    [
      'only an end moves',
      { ...vip, ...musicVip },
      { ...vip, vip_expired_time: 99 },
      [true, 9, true, 8],
    ],
    ['an error body says nothing', { ...vip, ...musicVip }, {}, [true, 9, true, 8]],
  ])('when %s', (_, before, reply, after) => {
    signIn({ id: 7, ...before });
    checkVipValid(reply, 7);
    expect(memberships()).toEqual(after);
    expect(getState().my_profile.coin_balance).toBe(5);
  });

  it('ignores a reply that comes after its user signed out, or for somebody else', () => {
    const guest = getState().my_profile;
    checkVipValid(vip, 7);
    checkVipValid(vip, -1);
    expect(getState().my_profile).toBe(guest);
    signIn({ id: 8, ...noVip });
    checkVipValid(vip, 7);
    expect(getState().my_profile.is_vip).toBe(false);
  });
});

it('an answer that takes a membership away has the session looked at', () => {
  const doubt = vi.fn();
  const stop = listen('sessionDoubted', doubt);
  signIn({ id: 7, ...noVip, ...musicVip });
  checkVipValid({ ...vip, ...musicVip }, 7);
  checkVipValid({ ...noVip, ...noMusicVip }, 8);
  expect(doubt).not.toHaveBeenCalled();
  checkVipValid({ ...vip, ...noMusicVip }, 7);
  expect(doubt).toHaveBeenCalledOnce();
  checkVipOnTablet({ is_vip: false, unlock_mode: 1 }, 7);
  expect(doubt).toHaveBeenCalledTimes(2);
  stop();
});

it.each<[string, MembershipFields, MembershipFields, boolean]>([
  ['keeps a membership that free content knows nothing of', vip, { is_vip: false }, true],
  ['ends it by what only members get', vip, { is_vip: false, unlock_mode: 1 }, false],
  ['needs to be told so', vip, { unlock_mode: 1 }, true],
  ['begins it at once', noVip, vip, true],
])('a tablet %s', (_, before, reply, isVip) => {
  signIn({ id: 7, ...before, ...noMusicVip });
  checkVipOnTablet({ ...reply, ...musicVip }, 7);
  expect(getState().my_profile).toMatchObject({ is_vip: isVip, is_music_vip: false });
});

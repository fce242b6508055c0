import { emit } from '@/core/events';
import { getState } from '@/core/state';
import { mergeProfile } from '@/core/session';
import type { ProfileRecord } from '@/core/state/records';
import type { MembershipFields } from './records';

/*
 * Keeps the profile's memberships in step with what detail replies say, so that a membership that
 * began or ended shows everywhere at once. `askedBy` is the profile id that the reply was asked
 * for: what was meant for somebody else changes nothing.
 */

function merge(askedBy: number, changes: Partial<ProfileRecord>) {
  if (Object.keys(changes).length === 0 || askedBy !== getState().my_profile.id) return;
  mergeProfile(askedBy, changes);
  // Without a session nobody is a member.
  if (changes.is_vip === false || changes.is_music_vip === false) emit('sessionDoubted');
}

/**
 * Takes over both memberships where they differ from the profile. A missing flag changes nothing.
 */
export function checkVipValid(reply: MembershipFields, askedBy: number) {
  const { is_vip, is_music_vip } = getState().my_profile;
  const hasVipChanged = reply.is_vip !== undefined && reply.is_vip !== is_vip;
  const hasMusicVipChanged =
    reply.is_music_vip !== undefined && reply.is_music_vip !== is_music_vip;
  merge(askedBy, {
    ...(hasVipChanged && { is_vip: reply.is_vip, vip_expired_time: reply.vip_expired_time }),
    ...(hasMusicVipChanged && {
      is_music_vip: reply.is_music_vip,
      music_vip_expired_time: reply.music_vip_expired_time,
    }),
  });
}

/** Tablets take over the end of a membership only from content that needs one. */
export function checkVipOnTablet(reply: MembershipFields, askedBy: number) {
  const { is_vip } = getState().my_profile;
  if (is_vip && reply.unlock_mode === 1 && reply.is_vip === false) {
    merge(askedBy, { is_vip: false });
  } else if (is_vip === false && reply.is_vip) {
    merge(askedBy, { is_vip: true, vip_expired_time: reply.vip_expired_time });
  }
}

import { flag, maybe, number, type RecordOf } from '@/core/loading/read';

export const membershipFields = {
  is_vip: maybe(flag()),
  vip_expired_time: number(),
  is_music_vip: maybe(flag()),
  music_vip_expired_time: number(),
  /** 1 means that a membership unlocks the content. */
  unlock_mode: number(),
};

/** The memberships of the user who asked, as replies with content carry them. */
export type MembershipFields = RecordOf<typeof membershipFields>;

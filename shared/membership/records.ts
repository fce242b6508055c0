/** The memberships of whoever asked, as detail replies carry them. */
export interface MembershipFields {
  is_vip?: boolean;
  vip_expired_time?: number;
  is_music_vip?: boolean;
  music_vip_expired_time?: number;
  /** 1: a membership unlocks the content. */
  unlock_mode?: number;
}

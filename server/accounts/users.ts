import type { ProfileRecord, SocialIdentity } from '@/core/state/records';
import { dateTime } from '../dates';

export type Provider = 'wechat' | 'qq' | 'apple';
export type Identity = SocialIdentity;

/** What the server knows of a user; the profile that the app sees is drawn from it. */
export type User = Required<
  Pick<
    ProfileRecord,
    | 'id'
    | 'nickname'
    | 'photo'
    | 'sex'
    | 'signature'
    | 'music_styles'
    | 'interests'
    | 'date_of_birth'
    | 'identity'
    | 'is_vip'
    | 'vip_expired_time'
    | 'is_music_vip'
    | 'music_vip_expired_time'
    | 'coin_balance'
  >
> & {
  username: string;
  /** True when the server made the username up, and the user hasn't changed it yet. */
  username_is_automatic: boolean;
  /** Time of the last change of the username; 0 for never. */
  username_changed: number;
  email: string;
  /** Salted hash of the password; null for users who sign in by another service only. */
  password: string | null;
  identities: Partial<Record<Provider, Identity>>;
  /** Ids of the users whose messages are hidden from this one. */
  shielded: Set<number>;
};

export function newUser(id: number, username: string): User {
  return {
    id,
    username,
    username_is_automatic: false,
    username_changed: 0,
    email: '',
    password: null,
    nickname: username,
    photo: `/media/pictures/avatar/${id}.svg`,
    sex: '保密',
    signature: '',
    music_styles: '',
    interests: '',
    date_of_birth: '',
    identity: 0,
    is_vip: false,
    vip_expired_time: -1,
    is_music_vip: false,
    music_vip_expired_time: -1,
    coin_balance: 0,
    identities: {},
    shielded: new Set(),
  };
}

export const isMember = (user: User | null) => Boolean(user && (user.is_vip || user.is_music_vip));

/** The profile as the app knows it; e-mail and coins only for the user's own eyes. */
export function profileRecord(
  user: User,
  reader: User | null,
  origin: string,
): ProfileRecord & { shielded: boolean; is_removed: boolean } {
  const own = reader?.id === user.id;
  const path = `/api/v1/profile/${user.id}/`;
  return {
    id: user.id,
    user: {
      username: user.username,
      email: own ? user.email : '',
      resource_uri: `/api/v1/user/${user.id}/`,
    },
    resource_uri: path,
    nickname: user.nickname,
    photo: new URL(user.photo, origin).href,
    avatar_pendant:
      user.is_vip || user.is_music_vip
        ? `${origin}/media/pictures/pendant/${user.is_vip ? 'vip' : 'music'}.svg`
        : '',
    sex: user.sex,
    signature: user.signature,
    music_styles: user.music_styles,
    interests: user.interests,
    date_of_birth: user.date_of_birth,
    identity: user.identity,
    is_vip: user.is_vip,
    vip_expired_time: user.vip_expired_time,
    is_music_vip: user.is_music_vip,
    music_vip_expired_time: user.music_vip_expired_time,
    coin_balance: own ? user.coin_balance : 0,
    has_not_set_password: own && user.password === null,
    shielded: Boolean(reader?.shielded.has(user.id)),
    is_removed: false,
    ...(own && {
      ...(user.identities.wechat && { wechat_account: user.identities.wechat }),
      ...(user.identities.qq && { qq_account: user.identities.qq }),
      ...(user.identities.apple && { apple_account: user.identities.apple }),
      system_auto_created_Corvala_number: user.username_is_automatic,
      ...(user.username_changed > 0 && {
        last_updated_Corvala_number_time: dateTime(user.username_changed),
      }),
    }),
  };
}

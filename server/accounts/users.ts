import type { ProfileRecord, SocialIdentity } from '@/core/state/records';
import { YEAR } from '../dates';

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
  /** The server chose the username, and the user may still set one. */
  username_is_automatic: boolean;
  email: string;
  /** Its salted hash; none while the user signs in by another service only. */
  password: string | null;
  identities: Partial<Record<Provider, Identity>>;
};

/** The hash of the known users' password, `corvala-dev`. */
const KNOWN_PASSWORD =
  '6b8e83879b2530ccc65741512c5fb426.1d3e9c3d2411bd6192d08c7ea5b90ee18f8da527b12c4a25ac252eed40bc1e4a';

export function newUser(id: number, username: string): User {
  return {
    id,
    username,
    username_is_automatic: false,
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
  };
}

function known(id: number, username: string, fields: Partial<User>): User {
  return {
    ...newUser(id, username),
    email: `${username}@corvala.test`,
    password: KNOWN_PASSWORD,
    ...fields,
  };
}

/** The users that the server starts with, and a few whom only their messages show. */
export function firstUsers(): User[] {
  const nextYear = Date.now() + YEAR;
  return [
    known(1, 'listener', {
      nickname: '听雨的人',
      signature: '下雨天适合听钢琴。',
      music_styles: '钢琴、民谣',
      interests: '散步、旧书店',
      coin_balance: 1250,
    }),
    known(2, 'musicvip', {
      nickname: '半山灯火',
      sex: '女性',
      music_styles: '弦乐、电影原声',
      is_music_vip: true,
      music_vip_expired_time: nextYear,
      coin_balance: 600,
    }),
    known(3, 'vip', {
      nickname: '远航的信',
      sex: '男性',
      signature: '把每一天都过成一张专辑。',
      is_vip: true,
      vip_expired_time: nextYear,
      coin_balance: 8800,
    }),
    known(4, 'musician', {
      nickname: '沈未央',
      identity: 2,
      music_styles: '古琴、室内乐',
      coin_balance: 320,
    }),
    known(5, 'staff', {
      nickname: '岚栖小编',
      identity: 3,
      is_vip: true,
      vip_expired_time: nextYear,
    }),
    { ...newUser(11, 'qingtang'), nickname: '青塘' },
    { ...newUser(12, 'seventhfloor'), nickname: '七楼的猫' },
    {
      ...newUser(13, 'nanfeng'),
      nickname: '南风知我',
      is_music_vip: true,
      music_vip_expired_time: nextYear,
    },
    { ...newUser(14, 'morrow'), nickname: 'Morrow' },
    { ...newUser(15, 'xiaoman'), nickname: '小满未满' },
  ];
}

export const isMember = (user: User | null) => Boolean(user && (user.is_vip || user.is_music_vip));

/** The profile as the app knows it; e-mail and coins only for the user's own eyes. */
export function profileRecord(user: User, reader: User | null, origin: string): ProfileRecord {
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
    ...(own && {
      ...(user.identities.wechat && { wechat_account: user.identities.wechat }),
      ...(user.identities.qq && { qq_account: user.identities.qq }),
      ...(user.identities.apple && { apple_account: user.identities.apple }),
      system_auto_created_Corvala_number: user.username_is_automatic,
    }),
  };
}

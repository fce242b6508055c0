/*
 * Builds the accounts that fill the user list at the start. Every entry begins as the blank user
 * of `newUser` and overrides some of its fields, so what isn't named here keeps its default, such
 * as no membership and no coins. Two helpers differ in one thing: `known` adds an e-mail address
 * and a password to sign in with, `somebody` doesn't. Ids are written out by hand and must stay
 * unique, since sessions and favourites refer to users by id.
 */
import { MUSICIAN, STAFF } from '@/core/state/records';
import { YEAR } from '../dates';
import { newUser, type User } from './users';

/** The hash of the known users' password, `corvala-dev`. */
const KNOWN_PASSWORD =
  '6b8e83879b2530ccc65741512c5fb426.1d3e9c3d2411bd6192d08c7ea5b90ee18f8da527b12c4a25ac252eed40bc1e4a';

function known(id: number, username: string, fields: Partial<User>): User {
  return {
    ...newUser(id, username),
    email: `${username}@corvala.test`,
    password: KNOWN_PASSWORD,
    ...fields,
  };
}

/**
 * Makes a user who is there to be found. The password stays null, which `passwordFits` refuses
 * whatever is typed, and the e-mail stays empty, which `userByEmail` passes over.
 */
const somebody = (id: number, username: string, fields: Partial<User>): User => ({
  ...newUser(id, username),
  ...fields,
});

/**
 * The users that the server starts with: five to sign in as, and others whose messages and music
 * one finds.
 */
export function firstUsers(): User[] {
  // Taken at the time of the call, so memberships run for a year from then and don't lapse as the
  // code ages. A member needs both the flag and this time, as `newUser` leaves the expiry at -1.
  const nextYear = Date.now() + YEAR;
  // Each call makes new objects with their own `identities` and `shielded`, so changes to the
  // users of one call don't show up in those of another.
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
      interests: '看老电影、种薄荷',
      signature: '灯亮着，就还有人在听。',
      is_music_vip: true,
      music_vip_expired_time: nextYear,
      coin_balance: 600,
    }),
    known(3, 'vip', {
      nickname: '远航的信',
      sex: '男性',
      music_styles: '后摇、氛围音乐',
      interests: '帆船、集邮',
      signature: '把每一天都过成一张专辑。',
      is_vip: true,
      vip_expired_time: nextYear,
      coin_balance: 8800,
    }),
    known(4, 'musician', {
      nickname: '沈未央',
      sex: '女性',
      identity: MUSICIAN,
      music_styles: '古琴、室内乐',
      interests: '斫琴、抄谱',
      signature: '慢一点，让余音走完。',
      coin_balance: 320,
    }),
    known(5, 'staff', {
      nickname: '岚栖小编',
      identity: STAFF,
      music_styles: '什么都听',
      interests: '收信、回信、校对',
      signature: '有话请留言，我们都会读。',
      is_vip: true,
      vip_expired_time: nextYear,
    }),
    somebody(11, 'qingtang', {
      nickname: '青塘',
      sex: '女性',
      music_styles: '民谣、人声',
      interests: '长途火车、拍窗外',
      signature: '刚搬到新的城市，先把音乐放上。',
    }),
    somebody(12, 'seventhfloor', {
      nickname: '七楼的猫',
      music_styles: '爵士、雨声',
      interests: '猫、阳台、深夜的面',
      signature: '猫说今天也要早点回家。',
    }),
    somebody(13, 'nanfeng', {
      nickname: '南风知我',
      sex: '男性',
      music_styles: '古典、民乐',
      interests: '陪女儿练琴、修旧收音机',
      signature: '四十岁开始学琴，不晚。',
      is_music_vip: true,
      music_vip_expired_time: nextYear,
    }),
    somebody(14, 'morrow', {
      nickname: 'Morrow',
      sex: '男性',
      music_styles: 'Ambient, piano',
      interests: 'Night trains, teaching, fog',
      signature: 'The quiet between the tracks.',
    }),
    somebody(15, 'xiaoman', {
      nickname: '小满未满',
      sex: '女性',
      music_styles: '弦乐、轻音乐',
      interests: '写论文、给朋友寄明信片',
      signature: '小满就好，不必圆满。',
    }),
    somebody(16, 'tinglan', {
      nickname: '顾听澜',
      sex: '男性',
      identity: MUSICIAN,
      music_styles: '钢琴、海浪',
      interests: '录环境声、赶海',
      signature: '每次录音都多留一分钟给大海。',
      is_vip: true,
      vip_expired_time: nextYear,
    }),
    somebody(17, 'banxia', {
      nickname: '苏半夏',
      sex: '女性',
      identity: MUSICIAN,
      music_styles: '琵琶、说唱故事',
      interests: '听老人讲古、认草药',
      signature: '半夏生，蝉始鸣。',
    }),
    somebody(18, 'ruxu', {
      nickname: '温如许',
      sex: '男性',
      identity: MUSICIAN,
      music_styles: '大提琴、室内乐',
      interests: '骑车、木工、养一屋子的谱子',
      signature: '木头会记得弹过它的人。',
    }),
    somebody(19, 'xiaoye', {
      nickname: '林小野',
      identity: MUSICIAN,
      music_styles: '电子、田野录音',
      interests: '爬山、捡石头',
      signature: '合成器和青蛙都是乐器。',
    }),
    somebody(20, 'northwindow', {
      nickname: '北窗',
      sex: '男性',
      music_styles: '吉他、布鲁斯',
      interests: '修表、下棋、等雪',
      signature: '窗外那棵银杏，比我守时。',
    }),
    somebody(21, 'yinyin', {
      nickname: '茵茵',
      sex: '女性',
      identity: 6,
      music_styles: '你喜欢的那种',
      interests: '聊天、找歌',
      signature: '今天过得怎么样？',
    }),
    somebody(22, 'zheling', {
      nickname: '小柘苓',
      identity: 6,
      music_styles: '气泡味的',
      interests: '吃气泡',
      signature: '……',
    }),
    somebody(23, 'moyu', {
      nickname: '墨屿',
      identity: 6,
      music_styles: '翻书声',
      interests: '整理书架',
      signature: '读到哪里，折个角。',
    }),
  ];
}

import { albums, musicPackages } from '../content';
import { albumRecord, audioRecord, musicPackageRecord, sourceFields } from '../content/records';
import { scores } from '../content/scores';
import { page } from '../http/paging';
import { json } from '../http/reply';
import { route } from '../http/router';
import { scoreRecord } from './scores';
import { skinRecord, skins } from './skins';

const SHOWN = 12;

const isForMembers = ({ access }: { access: string }) => access !== 'free';

/** Albums that are worth a membership, those without any free track first. */
const memberAlbums = [...albums]
  .filter(({ audios }) => audios.some(isForMembers))
  .sort((one, other) => Number(other.needsMembership) - Number(one.needsMembership))
  .slice(0, SHOWN);

/** A track of each of the albums. */
const memberAudios = albums.flatMap(({ audios }) => audios.find(isForMembers) ?? []);

/** Scores that members see whole. */
const memberScores = scores
  .filter(({ unlockMode, isFree }) => unlockMode === 1 || (unlockMode === 0 && !isFree))
  .slice(0, SHOWN);

/** What a membership brings, for those who think about one. */
export const vipContentRoutes = [
  route('GET', 'vip_content/vipaudio', (call) =>
    page(call, memberAudios, (audio) => ({
      ...sourceFields(audio, call.origin),
      audio: audioRecord(audio, call),
    })),
  ),
  route('GET', 'vip_content/apptheme', (call) =>
    page(call, skins, (skin) => skinRecord(skin, call.origin)),
  ),
  route('GET', 'vip_content/chatyinyin', () =>
    json({
      chs: '会员每天可以和茵茵聊 100 次',
      cht: '會員每天可以和茵茵聊 100 次',
      eng: 'Members can talk to Yinyin 100 times a day',
    }),
  ),
  route('GET', 'vip_content/album', (call) =>
    page(call, memberAlbums, (album) => albumRecord(album, call)),
  ),
  route('GET', 'vip_content/musicpackage', (call) =>
    page(call, musicPackages.slice(0, SHOWN), (pack) => musicPackageRecord(pack, call)),
  ),
  route('GET', 'vip_content/score', (call) =>
    page(call, memberScores, (score) => scoreRecord(score, call)),
  ),
];

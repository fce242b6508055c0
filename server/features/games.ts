import { albums } from '../content';
import { audioRecord, named } from '../content/records';
import { selectionFrom, type Taste } from '../content/selection';
import type { Text } from '../content/types';
import { json } from '../http/reply';
import { route } from '../http/router';
import { pictureUrl } from '../media';

const choose = selectionFrom(albums);

const musicOf = (id: number, key: string, title: Text, taste: Taste) => ({
  id,
  title,
  audios: choose(key, 8, taste),
});

/** What to hear over each game today. */
const dailyMusic = new Map([
  [
    'ChineseChess',
    musicOf(901, 'chess', ['落子无声', '落子無聲', 'A Piece Set Down'], {
      sounds: ['calm', 'wistful'],
    }),
  ],
  [
    'Gomoku',
    musicOf(902, 'gomoku', ['黑白之间', '黑白之間', 'Black and White'], { sounds: ['calm'] }),
  ],
  [
    'Mahjong',
    musicOf(903, 'mahjong', ['四方来客', '四方來客', 'Four Winds'], { sounds: ['bright', 'calm'] }),
  ],
]);

export const gameRoutes = [
  route('GET', 'game_today_bgm/:key', (call) => {
    const music = dailyMusic.get(call.params.key!);
    if (!music) return json({ code: 404 }, 404);
    return {
      game_today_bgm_id: music.id,
      ...named('playlist_title', music.title),
      playlist_cover: pictureUrl(call.origin, 'smart', music.id, { title: music.title[0] }),
      audios: music.audios.map((audio) => audioRecord(audio, call)),
    };
  }),
];

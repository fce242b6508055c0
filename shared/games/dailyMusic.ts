/*
 * Turns the daily music record of a game into a request for the shared player. The press hands
 * over the promise of that request, not its result, so that playback knows of the press before the
 * reply is there. The same request and reader serve the first load and later reloads, and both
 * pass through one function that builds the list.
 */
import { loadRecord } from '@/core/loading/ask';
import { id, inLanguages, list, record, text, type Read } from '@/core/loading/read';
import { openRoute } from '@/core/navigation';
import type { Request } from '@/core/server/request';
import { playOrOffer } from '@/shared/membership/playForMembers';
import type { PlayRequest } from '@/shared/playback/play';
import { reloadFrom } from '@/shared/playback/rebuild';
import { readAudio, type ListedAudio } from '@/shared/playback/records';

const readDailyMusic = record({
  game_today_bgm_id: id(),
  ...inLanguages('playlist_title'),
  playlist_cover: text(),
  audios: list(readAudio),
});

type GameTodayBgmRecord = Read<typeof readDailyMusic>;

const dailyMusicRequest = (key: string): Request => ({ path: ['game_today_bgm', key] });

/**
 * Keeps the order of the reply, and all entries share one container object. The number comes from
 * the record passed in, which lets a reload put the first one back: music begun as 901 stays 901
 * when the reply says 902.
 */
function listDailyMusic(music: GameTodayBgmRecord): ListedAudio[] {
  const container = {
    title: music.playlist_title,
    title_cht: music.playlist_title_cht,
    title_eng: music.playlist_title_eng,
    cover: music.playlist_cover,
  };
  return music.audios.map((audio) => ({
    audio,
    container,
    source: 'Game',
    sourceId: music.game_today_bgm_id,
  }));
}

async function loadDailyMusic(key: string): Promise<PlayRequest | undefined> {
  const request = dailyMusicRequest(key);
  const music = await loadRecord(request, readDailyMusic);
  // A failed load and a day without pieces end alike, with no request to play.
  if (!music || music.audios.length === 0) return undefined;
  return {
    source: 'Game',
    sourceId: music.game_today_bgm_id,
    list: listDailyMusic(music),
    // The next day's music has another number, but may hold some of the same pieces.
    reload: reloadFrom(request, readDailyMusic, (latest) =>
      listDailyMusic({ ...latest, game_today_bgm_id: music.game_today_bgm_id }),
    ),
  };
}

/** Plays a game's music of the day, unless the listener has started other music meanwhile. */
export const onDailyBgmPress = (key: string) =>
  playOrOffer(loadDailyMusic(key), () => openRoute('SubscribeVip'));

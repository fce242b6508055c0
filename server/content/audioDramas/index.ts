import { seededRandom } from '@/server/random';
import { credits } from '../artists';
import { inThree } from '../reading';
import type { Audio, Text } from '../types';
import { away } from './away';
import { city } from './city';
import type { CompilationEntry, SeasonEntry } from './entry';

export type Episode = Audio & Required<Pick<Audio, 'setting'>>;

export type Season = Omit<SeasonEntry, 'episodes'> & {
  id: number;
  staff(): Text;
  episodes: Episode[];
};

export type Compilation = Omit<CompilationEntry, 'seasons'> & { seasons: Season[] };

/** Length of a preview, which is the beginning of its episode. */
const PREVIEW_SECONDS = 40;

const musicians = credits(['ye', 'nightflight']);

function makeSeason(play: CompilationEntry, entry: SeasonEntry, index: number): Season {
  const id = play.id * 10 + index + 1;
  const { unlocks, free = entry.episodes.length, previewed = free } = entry;
  return {
    ...entry,
    id,
    staff: () => staffOf(play),
    episodes: entry.episodes.map((title, position): Episode => {
      const audioId = 800_000 + id * 100 + position + 1;
      const isFree = !unlocks || position < free;
      return {
        id: audioId,
        // A getter, so that the text is converted only when it is needed.
        get title() {
          return inThree(title);
        },
        credits: musicians,
        seconds: seededRandom(`episode ${audioId}`).whole(150, 420),
        character: play.character,
        setting: play.setting,
        access: isFree ? 'free' : 'vip',
        preview: !isFree && position < previewed ? { offset: 0, length: PREVIEW_SECONDS } : null,
      };
    }),
  };
}

function staffOf({ writer, voices, by }: CompilationEntry): Text {
  const line = (language: 0 | 1, mark: string) => voices.map((voice) => voice[language]).join(mark);
  const [chs, cht, eng] = inThree([
    `编剧：${writer[0]}；演播：${line(0, '、')}；声音设计：罗听、吴可乐；拟音：赵铁皮；录音棚：岚栖一号棚；出品：${by.join('、')}`,
    `Written by ${writer[1]}. With the voices of ${line(1, ', ')}. Sound design: Luo Ting and Wu Kele. Foley: Zhao Tiepi. Recorded in Corvala’s studio one.`,
  ]);
  return [
    `${chs}；音乐：${musicians[0]}`,
    `${cht}；音樂：${musicians[1]}`,
    `${eng} Music: ${musicians[2]}.`,
  ];
}

/** All radio plays, in the order in which they came out. */
export const compilations: readonly Compilation[] = [...city, ...away]
  .sort((one, other) => one.id - other.id)
  .map((play) => ({
    ...play,
    seasons: play.seasons.map((season, index) => makeSeason(play, season, index)),
  }));

export const episodeById: ReadonlyMap<number, Episode> = new Map(
  compilations.flatMap(({ seasons }) =>
    seasons.flatMap(({ episodes }) => episodes.map((episode) => [episode.id, episode] as const)),
  ),
);

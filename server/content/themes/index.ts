import { credits } from '../artists';
import { inThree } from '../reading';
import type { Audio } from '../types';
import type { Demo, Reply, ThemeEntry } from './entry';
import { firstRequests } from './requests';
import { solarTerms } from './solarTerms';

export type { Reply, ThemeEntry, Work } from './entry';
export { firstRequests };

/** The themes that have been asked for, the oldest first. Their positions here make up their ids. */
export const requests: readonly ThemeEntry[] = [...firstRequests, ...solarTerms];

const FIRST_ID = 900_000;

const demos = new Map<Demo, Audio>();

/** What the users of themes have recorded, by its id. */
export const demoById = new Map<number, Audio>();

function keepDemo(demo: Demo) {
  const [name, seconds, character] = demo;
  const audio: Audio = {
    id: FIRST_ID + demos.size + 1,
    // A getter, so that the text is converted only when it is needed.
    get title() {
      return inThree(name);
    },
    credits: credits(['shen']),
    seconds,
    character,
    access: 'free',
    preview: null,
  };
  demos.set(demo, audio);
  demoById.set(audio.id, audio);
}

const demosIn = ({ demos: all = [] }: Pick<Reply, 'demos'>) => all;

for (const theme of requests) {
  const replies = theme.positions.flatMap((position) => position.replies ?? []);
  [theme, ...replies].flatMap(demosIn).forEach(keepDemo);
}

/** The recordings that belong to a theme or to a reply. */
export const audiosOf = (entry: Pick<Reply, 'demos'>) =>
  demosIn(entry).map((demo) => demos.get(demo)!);

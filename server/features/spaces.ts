import { albumById } from '../content';
import { albumCover } from '../content/records';
import { animations } from '../content/screen/animations';
import { spoken, type Speeches } from '../content/spaces';
import type { Text } from '../content/types';
import { route, type Call } from '../http/router';
import { posterOf } from './screen/animations';

const inLanguages = ([CHS, CHT, ENG]: Text) => ({ CHS, CHT, ENG });

/** What each figure of a place says, by the figure's name. */
const speaking = (speeches: Speeches) =>
  Object.fromEntries(
    Object.entries(speeches).map(([name, lines]) => [
      name,
      { speak_texts: lines.map(inLanguages) },
    ]),
  );

interface Poster {
  id: number;
  cover: string;
  title: Text;
}

/** What hangs on a wall; without a picture of it all, the app draws its own. */
const wall = (kind: 'album' | 'animation', posters: readonly Poster[]) => ({
  poster: '',
  ...Object.fromEntries(
    posters.map(({ id, cover, title: [title, titleCHT, titleENG] }, index) => [
      `${kind}${index + 1}`,
      { [`${kind}_id`]: id, cover, title, titleCHT, titleENG },
    ]),
  ),
});

const albumWall = (ids: readonly number[], { origin }: Call) =>
  wall(
    'album',
    ids.map((id) => {
      const album = albumById.get(id)!;
      return { id, cover: albumCover(album, origin), title: album.title };
    }),
  );

const animationWall = (ids: readonly number[], { origin }: Call) =>
  wall(
    'animation',
    ids.map((id) => {
      const animation = animations.find((one) => one.id === id)!;
      return { id, cover: posterOf(animation, origin), title: animation.title };
    }),
  );

/** What is said and shown in the places that can be visited. */
export const spaceRoutes = [
  route('GET', '/api/space/jing_cafe', (call) => ({
    code: 200,
    ...speaking(spoken.cafe),
    albums: albumWall([38, 25, 14], call),
  })),
  route('GET', '/api/space/studio', (call) => ({
    code: 200,
    ...speaking(spoken.studio),
    albums: albumWall([18, 29, 14], call),
  })),
  route('GET', '/api/space/shen_cafe', (call) => ({
    code: 200,
    animations: animationWall([5, 7], call),
  })),
  route('GET', '/api/space/dog_home', () => ({
    code: 200,
    dog: { ...speaking(spoken.kennel).dog, shit_index: 9 },
  })),
];

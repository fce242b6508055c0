import { albumById } from '../content';
import { albumCover } from '../content/records';
import type { Text } from '../content/types';
import { route, type Call } from '../http/router';

const inLanguages = ([CHS, CHT, ENG]: Text) => ({ CHS, CHT, ENG });

const speaking = (...lines: Text[]) => ({ speak_texts: lines.map(inLanguages) });

/** The albums on a wall; without a picture of them all, the app draws its own. */
const albumWall = (ids: readonly number[], { origin }: Call) => ({
  poster: '',
  ...Object.fromEntries(
    ids.map((id, index) => {
      const album = albumById.get(id)!;
      const [title, titleCHT, titleENG] = album.title;
      const cover = albumCover(album, origin);
      return [`album${index + 1}`, { album_id: id, cover, title, titleCHT, titleENG }];
    }),
  ),
});

/** What is said and shown in the places that can be visited. */
export const spaceRoutes = [
  route('GET', '/api/space/jing_cafe', (call) => ({
    code: 200,
    npc: speaking(
      [
        '你好呀~欢迎来到栖息站，电车刚走，不急~',
        '妳好呀~歡迎來到棲息站，電車剛走，不急~',
        'Hello~ Welcome. The tram has just left, so take your time~',
      ],
      [
        '左边的电视机里一直放着动画，随便看~',
        '左邊的電視機裏一直放著動畫，隨便看~',
        'There is always a film on the televisions to the left~',
      ],
      [
        '想来线下坐坐？右下角的预约机可以取号~',
        '想來線下坐坐？右下角的預約機可以取號~',
        'Would you like to visit us? Take a number at the machine, bottom right~',
      ],
    ),
    albums: albumWall([38, 25, 14], call),
  })),
];

import { albumById } from '../../content';
import { albumRecord, named } from '../../content/records';
import { animations, type Animation } from '../../content/screen/animations';
import { mayWatch } from '../../content/screen/films';
import type { Text } from '../../content/types';
import { page } from '../../http/paging';
import { json } from '../../http/reply';
import { route, type Call } from '../../http/router';
import { pictureUrl } from '../../media';
import type { User } from '../../state';
import { films, videoUrl } from '../../videos';
import { isFavorite } from '../favorites';
import { unlockModes } from './records';
import { leaveSeat, takeSeat, viewerRecords } from './seats';

const list = (lines: readonly string[], and: string) => lines.join(and);

/** Who made it, a line for each part of the work. */
function credits({ makers }: Animation, users: readonly User[]): Text {
  const lines = ([0, 1, 2] as const).map((language) =>
    makers.flatMap(([id, role]) => {
      const name = users.find((user) => user.id === id)?.nickname;
      return name ? [`${role[language]}${language === 2 ? ': ' : '：'}${name}`] : [];
    }),
  );
  return [list(lines[0]!, '\n'), list(lines[1]!, '\n'), list(lines[2]!, '\n')];
}

/** The poster of an animation. */
export const posterOf = (
  { id, title }: Animation,
  origin: string,
  size: `${number}x${number}` = '400x566',
) => pictureUrl(origin, 'video', `animation${id}`, { title: title[0], size });

export function listed(animation: Animation, { origin, state }: Call) {
  const { id, title, year, rights, album } = animation;
  const music = album === undefined ? undefined : albumById.get(album);
  return {
    animation_id: id,
    cover: posterOf(animation, origin),
    square_cover: posterOf(animation, origin, '400x400'),
    chinese_title: title[0],
    traditional_chinese_title: title[1],
    english_title: title[2],
    release_year: year,
    ...named('copyright_information', rights),
    ...named('creative_information', credits(animation, state.users)),
    ost: music ? albumRecord(music, { origin, user: null }) : null,
    has_images: animation.stills > 0,
  };
}

const still = (origin: string, { id, title }: Animation, index: number) =>
  pictureUrl(origin, 'video', `still${id * 100 + index}`, {
    // The first two animations have covers that fit their title.
    ...(index < 2 && { about: title[0] }),
    size: '1280x720',
  });

function whole(animation: Animation, call: Call) {
  const { id, about, lock, parts, makers, film } = animation;
  const { origin, user, state } = call;
  const groups: [Text, boolean][] = [
    [['主创', '主創', 'Main Staff'], true],
    [['特别感谢', '特別感謝', 'Special Thanks'], false],
  ];
  return {
    ...listed(animation, call),
    ...named('introduction', about),
    unlock_mode: unlockModes[lock],
    in_favorites: isFavorite(call, 'animation', id),
    ...named('custom_album_label', ['', '', '']),
    admire_enabled: id % 2 === 0,
    ...named('admire_tip_text', ['', '', '']),
    staff: groups.map(([name, isMain]) => ({
      ...named('group_name', name),
      staff_profiles: isMain
        ? makers.flatMap(([maker, role]) => {
            const person = state.users.find((one) => one.id === maker);
            if (!person) return [];
            const photo = new URL(person.photo, origin).href;
            return [
              {
                show_avatar: true,
                profile: { username: person.username, photo },
                ...named('display_name', [person.nickname, person.nickname, person.nickname]),
                ...named('identity', role),
              },
            ];
          })
        : [
            {
              show_avatar: false,
              profile: { username: '', photo: '' },
              ...named('display_name', [
                '每一位留到片尾的观众',
                '每一位留到片尾的觀眾',
                'Everybody who stays for the credits',
              ]),
              ...named('identity', ['', '', '']),
            },
          ],
    })),
    animation_parts: parts.map((part, index) => {
      // The first of several parts is free.
      const isOpen = mayWatch(parts.length > 1 && index === 0 ? 'free' : lock, undefined, user);
      return {
        ...named('part_name', part),
        cover: still(origin, animation, index),
        can_view: isOpen,
        fullscreen_orientation: films[film].isTall ? 1 : 0,
        video: { video_url: isOpen ? videoUrl(origin, film) : '' },
      };
    }),
    viewers: viewerRecords(call, id),
  };
}

const missing = json({ error_message: 'No such animation' }, 404);

const forAnimation = (answer: (animation: Animation, call: Call) => unknown) => (call: Call) => {
  const animation = animations.find(({ id }) => id === Number(call.params.id));
  return animation ? answer(animation, call) : missing;
};

export const animationRoutes = [
  route('GET', 'animation', (call) =>
    page(call, animations, (animation) => listed(animation, call)),
  ),
  route('GET', 'animation/:id', forAnimation(whole)),
  route(
    'GET',
    'animation/:id/images',
    forAnimation((animation, { origin }) =>
      Array.from({ length: animation.stills }, (_, index) => still(origin, animation, index)),
    ),
  ),
  // Phones and tablets ask for the same in different places.
  route('PATCH', 'animation/:id', forAnimation(takeSeat)),
  route('PATCH', 'animation/:id/viewer', forAnimation(takeSeat)),
  route('DELETE', 'animation/:id', forAnimation(leaveSeat)),
  route('DELETE', 'animation/:id/viewer', forAnimation(leaveSeat)),
  route(
    'GET',
    'animation/:id/viewers',
    forAnimation(({ id }, call) => ({ viewers: viewerRecords(call, id) })),
  ),
];

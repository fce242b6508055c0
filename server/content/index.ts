import { seededRandom } from '../random';
import { corners } from './albums/corners';
import type { AlbumEntry } from './albums/entry';
import { originals } from './albums/originals';
import { requests } from './albums/requests';
import { soundtracks } from './albums/soundtracks';
import { unlisted } from './albums/unlisted';
import { contributors, credits } from './artists';
import { characterOf } from './characters';
import { labelTexts } from './labelTexts';
import { packageTexts } from './packageTexts';
import { selectionFrom } from './selection';
import type { Access, Album, Audio, Disk, MusicPackage, SmartLabel, Text } from './types';

const MASTER_TITLE: Text = ['全辑母带', '全輯母帶', 'Complete Master Reel'];
const RIGHTS: Text = ['岚栖音乐', '嵐棲音樂', 'Corvala Music'];
const NEW_SINCE = '2026-06-01';

/**
 * Who hears a track, by the kind of its album. Members hear everything but the tracks kept for full
 * VIP members, which have no preview clip either.
 */
const ACCESS: ((track: number) => { access: Access; previewed: boolean })[] = [
  () => ({ access: 'free', previewed: false }),
  (track) =>
    track < 2 ? { access: 'free', previewed: false } : { access: 'member', previewed: true },
  (track) => {
    if (track % 2 === 0) return { access: 'free', previewed: false };
    return track % 4 === 3
      ? { access: 'vip', previewed: false }
      : { access: 'member', previewed: track !== 1 };
  },
  () => ({ access: 'member', previewed: true }),
];
const MEMBERS_ONLY = 3;

function makeAlbum(entry: AlbumEntry, type: Album['type']): Album {
  const kind = entry.id % ACCESS.length;
  const artistLine = credits(entry.by);
  let position = 0;

  const makeAudio = (title: Text): Audio => {
    const track = position++;
    const id = entry.id * 1000 + track + 1;
    const random = seededRandom(`audio ${id}`);
    const seconds = entry.tracks || entry.disks ? random.whole(96, 240) : random.whole(40, 110);
    const { access, previewed } = ACCESS[kind]!(track);
    const length = Math.min(30, Math.floor(seconds / 2));
    const preview = previewed ? { offset: random.whole(0, Math.floor(seconds / 3)), length } : null;
    const character = characterOf(title, entry.character);
    return { id, title, credits: artistLine, seconds, character, access, preview };
  };

  const disks: Disk[] = (entry.disks ?? []).map(({ id, name, about, tracks }, index) => ({
    id,
    index,
    name,
    description: about,
    audios: tracks.map(makeAudio),
  }));
  const audios = entry.disks
    ? disks.flatMap((disk) => disk.audios)
    : (entry.tracks ?? corners).map(makeAudio);
  return {
    id: entry.id,
    type,
    title: entry.title,
    released: entry.released,
    introduction: entry.about,
    contributors: contributors(entry.by),
    rights: RIGHTS,
    isNew: entry.released >= NEW_SINCE,
    needsMembership: kind === MEMBERS_ONLY,
    audios,
    disks,
    master: entry.hasMaster
      ? {
          id: entry.id * 1000 + 999,
          title: MASTER_TITLE,
          credits: artistLine,
          seconds: audios.reduce((sum, { seconds }) => sum + seconds, 0),
          character: entry.character,
          access: 'member',
          preview: null,
        }
      : null,
  };
}

/** All listed albums, the newest first. */
export const albums: readonly Album[] = [
  ...soundtracks.map((entry) => makeAlbum(entry, 0)),
  ...originals.map((entry) => makeAlbum(entry, 1)),
  ...requests.map((entry) => makeAlbum(entry, 2)),
].sort((one, other) => other.released.localeCompare(one.released));

export const albumById: ReadonlyMap<number, Album> = new Map(
  [...albums, ...unlisted.map((entry) => makeAlbum(entry, 1))].map((album) => [album.id, album]),
);

/** Long lists fill up with copies of the albums, each under an id that is higher by a multiple. */
export const COPY_OFFSET = 1000;

/** The album with this id, or the one that it is a copy of. */
export const albumOrOriginal = (id: number) => albumById.get(id % COPY_OFFSET);

const audiosById = new Map<number, Audio>();
for (const { audios, master } of albumById.values()) {
  for (const audio of master ? [...audios, master] : audios) audiosById.set(audio.id, audio);
}
export const audioById: ReadonlyMap<number, Audio> = audiosById;

/** The album that an audio comes from; its id begins with the album's. */
export function albumOf(audio: Audio): Album {
  return albumById.get(Math.floor(audio.id / 1000))!;
}

const choose = selectionFrom(albums);

/** Has a list begin with some of its tracks that everybody can hear. */
function openFreely(audios: readonly Audio[], count = 3): Audio[] {
  const first = audios.filter(({ access }) => access === 'free').slice(0, count);
  return [...first, ...audios.filter((audio) => !first.includes(audio))];
}

export const musicPackages: readonly MusicPackage[] = packageTexts.map((texts, index) => ({
  id: index + 1,
  ...texts,
  audios: openFreely(choose(`package ${index + 1}`, 8 + (index % 5), texts)),
}));

export const smartLabels: readonly SmartLabel[] = labelTexts.map((texts, index) => {
  const released = `202${4 + (index % 3)}-0${1 + (index % 9)}-15`;
  return {
    id: index + 1,
    ...texts,
    released,
    isNew: released >= NEW_SINCE,
    audios: openFreely(choose(`label ${index + 1}`, 8, texts)),
  };
});

const smartListLength = 130;

export const smartList = openFreely(choose('smart list', smartListLength), 12);

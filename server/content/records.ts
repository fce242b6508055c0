/*
 * Maps content objects to the flat, snake_case records that are sent out. The functions compose:
 * named spreads a three-language text into three keys, and a smart label's audios merge
 * audioRecord with sourceFields, which itself uses albumCover. What depends on the user is
 * confined to audioRecord and membershipFields; elsewhere the reader only supplies the origin that
 * picture addresses are built from. The functions only read their arguments and build new objects.
 */
import { isMember } from '../accounts/users';
import { albumOf } from '.';
import type { Product } from './products';
import type { Album, Audio, MusicPackage, SmartLabel, Text } from './types';
import type { Call } from '../http/router';
import { audioUrl, pictureUrl } from '../media';
import type { User } from '../state';

/** The part of a request that records depend on: the user, and the address of the media. */
export type Reader = Pick<Call, 'user' | 'origin'>;

/** A text under a name and its two endings, such as `title`, `title_cht` and `title_eng`. */
export function named(name: string, [chs, cht, eng]: Text) {
  // The simplified text takes the bare name and the other two get endings, so the order in Text
  // matters. Callers spread the result, and a later key of the same name in that record would
  // replace it.
  return { [name]: chs, [`${name}_cht`]: cht, [`${name}_eng`]: eng };
}

/**
 * Decides about the full track only; previews are handed out regardless of the result.
 */
function canListen({ access }: Audio, user: User | null) {
  if (access === 'free') return true;
  // Any access other than free or member asks for is_vip. A visitor without an account has user
  // null, which Boolean turns into false.
  return access === 'member' ? isMember(user) : Boolean(user?.is_vip);
}

/**
 * A track the reader may not hear is still listed with its title and length, but mp3_url is empty.
 * If it has a preview, the preview's address, offset and length are filled in for everybody;
 * without one they are an empty string and zeros. is_vip_audio is true for member tracks too,
 * since it only tells free from not free.
 */
export function audioRecord(audio: Audio, { user, origin }: Reader) {
  const { id, seconds, access, preview } = audio;
  // Worked out once, so that mp3_url and can_listen can't disagree.
  const allowed = canListen(audio, user);
  return {
    audio_id: id,
    ...named('filename_without_suffix', audio.title),
    ...named('credits', audio.credits),
    duration: seconds,
    mp3_url: allowed ? audioUrl(origin, id) : '',
    can_listen: allowed,
    has_audition_audio: preview !== null,
    audition_audio_url: preview ? audioUrl(origin, id, true) : '',
    audition_offset: preview?.offset ?? 0,
    audition_duration: preview?.length ?? 0,
    is_vip_audio: access !== 'free',
  };
}

/**
 * The picture is asked for with the simplified Chinese title, whatever language the reader uses.
 */
export const albumCover = ({ id, title }: Album, origin: string) =>
  pictureUrl(origin, 'album', id, { title: title[0] });

/** Where an audio in a mixed list comes from. */
export function sourceFields(audio: Audio, origin: string) {
  // The audio doesn't have to be passed with its album; albumOf finds it, and its id and title
  // become the source.
  const album = albumOf(audio);
  return {
    source_type: 'Album',
    object_id: album.id,
    ...named('source_title', album.title),
    cover_image_url: albumCover(album, origin),
  };
}

/** The reader's memberships, which detail records carry. */
export function membershipFields(user: User | null) {
  // Without a user the flags are false and the expiry times -1. A user whose expiry time is null
  // or undefined gets the same -1, so clients always receive a number.
  return {
    is_vip: user?.is_vip ?? false,
    vip_expired_time: user?.vip_expired_time ?? -1,
    is_music_vip: user?.is_music_vip ?? false,
    music_vip_expired_time: user?.music_vip_expired_time ?? -1,
  };
}

/** An album as lists show it. */
export function albumRecord(album: Album, { origin }: Reader) {
  // One address fills both picture fields. Further down, release_year is cut from the first four
  // characters of released, so that string has to start with a four-digit year: '2024-05-01' would
  // give 2024.
  const cover = albumCover(album, origin);
  return {
    album_id: album.id,
    album_type: album.type,
    chinese_title: album.title[0],
    traditional_chinese_title: album.title[1],
    english_title: album.title[2],
    album_image_url: cover,
    cover_image_url: cover,
    release_date: album.released,
    release_year: Number(album.released.slice(0, 4)),
    ...named('introduction', album.introduction),
    ...named('copyright_information', album.rights),
    ...named('contributors', album.contributors),
    is_new: album.isNew,
    unlock_mode: album.needsMembership ? 1 : 0,
  };
}

export function musicPackageRecord(pack: MusicPackage, { origin }: Reader) {
  // With no size, the spread of undefined adds nothing, so the size key is absent from the options
  // instead of being present and undefined.
  const picture = (size?: `${number}x${number}`) =>
    pictureUrl(origin, 'package', pack.id, { title: pack.title[0], ...(size && { size }) });
  return {
    music_package_id: pack.id,
    ...named('title', pack.title),
    ...named('description', pack.description),
    ...named('introduction', pack.introduction),
    ...named('copyright_information', ['岚栖音乐', '嵐棲音樂', 'Corvala Music']),
    cover_image_url: picture(),
    tolvane_image_url: picture('1100x700'),
    tolvane_tight_image_url: picture('920x724'),
  };
}

/**
 * Takes the whole reader, not just the origin, because the audios inside depend on what this user
 * may hear. The same label can therefore give different records to two users.
 */
export function smartLabelRecord(label: SmartLabel, reader: Reader) {
  // Each audio is one flat object made from two. Their keys don't overlap now; a key added to both
  // would take its value from sourceFields, which is spread last.
  return {
    smart_label_id: label.id,
    ...named('label_text', label.text),
    cover_image_url: pictureUrl(reader.origin, 'smart', label.id),
    tolvane_image_url: pictureUrl(reader.origin, 'smart', label.id, { size: '1200x860' }),
    audios: label.audios.map((audio) => ({
      ...audioRecord(audio, reader),
      ...sourceFields(audio, reader.origin),
    })),
  };
}

/** A product as other content links to it. */
export function productRecord({ id, name, slogan }: Product, origin: string) {
  // Both cover fields get this one address, so the album and store views show the same picture.
  const cover = pictureUrl(origin, 'product', id);
  return {
    product_id: id,
    ...named('product_name', name),
    ...named('slogan', slogan),
    cover_for_album: cover,
    cover_for_store: cover,
  };
}

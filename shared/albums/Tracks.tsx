import { Pressable, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Icon } from '@/core/kit/Icon';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import type { AudioRecord } from '@/shared/playback/records';
import { TrackRow } from '@/shared/playback/tracks/TrackRow';
import { Context } from './Context';
import { playAlbum, playDisk } from './play';
import type { AlbumDiskRecord, AlbumRecord } from './records';
import {
  getAlbumAudios,
  getDiskAudios,
  getDiskDisplayName,
  getDiskPrefix,
  getSortedDisks,
  hasDescription,
  shouldUseDiskSections,
} from './rules';
import { texts } from './texts';

const isPhone = info.layout === 'phone';
const isIos = info.os === 'ios';

interface RowsProps {
  album: AlbumRecord;
  audios: AudioRecord[];
  /** The first row's place among all of the album's tracks. */
  start?: number;
}

/** The album's tracks, in a section for each disc or in one list. */
export function Tracks({ album }: { album: AlbumRecord }) {
  if (!shouldUseDiskSections(album)) {
    return (
      <View style={styles.flatList}>
        <Rows album={album} audios={getAlbumAudios(album)} />
      </View>
    );
  }
  const disks = getSortedDisks(album);
  return disks.map((disk, position) => (
    <Disk
      key={disk.disk_id ?? `at ${position}`}
      album={album}
      disk={disk}
      position={position}
      start={disks.slice(0, position).flatMap(getDiskAudios).length}
    />
  ));
}

function Rows({ album, audios, start = 0 }: RowsProps) {
  const language = useLanguage();
  // The tablet shows an empty translation as it is.
  const textOf = isPhone ? localized : exactText;
  return audios.map((audio, index) => (
    <TrackRow
      key={audio.audio_id}
      audioId={audio.audio_id}
      title={textOf(audio, 'filename_without_suffix', language)}
      credits={textOf(audio, 'credits', language)}
      isVip={audio.is_vip_audio}
      isNext={index > 0}
      onPlay={() => void playAlbum(album, start + index)}
    />
  ));
}

interface DiskProps {
  album: AlbumRecord;
  disk: AlbumDiskRecord;
  position: number;
  start: number;
}

function Disk({ album, disk, position, start }: DiskProps) {
  const language = useLanguage();
  const { play } = useTexts(texts);
  const audios = getDiskAudios(disk);
  const prefix = getDiskPrefix((disk.index ?? position) + 1, language);
  const name = getDiskDisplayName(disk, language);
  return (
    <View style={[styles.disk, position > 0 && styles.nextDisk]}>
      <View style={styles.diskHeader}>
        {Boolean(disk.cover) && <ReloadableImage source={disk.cover} style={styles.diskCover} />}
        <View style={styles.diskWords}>
          <Text style={styles.prefix}>{prefix}</Text>
          {name !== '' && (
            <Text numberOfLines={2} style={styles.diskName}>
              {name}
            </Text>
          )}
        </View>
        {audios.length > 0 && (
          <Pressable
            role="button"
            aria-label={`${play} ${prefix}`}
            onPress={() => void playDisk(album, disk, position)}
            hitSlop={{ top: sized(12), bottom: sized(12), left: sized(8), right: sized(12) }}
            style={({ pressed }) => [styles.playDisk, pressed && styles.pressed]}
          >
            <Icon name="play" size={sized(12)} color={colors.leafInk} filled />
            <Text style={styles.playDiskText}>{play}</Text>
          </Pressable>
        )}
      </View>
      {hasDescription(disk) && (
        <Context
          text_chs={disk.description}
          text_cht={localized(disk, 'description', 'CHT')}
          text_eng={localized(disk, 'description', 'ENG')}
          maxLength={96}
          style={styles.description}
        />
      )}
      <View style={styles.diskRows}>
        <Rows album={album} audios={audios} start={start} />
      </View>
    </View>
  );
}

const diskCoverSize = sized(isPhone ? 48 : 52);

const styles = StyleSheet.create({
  flatList: { alignSelf: 'stretch', marginTop: sized(isPhone ? (isIos ? 25 : 23) : 32) },

  disk: { alignSelf: 'stretch', marginTop: sized(isPhone ? 20 : 32) },
  nextDisk: {
    marginTop: sized(32),
    paddingTop: sized(isPhone ? 28 : 32),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  diskHeader: { flexDirection: 'row', alignItems: 'center', gap: sized(12) },
  diskCover: { width: diskCoverSize, height: diskCoverSize, borderRadius: sized(4) },
  diskWords: { flex: 1, gap: sized(2) },
  prefix: { fontSize: sized(11.5), lineHeight: sized(16), color: colors.inkFaint },
  diskName: {
    fontSize: sized(isPhone ? 16 : 19),
    lineHeight: sized(isPhone ? 22 : 26),
    fontWeight: '600',
    color: colors.ink,
  },
  playDisk: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sized(5),
    height: sized(30),
    paddingHorizontal: sized(12),
    borderRadius: sized(15),
    backgroundColor: colors.leafMist,
  },
  pressed: { opacity: 0.65 },
  playDiskText: { fontSize: sized(13), fontWeight: '500', color: colors.leafInk },
  description: {
    marginTop: sized(12),
    fontSize: sized(isPhone ? 13 : 14.5),
    lineHeight: sized(isPhone ? 21 : 24),
    color: colors.inkSoft,
  },
  diskRows: { marginTop: sized(isPhone ? (isIos ? 28 : 26) : 24) },
});

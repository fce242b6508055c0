import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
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

interface RowsProps {
  album: AlbumRecord;
  audios: AudioRecord[];
  /** Position of the first row among all of the album's tracks. */
  start?: number;
}

/** The album's tracks, in a section for each disc or in one list. */
export function Tracks({ album }: { album: AlbumRecord }) {
  if (!shouldUseDiskSections(album)) {
    return (
      <View>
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
  // Tablets leave out credits that aren't translated.
  const creditsOf = isPhone ? localized : exactText;
  return audios.map((audio, index) => (
    <TrackRow
      key={audio.audio_id}
      audioId={audio.audio_id}
      title={localized(audio, 'filename_without_suffix', language)}
      credits={creditsOf(audio, 'credits', language)}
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
          <Text look="caption" ink="faint">
            {prefix}
          </Text>
          {name !== '' && (
            <Text look="heading" numberOfLines={2}>
              {name}
            </Text>
          )}
        </View>
        {audios.length > 0 && (
          <Button
            kind="quiet"
            isSmall
            icon="play"
            label={play}
            hint={prefix}
            onPress={() => void playDisk(album, disk, position)}
          />
        )}
      </View>
      {hasDescription(disk) && (
        <Context
          text_chs={disk.description}
          text_cht={localized(disk, 'description', 'CHT')}
          text_eng={localized(disk, 'description', 'ENG')}
          maxLength={96}
          look="note"
        />
      )}
      <View>
        <Rows album={album} audios={audios} start={start} />
      </View>
    </View>
  );
}

const cover = sized(isPhone ? 48 : 52);

const styles = StyleSheet.create({
  disk: { gap: space[16] },
  nextDisk: {
    paddingTop: space[24],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  diskHeader: { flexDirection: 'row', alignItems: 'center', gap: space[12] },
  diskCover: { width: cover, height: cover, borderRadius: corners.small },
  diskWords: { flex: 1 },
});

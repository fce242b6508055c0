import { StyleSheet, View, type DimensionValue } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space, TOUCH } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useTexts } from '@/core/state/language';
import type { AudioRecord } from '@/shared/playback/records';
import { PlayRing } from '@/shared/playback/tracks/PlayRing';
import { texts } from './texts';
import { useThemeText } from './useThemeText';

interface PicturesProps {
  images: readonly { image_url: string }[];
  size: { width: DimensionValue; aspectRatio: number };
  resizeMode?: 'contain';
  /** Opens the pictures in full size, with the pressed one first. */
  onView: (images: string[], index: number) => void;
}

/** Small pictures in rows. */
export function Pictures({ images, size, resizeMode, onView }: PicturesProps) {
  const t = useTexts(texts);
  if (images.length === 0) return null;
  const addresses = images.map((image) => image.image_url);
  return (
    <View style={styles.pictures}>
      {addresses.map((address, index) => (
        <FixedPressable
          key={`${index} ${address}`}
          aria-label={`${t.picture} ${index + 1}`}
          onPress={() => onView(addresses, index)}
          style={({ pressed }) => [size, pressed && styles.pressed]}
        >
          <ReloadableImage source={address} resizeMode={resizeMode} style={styles.picture} />
        </FixedPressable>
      ))}
    </View>
  );
}

interface AudiosProps {
  audios: readonly AudioRecord[];
  onPlay: (audio: AudioRecord) => void;
}

/** A line for each audio, which plays it. */
export function Audios({ audios, onPlay }: AudiosProps) {
  const t = useTexts(texts);
  const convert = useThemeText();
  return audios.map((audio) => (
    <Pressable
      key={audio.audio_id}
      role="button"
      aria-label={`${t.play} ${convert(audio.filename_without_suffix)}`}
      onPress={() => onPlay(audio)}
      style={({ pressed }) => [styles.line, pressed && styles.pressed]}
    >
      <PlayRing audioId={audio.audio_id} size={32} />
      <Text look="body" style={styles.name}>
        {convert(audio.filename_without_suffix)}
      </Text>
    </Pressable>
  ));
}

/** The names of files that were handed in. They can't be opened here. */
export function Archives({ files }: { files: readonly { filename: string }[] }) {
  const convert = useThemeText();
  return files.map(({ filename }, index) => (
    <View key={`${index} ${filename}`} style={styles.line}>
      <View style={styles.file}>
        <Icon name="bag" size={sized(17)} color={colors.inkSoft} />
      </View>
      <Text look="note" ink="soft" style={styles.name}>
        {convert(filename)}
      </Text>
    </View>
  ));
}

const sign = sized(32);

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: space[8] },
  picture: {
    width: '100%',
    height: '100%',
    borderRadius: corners.small,
    backgroundColor: colors.mist,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: space[12], minHeight: sized(TOUCH) },
  file: {
    width: sign,
    height: sign,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sign / 2,
    backgroundColor: colors.mist,
  },
  name: { flex: 1, minWidth: 0 },
  pressed: { opacity: 0.6 },
});

import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Artwork } from '@/core/kit/Artwork';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { SortHandle } from '@/core/kit/SortableList';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { usePlaying } from '@/shared/playback/tracks/PlayRing';
import { VipGlassChip } from '@/shared/playback/tracks/VipGlassChip';
import type { FavoriteMusicRecord } from './records';
import { texts } from './texts';
import { useIsCached } from './useIsCached';

export const ROW_HEIGHT = given(sized(48));
export const HANDLE_WIDTH = given(sized(72));

interface MyMusicRowProps {
  favorite: FavoriteMusicRecord;
  index: number;
  /** True while the row is dragged, above the others. */
  isHeld: boolean;
  onPlay: () => void;
}

/**
 * A favourite with its number. A press on the left side plays it; the handle at the right moves it.
 */
export function MyMusicRow({ favorite, index, isHeld, onPlay }: MyMusicRowProps) {
  const { audio, audio_source: source } = favorite;
  const t = useTexts(texts);
  const { isCurrent } = usePlaying(audio.audio_id);
  const isCached = useIsCached(audio);
  const title = localized(audio, 'filename_without_suffix', useLanguage());
  const number = index + 1;
  const ink = isCurrent ? 'leaf' : 'ink';
  const sign = isHeld ? colors.onNightSoft : colors.inkFaint;
  return (
    <View style={[styles.row, index % 2 === 1 && styles.shaded, isHeld && styles.held]}>
      <FixedPressable
        aria-label={`${t.play} ${title}`}
        onPress={onPlay}
        style={({ pressed }) => [styles.track, pressed && styles.pressed]}
      >
        <Text
          look={number < 100 ? 'body' : 'note'}
          ink={isHeld ? 'onNightSoft' : 'faint'}
          style={styles.number}
        >
          {number}
        </Text>
        <Artwork source={source.cover_image_url} style={styles.cover} />
        <Text look="body" ink={isHeld ? 'white' : ink} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {audio.is_vip_audio && <VipGlassChip />}
      </FixedPressable>
      <SortHandle label={`${t.move} ${title}`} onPress={onPlay} style={styles.handle}>
        {isCached && <Icon name="cached" size={sized(16)} color={colors.leaf} />}
        <Icon name="sort" size={sized(22)} color={sign} />
      </SortHandle>
    </View>
  );
}

const coverSize = sized(34);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: ROW_HEIGHT,
    marginHorizontal: space[8],
    borderRadius: corners.small,
  },
  shaded: { backgroundColor: colors.mist },
  held: {
    backgroundColor: colors.night,
    boxShadow: levels.floating.boxShadow,
  },
  track: {
    flex: 1,
    paddingLeft: space[8],
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
  },
  pressed: { opacity: 0.6 },
  number: {
    width: given(info.layout === 'phone' ? sized(28) : 44),
    flexShrink: 0,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  cover: { width: coverSize, height: coverSize, borderRadius: corners.small },
  title: { flexShrink: 1 },
  handle: {
    width: HANDLE_WIDTH - space[8],
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: sized(6),
    paddingRight: space[12],
  },
});

import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { useIsWaiting, usePlaybackState } from '@/core/device/player/hooks';
import { Artwork } from '@/core/kit/Artwork';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { useShowsNight } from '@/core/navigation/useShowsNight';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { barTexts } from './texts';

interface NowPlayingProps {
  /** Size of the cover, in points. */
  size: number;
  openPlayer: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The current track's cover and names; a tap opens the full player once something is loaded. */
export function NowPlaying({ size, openPlayer, style }: NowPlayingProps) {
  const t = useTexts(barTexts);
  const title = useAppState((state) => state.music_title);
  const album = useAppState((state) => state.album);
  const artwork = useAppState((state) => state.artwork);
  const isLoaded = useAppState((state) => state.playlist_index >= 0);
  const hasFailed = usePlaybackState() === 'error';
  const isWaiting = useIsWaiting();
  const isNight = useShowsNight();
  const note = hasFailed ? t.failed : isWaiting ? t.loading : album;
  return (
    <Pressable
      role="button"
      aria-label={isLoaded ? `${t.open} ${title} ${note}` : t.empty}
      disabled={!isLoaded}
      onPress={openPlayer}
      style={({ pressed }) => [styles.area, style, pressed && styles.pressed]}
    >
      <View style={[styles.cover, { width: size, height: size }]}>
        <Artwork source={artwork} style={styles.picture} />
      </View>
      <View style={styles.words}>
        <Text
          look={isPhone ? 'note' : 'body'}
          ink={isNight ? 'onNight' : 'ink'}
          numberOfLines={1}
          style={styles.title}
        >
          {title}
        </Text>
        <Text
          look={isPhone ? 'caption' : 'note'}
          ink={isNight ? 'onNightSoft' : hasFailed ? 'seal' : 'faint'}
          numberOfLines={1}
        >
          {note}
        </Text>
      </View>
    </Pressable>
  );
}

const isPhone = info.layout === 'phone';

const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.65 },
  cover: { borderRadius: corners.small, backgroundColor: colors.mist, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  words: { flex: 1, marginLeft: space[isPhone ? 8 : 12] },
  title: { fontWeight: '500' },
});

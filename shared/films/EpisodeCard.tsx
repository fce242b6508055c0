import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { given } from '@/core/kit/given';
import { marked } from '@/core/kit/marked';
import { Popup } from '@/core/kit/Popup';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space, TOUCH } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import type { ZivraMovieScheduleRecord } from './records';
import { isSameEpisode, type SeriesItem } from './rules';
import { gridTexts } from './texts';

interface EpisodeCardProps {
  /** The series whose episodes are shown; undefined closes the card. */
  series: SeriesItem | undefined;
  episode: ZivraMovieScheduleRecord | undefined;
  onPlay: (episode: ZivraMovieScheduleRecord) => void;
  onClose: () => void;
}

/** Turns up over the hall, to choose one of a film's episodes. */
export function EpisodeCard({ series, episode, onPlay, onClose }: EpisodeCardProps) {
  // Keeps showing the last series while the card turns away.
  const [shown, setShown] = useState(series);
  if (series && series !== shown) setShown(series);
  const { width, height } = useWindowDimensions();
  return (
    <Popup
      visible={shown !== undefined}
      onClose={onClose}
      label={shown?.title}
      color={colors.veil}
      style={styles.place}
    >
      <Turning isHere={series !== undefined} onGone={() => setShown(undefined)}>
        {shown && (
          <View
            style={[
              styles.card,
              {
                width: Math.min(width - 2 * space.edge, sized(340)),
                maxHeight: Math.min(0.58 * Math.max(width, height), height - 2 * space[40]),
              },
            ]}
          >
            <View style={styles.top}>
              <ReloadableImage source={shown.cover} style={styles.cover} />
              <View style={styles.names}>
                <Text look="heading" role="heading" numberOfLines={2}>
                  {shown.title}
                </Text>
                <Text look="note" ink="faint">
                  {gridTexts.choose(shown.episodes.length)}
                </Text>
              </View>
            </View>
            <ScrollView style={styles.episodes}>
              {shown.episodes.map(({ key, title, content }, position) => {
                const isPlaying = isSameEpisode(content, episode);
                return (
                  <FixedPressable
                    key={key}
                    {...marked(isPlaying)}
                    onPress={() => onPlay(content)}
                    style={({ pressed }) => [
                      styles.row,
                      isPlaying && styles.playing,
                      pressed && styles.pressed,
                    ]}
                  >
                    <Text look="note" ink={isPlaying ? 'leaf' : 'faint'} style={styles.number}>
                      {gridTexts.number(position)}
                    </Text>
                    <Text look="body" numberOfLines={1} style={styles.title}>
                      {title || gridTexts.untitled(position)}
                    </Text>
                    {isPlaying && (
                      <Text look="caption" ink="leaf">
                        {gridTexts.playing}
                      </Text>
                    )}
                  </FixedPressable>
                );
              })}
            </ScrollView>
          </View>
        )}
      </Turning>
    </Popup>
  );
}

interface TurningProps {
  isHere: boolean;
  onGone: () => void;
  children: ReactNode;
}

/** Turns the card about its upright axis when it comes and goes. */
function Turning({ isHere, onGone, children }: TurningProps) {
  const place = useSharedValue(0);
  const leave = useEffectEvent(() => !isHere && onGone());
  useEffect(() => {
    const way = isHere
      ? { duration: 280, easing: Easing.out(Easing.cubic) }
      : { duration: 220, easing: Easing.in(Easing.cubic) };
    place.set(withTiming(isHere ? 1 : 0, way));
    if (isHere) return;
    const timer = setTimeout(() => leave(), way.duration);
    return () => clearTimeout(timer);
  }, [place, isHere]);
  const turned = useAnimatedStyle(() => ({
    opacity: place.get(),
    transform: [
      { perspective: 1000 },
      { translateY: 16 * (1 - place.get()) },
      { rotateY: `${90 * (1 - place.get())}deg` },
    ],
  }));
  return (
    // Of its own on iPhones, where the half that turns away would go behind the darkened page.
    <View collapsable={false}>
      <Animated.View style={turned}>{children}</Animated.View>
    </View>
  );
}

const sizes = given({ cover: 72 });

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  card: { ...levels.floating, borderRadius: corners.sheet, overflow: 'hidden' },
  top: { flexDirection: 'row', gap: space[12], padding: space[16] },
  cover: { width: sized(sizes.cover), height: sized(sizes.cover), borderRadius: corners.small },
  names: { flex: 1, justifyContent: 'center', gap: space[4] },
  episodes: { flexGrow: 0, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: sized(TOUCH),
    paddingHorizontal: space[16],
  },
  number: { minWidth: sized(36) },
  title: { flex: 1 },
  playing: { backgroundColor: colors.leafMist },
  pressed: { opacity: 0.6 },
});

/*
 * Draws a wrapping row of chips: one for each work that worksOf finds in the current language and,
 * off phones, perhaps one more for an app update. The works bring their own key, title and open
 * function, so nothing here depends on where they lead. All chips share one maximum width, which
 * cuts long titles to a single line.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Icon, type IconName } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { partOfWidth } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { getLayout } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import { askToUpgrade } from '@/shared/versions/askToUpgrade';
import type { MusicVideoRecord } from '../records';
import { portraitTexts } from '../texts';
import { worksOf } from './works';

/**
 * Links to what belongs to the video. Tablets also offer a newer app, where the video needs one.
 */
export function Chips({ video }: { video: MusicVideoRecord }) {
  const t = useTexts(portraitTexts);
  const language = useLanguage();
  const { width, height } = useWindowDimensions();
  const isPhone = getLayout() === 'phone';
  // Off phones the limit is 0.4 of the shorter side less 100: a window of 1024 by 768 gives 0.4 *
  // 668 = 267.2.
  const maxWidth = isPhone ? partOfWidth(0.4) : 0.4 * (Math.min(width, height) - 100);
  const version = video.latest_version_info;
  // Each part has to hold: no phone, a video that asks for the tip, and version info that reports
  // a new version. A record without that info fails at the optional chain, so askToUpgrade is
  // reached only with a version at hand.
  const offersUpdate = !isPhone && video.tip_update_app && version?.has_new_version;
  return (
    <View style={styles.chips}>
      {worksOf(video, language).map(({ key, title, open }) => (
        <Chip key={key} icon="link" label={title} onPress={open} maxWidth={maxWidth} />
      ))}
      {offersUpdate && (
        <Chip
          icon="sparkles"
          label={t.update}
          maxWidth={maxWidth}
          onPress={() => void askToUpgrade(version)}
        />
      )}
    </View>
  );
}

interface ChipProps {
  icon: IconName;
  label: string;
  maxWidth: number;
  onPress: () => void;
}

/**
 * The chip is sized(30) high, and hitSlop adds sized(6) on each side, so a height of about 42 such
 * units answers to touch.
 */
const Chip = ({ icon, label, maxWidth, onPress }: ChipProps) => (
  <Pressable
    role="link"
    onPress={onPress}
    hitSlop={sized(6)}
    style={({ pressed }) => [styles.chip, { maxWidth }, pressed && styles.pressed]}
  >
    <Icon name={icon} size={sized(13)} color={colors.paper} />
    <Text look="note" ink="white" numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </Pressable>
);

/**
 * The label may shrink, so in a chip at its maximum width the text is cut and the icon keeps its
 * place.
 */
const styles = StyleSheet.create({
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: space[8] },
  chip: given({
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[4],
    height: sized(30),
    paddingHorizontal: space[12],
    borderRadius: corners.pill,
    backgroundColor: 'rgba(20,24,22,0.55)',
  }),
  label: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
});

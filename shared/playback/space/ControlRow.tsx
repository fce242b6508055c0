import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { PressableWithAnimated } from '@/core/kit/touchables';
import { useTexts } from '@/core/state/language';
import { skipBy } from '../controls';
import type { PlayerTimeline } from '../progress/timeline';
import { RepeatButton } from '../RepeatButton';
import { PlayButton } from './PlayButton';
import { spaceTexts } from './texts';

interface ControlRowProps {
  timeline: PlayerTimeline;
  isFavorite: boolean;
  onFavorite: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The player's buttons: favourite, previous, play, next and repeat. */
export function ControlRow({ timeline, isFavorite, onFavorite, style }: ControlRowProps) {
  const t = useTexts(spaceTexts);
  const skip = (step: 1 | -1) => () => {
    timeline.forgetSeek();
    void skipBy(step);
  };
  return (
    <View style={[styles.row, style]}>
      <PressableWithAnimated
        aria-label={isFavorite ? t.unfavorite : t.favorite}
        aria-pressed={isFavorite}
        onPress={onFavorite}
        style={styles.button}
      >
        <View style={styles.face}>
          <Icon
            name="heart"
            size={sized(24)}
            color={isFavorite ? colors.seal : colors.inkSoft}
            filled={isFavorite}
          />
        </View>
      </PressableWithAnimated>
      <SkipButton icon="previous" label={t.previous} onPress={skip(-1)} />
      <PlayButton />
      <SkipButton icon="next" label={t.next} onPress={skip(1)} />
      <RepeatButton size={sized(24)} style={[styles.button, styles.face]} />
    </View>
  );
}

interface SkipButtonProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

const SkipButton = ({ icon, label, onPress }: SkipButtonProps) => (
  <PressableWithAnimated aria-label={label} onPress={onPress} style={styles.button}>
    <View style={styles.face}>
      <Icon name={icon} size={sized(28)} color={colors.ink} filled />
    </View>
  </PressableWithAnimated>
);

const SIZE = sized(48);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { width: SIZE, height: SIZE },
  face: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { Motion } from '@/core/kit/Motion';
import { GardenIcon, type GardenIconName } from './look';

const RISE_MS = 900;

interface RewardProps {
  /** Number of rewards so far; the sign rises each time that it grows. */
  times: number;
  icon: GardenIconName;
  color: string;
}

/** A small sign that rises and fades, anew for each time. */
export const Reward = ({ times, icon, color }: RewardProps) =>
  times > 0 && (
    <View aria-hidden style={styles.place}>
      <Motion key={times} from={{ opacity: 1, y: 0 }} to={{ opacity: 0, y: -56 }} ms={RISE_MS}>
        <GardenIcon name={icon} size={30} color={color} />
      </Motion>
    </View>
  );

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});

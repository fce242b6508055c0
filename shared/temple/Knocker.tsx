import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import stick from '@/assets/pictures/scenes/temple/stick.svg';
import { useReducedMotion } from '@/core/device/reducedMotion';
import { useMeasure } from '@/shared/scenes/measure';
import { units } from '@/shared/scenes/pieces';
import { ScenePicture } from '@/shared/scenes/ScenePicture';

const place = { at: units(699, 830), size: units(88, 128) };

/** How far the stick turns to meet the fish, in degrees, and how long it takes there and back. */
const SWING = { degrees: -42, there: 70, back: 240 };

/** The stick beside the wooden fish, which swings at each knock. */
export function Knocker({ knocks }: { knocks: number }) {
  const measure = useMeasure();
  const turn = useSharedValue(0);
  const standsStill = useReducedMotion();
  const swung = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  useEffect(() => {
    if (knocks === 0 || standsStill) return;
    turn.set(
      withSequence(
        withTiming(SWING.degrees, { duration: SWING.there }),
        withTiming(0, { duration: SWING.back }),
      ),
    );
  }, [knocks, standsStill, turn]);
  return (
    <Animated.View aria-hidden style={[measure.place(place), styles.stick, swung]}>
      <ScenePicture source={stick} style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stick: { transformOrigin: '9% 94%', pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
});

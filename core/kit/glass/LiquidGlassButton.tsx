import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { info } from '@/core/device/info';

import { verticalGradient } from '../gradient';
import { Motion } from '../Motion';
import { Pressable } from '../Pressable';
import { scale } from '../scale';
import { PlainText } from '../Text';

type LiquidGlassButtonProps = { text?: string; onPress?: () => void };

const springBack = { tension: 120, friction: 4, velocity: 0.3 };

/** A glass pill that grows under the finger and springs back. */
export function LiquidGlassButton({ text = '下一首', onPress }: LiquidGlassButtonProps) {
  const [isDown, setIsDown] = useState(false);
  return (
    <Motion
      to={{ scale: isDown ? 1.1 : 1 }}
      spring={!isDown && springBack}
      ms={0}
      style={styles.place}
    >
      <Pressable
        role="button"
        aria-label={text}
        onPress={onPress}
        onPressIn={() => setIsDown(true)}
        onPressOut={() => setIsDown(false)}
        style={[styles.button, isDown && styles.down]}
      >
        <View style={styles.pill}>
          <View style={styles.shine} />
        </View>
        <PlainText style={styles.label}>{text}</PlainText>
      </Pressable>
    </Motion>
  );
}

const isLarge = info.os === 'ios';
const WIDTH = isLarge ? 105 : 100;
const HEIGHT = isLarge ? 46.4625 : 44.25;

const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginTop: scale(isLarge ? 19.5 : 18.5) },
  button: { width: WIDTH, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  down: { opacity: 0.65 },
  pill: {
    ...StyleSheet.absoluteFill,
    margin: 2,
    borderRadius: HEIGHT / 2,
    borderWidth: 1,
    borderColor: 'rgba(110,124,112,0.7)',
    boxShadow:
      'inset 0 1px 2px rgba(255,255,255,0.95), inset 0 -5px 10px rgba(96,116,100,0.3), 0 3px 8px rgba(60,80,64,0.3)',
    opacity: 0.4,
    overflow: 'hidden',
    ...verticalGradient(['#ffffff', '#e3ebe4', '#c9d6cc', '#eef4ef'], [0, 0.45, 0.72, 1]),
  },
  shine: {
    position: 'absolute',
    top: 3,
    left: 14,
    right: 14,
    height: HEIGHT * 0.34,
    borderRadius: HEIGHT / 4,
    ...verticalGradient(['rgba(255,255,255,0.95)', 'rgba(255,255,255,0)'], [0, 1]),
  },
  label: {
    color: '#3b3b3b',
    fontSize: scale(isLarge ? 14 : 13.6),
    fontWeight: '500',
    letterSpacing: 0.4,
  },
});

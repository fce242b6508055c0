import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { screenReader } from '@/core/device/screenReader';
import { given } from '@/core/kit/given';
import { Motion } from '@/core/kit/Motion';
import { Path, Svg } from '@/core/kit/svg';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { usePageFocus } from '@/core/navigation';
import { IsAway, useMeasure } from './measure';
import type { Bubble, Pair } from './pieces';
import type { Spoken } from './useSpeech';

interface SpeechBubbleProps {
  spoken: Spoken;
  bubble: Bubble;
  /** Place of the figure that speaks. */
  at: Pair;
}

/** What a figure says. It grows from its tail, and is as high as its words. */
export function SpeechBubble({ spoken, bubble, at }: SpeechBubbleProps) {
  const { text, isShown, isRead, count } = spoken;
  const { width, sized } = useMeasure();
  const isFront = usePageFocus();
  const isAway = use(IsAway);
  const read = useEffectEvent(() => {
    if (isRead && isFront && !isAway) screenReader.read(text);
  });
  useEffect(() => {
    if (count > 0) read();
  }, [count]);

  const { tail, tip } = bubble;
  const isBelow = tail === 'topRight';
  const isLeft = tail !== 'bottomLeft';
  const x = (at[0] + tip[0]) * width;
  const y = (at[1] + tip[1]) * width;
  const inset = sized(TAIL.inset);
  // Long words below the ceiling widen the bubble, as far as the side of the scene.
  const linesAbove = isBelow ? Infinity : Math.floor((y / sized(1) - TAIL.height - 20) / 16);
  const needed = sized(lengthOf(text) / Math.max(1, linesAbove) + 20);
  const beside = (isLeft ? x : width - x) + inset - sized(8);
  const room = Math.min(beside, Math.max(bubble.width * width, needed));
  const box: ViewStyle = {
    left: isLeft ? x + inset - room : x - inset,
    width: room,
    top: y,
  };
  const across = isLeft ? 'right' : 'left';
  const down = isBelow ? 'top' : 'bottom';
  return (
    <View aria-live={isRead ? 'polite' : 'off'} style={[styles.place, box]}>
      {count > 0 && (
        <Motion
          from={folded}
          to={isShown ? open : folded}
          ms={isShown ? 200 : 120}
          aria-hidden={!isShown}
          style={{
            // Words in the flow would be cut off at the height of the place, which has none.
            position: 'absolute',
            [across]: 0,
            [down]: 0,
            paddingTop: isBelow ? sized(TAIL.height) : 0,
            paddingBottom: isBelow ? 0 : sized(TAIL.height),
            transformOrigin: `${across} ${down}`,
          }}
        >
          <View style={[styles.paper, { borderRadius: sized(16), padding: sized(10) }]}>
            <Text style={[styles.words, given({ fontSize: sized(12.4), lineHeight: sized(16) })]}>
              {text}
            </Text>
          </View>
          <View
            style={[
              styles.tail,
              { [across]: inset, [down]: 0 },
              { transform: [{ scaleX: isLeft ? -1 : 1 }, { scaleY: isBelow ? -1 : 1 }] },
            ]}
          >
            <Svg width={sized(TAIL.width)} height={sized(TAIL.height + 1)} viewBox="0 0 18 10">
              <Path d="M4 0V1Q4 7 0 10Q16 8 18 1V0z" fill={colors.page} />
            </Svg>
          </View>
        </Motion>
      )}
    </View>
  );
}

/** About how long words are in one line, in points on a phone of the usual width. */
const lengthOf = (text: string) =>
  [...text].reduce((length, sign) => length + (sign > '\u2e80' ? 13 : 7.4), 0);

/** The tail leaves the bubble beside its rounded corner. */
const TAIL = { inset: 12, width: 18, height: 9 };
const folded = { opacity: 0, scale: 0.4 };
const open = {};

const styles = StyleSheet.create({
  place: { position: 'absolute', height: 0, zIndex: 3, pointerEvents: 'none' },
  paper: { backgroundColor: colors.page, boxShadow: given('0 1px 4px rgba(60,45,20,0.25)') },
  tail: { position: 'absolute' },
  words: { color: colors.ink, textAlign: 'center' },
});

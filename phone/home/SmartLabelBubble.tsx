import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import bottomLeft from '@/assets/pictures/home/bubble-bottom-left.svg';
import bottomRight from '@/assets/pictures/home/bubble-bottom-right.svg';
import topLeft from '@/assets/pictures/home/bubble-top-left.svg';
import topRight from '@/assets/pictures/home/bubble-top-right.svg';
import { info } from '@/core/device/info';
import { Draggable, type DraggableHandle, type Offset } from '@/core/kit/Draggable';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { scale, screenScale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { localized, useLanguage } from '@/core/state/language';
import { bubblePlace, bubbleSize, glideIntoFigure, isInFigure } from '@/shared/home/bubbles';
import { onOneLine, onTwoLines } from '@/shared/smartLabels/phrase';
import type { SmartLabelRecord } from '@/shared/smartLabels/records';

interface SmartLabelBubbleProps {
  /** Number of its place around the figure, from 0 to 3. */
  index: number;
  label: SmartLabelRecord;
  /** True while the figure holds it and its music plays; the bubble is hidden then. */
  isHeld: boolean;
  /** True while the music of any label plays. When it ends, all bubbles return to their places. */
  isLabelPlaying: boolean;
  /** Number of the batch; a new one puts all bubbles into their places. */
  batch: number;
  onTouch: () => void;
  onMoveIn: () => void;
}

const WAY_BACK_MS = 500;

/** A label that the listener drags into the figure, or taps so that it goes there by itself. */
export function SmartLabelBubble({
  index,
  label,
  isHeld,
  isLabelPlaying,
  batch,
  onTouch,
  onMoveIn,
}: SmartLabelBubbleProps) {
  const bubble = useRef<DraggableHandle>(null);
  /** False after the bubble has started its music, until it has left the figure again. */
  const isArmed = useRef(true);
  const [isDown, setDown] = useState(false);
  const [isDrawn, setDrawn] = useState(false);
  const [isGliding, setGliding] = useState(false);
  const language = useLanguage();
  const phrase = localized(label, 'label_text', language);
  const isLong = language === 'ENG' || label.label_text.length >= 4;
  const place = bubblePlace(info.os, index);

  useEffect(() => {
    if (!isHeld) bubble.current?.goHome(WAY_BACK_MS);
  }, [isHeld]);
  useEffect(() => {
    if (!isLabelPlaying) bubble.current?.goHome(WAY_BACK_MS);
  }, [isLabelPlaying]);
  useEffect(() => bubble.current?.goHome(), [batch]);

  const cornerAt = ({ x, y }: Offset) => ({
    x: place.x + x / screenScale,
    y: place.y + y / screenScale,
  });

  function follow(offset: Offset) {
    const isInside = isInFigure(cornerAt(offset));
    if (isInside && isArmed.current) onMoveIn();
    isArmed.current = !isInside;
  }

  /** Starts the music at once, while the bubble is still on its way. */
  function glide(offset: Offset) {
    const { by, ms } = glideIntoFigure(cornerAt(offset));
    const goal = { x: offset.x + scale(by.x), y: offset.y + scale(by.y) };
    setGliding(true);
    bubble.current?.glide(goal, ms, () => setGliding(false));
    onMoveIn();
  }

  return (
    <Draggable
      ref={bubble}
      label={onOneLine(phrase)}
      disabled={isHeld}
      onGrab={() => {
        setDown(true);
        setGliding(false);
        onTouch();
      }}
      onDrag={follow}
      onRelease={() => setDown(false)}
      onTap={glide}
      style={[styles.bubble, { left: scale(place.x), top: scale(place.y) }]}
    >
      <Motion
        from={{ opacity: 0, scale: 0.7 }}
        to={isHeld && !isGliding ? { opacity: 0, scale: 0.4 } : { scale: isDown ? 1.06 : 1 }}
        ms={isDrawn ? (isDown ? 80 : 120) : 280}
        style={styles.body}
      >
        <Image source={pictures[index]} onLoad={() => setDrawn(true)} style={styles.picture} />
        {isDrawn && (
          <View style={[styles.words, { transform: nudges[index] }]}>
            <Text style={[styles.phrase, isLong && styles.longPhrase]}>{onTwoLines(phrase)}</Text>
          </View>
        )}
      </Motion>
    </Draggable>
  );
}

const pictures = [topLeft, topRight, bottomLeft, bottomRight];

/** Moves each picture a little, as the bubbles aren't drawn exactly in the middle. */
const nudges = [
  [{ scale: 1.02 }],
  [],
  [{ translateX: scale(2) }, { translateY: scale(3) }, { scale: 1.1 }],
  [{ scale: 1.02 }],
];

const isIos = info.os === 'ios';
const size = scale(bubbleSize(info.os));

const styles = StyleSheet.create({
  bubble: { position: 'absolute', width: size, height: size },
  body: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', width: size, height: size, borderRadius: 0.2 * size },
  words: { pointerEvents: 'none' },
  phrase: {
    ...given({ fontSize: scale(isIos ? 17.4 : 16.6), lineHeight: scale(21) }),
    fontWeight: isIos ? '500' : 'normal',
    color: colors.ink,
    textAlign: 'center',
  },
  longPhrase: given({ fontSize: scale(isIos ? 14.3 : 14.2), lineHeight: scale(18) }),
});

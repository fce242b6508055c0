import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import frame from '@/assets/pictures/scenes/temple/elements_frame.svg';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { Text } from '@/core/kit/Text';
import { COUNTER_RADIUS, counterPlace, STEP } from './diagram';
import type { ElementReading, ElementTally } from './tallies';

/** Relations between elements, each with its place on the ring in degrees. */
const generating = { 木生火: 38, 火生土: 110, 土生金: 182, 金生水: 254, 水生木: 326 };
const restraining = { 木克土: 72, 火克金: 144, 土克水: 216, 金克木: 288, 水克火: 360 };

/** How long the counters take to their new places, in ms. */
const MOVE_MS = 300;

interface DiagramProps {
  reading: ElementReading;
  /** Width that the diagram is drawn for; it is less wide than that itself. */
  width: number;
  /** Factor for what is given in points. */
  unit: number;
  scale?: number;
  /** Size of the area in whose middle the diagram stands. */
  style: StyleProp<ViewStyle>;
}

/**
 * The five elements in a ring, a pile for each, and between them how they generate and restrain each
 * other. The element of the birthday stands at the top.
 */
export function ElementDiagram({ reading, width, unit, scale = 1, style }: DiagramProps) {
  const { dayMasterIndex, dayMasterText, elementTallies } = reading;
  const spoken = elementTallies.map(({ text, normal, hidden }) => `${text} ${normal} + ${hidden}`);
  const side = 0.4 * width;
  const turn = -STEP * dayMasterIndex;
  return (
    <View
      role="img"
      accessible
      aria-label={[dayMasterText, ...spoken].filter(Boolean).join('，')}
      style={[styles.area, style]}
    >
      <Motion to={{ scale }} ms={MOVE_MS} style={styles.middle}>
        <Image
          source={frame}
          style={[styles.frame, { width: side, height: side, margin: -side / 2 }]}
        />
        <Words text={dayMasterText} size={14 * unit} isBold />
        <Ring labels={generating} turn={turn} radius={0.185 * width} size={8 * unit} />
        <Ring labels={restraining} turn={turn} radius={0.075 * width} size={7.4 * unit} />
        <Motion
          key={spoken.join()}
          from={dayMasterText ? { opacity: 0, scale: 0.8 } : undefined}
          to={{}}
          ms={MOVE_MS}
          style={styles.middle}
        >
          {elementTallies.map((tally, place) => (
            <ElementPile key={place} tally={tally} place={place} width={width} unit={unit} />
          ))}
        </Motion>
      </Motion>
    </View>
  );
}

interface RingProps {
  labels: Readonly<Record<string, number>>;
  turn: number;
  radius: number;
  size: number;
}

const Ring = ({ labels, turn, radius, size }: RingProps) =>
  Object.entries(labels).map(([text, angle]) => (
    <View
      key={text}
      style={[
        styles.middle,
        { transform: [{ rotate: `${angle + turn}deg` }, { translateY: -radius }] },
      ]}
    >
      <Words text={text} size={size} />
    </View>
  ));

interface PileProps {
  tally: ElementTally;
  place: number;
  width: number;
  unit: number;
}

function ElementPile({ tally, place, width, unit }: PileProps) {
  const radius = COUNTER_RADIUS * unit;
  return tally.elementsPosition.map((position, index) => {
    const { x, y } = counterPlace(position, place, width, unit);
    return (
      <View
        key={index}
        style={[
          styles.counter,
          position.elementType === 1 && styles.hiddenCounter,
          { left: x - radius, top: y - radius, width: 2 * radius, height: 2 * radius },
        ]}
      >
        <Text style={[styles.element, given({ fontSize: 10 * unit, lineHeight: 2 * radius })]}>
          {tally.text}
        </Text>
      </View>
    );
  });
}

const WORDS_WIDTH = 80;

/** A word whose centre is the middle of its parent. */
const Words = ({ text, size, isBold }: { text: string; size: number; isBold?: boolean }) => (
  <Text
    style={[
      styles.words,
      given({ fontSize: size, lineHeight: 2 * size, top: -size }),
      isBold && styles.boldWords,
    ]}
  >
    {text}
  </Text>
);

const paint = given({
  counter: '#782c1f',
  hiddenCounter: '#782c1f77',
  element: 'white',
  words: 'black',
});

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  /** A point: everything on it is placed from there. */
  middle: { position: 'absolute', width: 0, height: 0 },
  frame: { position: 'absolute' },
  words: {
    position: 'absolute',
    left: -WORDS_WIDTH / 2,
    width: WORDS_WIDTH,
    textAlign: 'center',
    color: paint.words,
  },
  boldWords: { fontWeight: 'bold' },
  counter: { position: 'absolute', borderRadius: 999, backgroundColor: paint.counter },
  hiddenCounter: { backgroundColor: paint.hiddenCounter },
  element: { fontWeight: 'bold', textAlign: 'center', color: paint.element },
});

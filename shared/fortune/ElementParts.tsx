/*
 * Provides the diagram, the input lines and the button as separate pieces that a screen can place
 * where it likes. They do not know of each other: the canvas draws the reading it is given, the
 * lines show and change the birth they are given, and the button only reports a press. Whoever
 * uses them has to turn a changed birth into a new reading. The only state kept here is whether
 * the day picker is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import edit from '@/assets/pictures/scenes/temple/edit.svg';
import { writeDay } from '@/core/dates';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { useTexts } from '@/core/state/language';
import { BirthDayPicker } from './BirthDayPicker';
import { getBaziDiagramScale } from './diagram';
import { ElementDiagram } from './ElementDiagram';
import { birthTexts, elementTexts } from './elementTexts';
import type { Birth } from './useBirth';
import type { Elements } from './useElements';

interface CanvasProps {
  elements: Elements;
  /** Width that the diagram is drawn for. */
  width: number;
  /** Size of the canvas as parts of that width. */
  size: readonly [number, number];
}

/** The diagram on its canvas, with a word on the light circles. */
export function ElementCanvas({ elements: { reading }, width, size }: CanvasProps) {
  // The size is in parts of the width: [0.9, 0.8] at a width of 300 makes an area of 270 by 240.
  // The same size goes to the scale and to the area, so that the diagram is fitted to the space it
  // really gets.
  const t = useTexts(birthTexts);
  const unit = sized(1);
  return (
    <View style={styles.frame}>
      <ElementDiagram
        reading={reading}
        width={width}
        unit={unit}
        scale={getBaziDiagramScale(reading.elementTallies, width, unit, 1, size)}
        style={{ width: size[0] * width, height: size[1] * width }}
      />
      <Text style={styles.legend}>{t.legend}</Text>
    </View>
  );
}

/** The lines in which the day and the hours of a birth are chosen. */
export function BirthLines({ birth }: { birth: Birth }) {
  // Keys that stand in both tables take their text from elementTexts, the later one.
  const t = useTexts({ ...birthTexts, ...elementTexts });
  // The picker stays mounted and only gets this flag. A confirmed day goes straight to the birth,
  // while the flag is cleared by onClose alone.
  const [isPicking, setPicking] = useState(false);
  return (
    <View>
      <Line label={t.date} value={writeDay(birth.birthDate)} onPress={() => setPicking(true)} />
      <Line label={t.hour} value={birth.hourText} onPress={birth.onSelectHour} />
      <BirthDayPicker
        birth={birth}
        title={t.pickDate}
        visible={isPicking}
        onClose={() => setPicking(false)}
      />
    </View>
  );
}

/**
 * Label and value are joined for screen readers, which then speak the line as one button. Nothing
 * is put between the two, so a label has to bring its own colon or blank.
 */
const Line = ({ label, value, onPress }: { label: string; value: string; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={label + value}
    onPress={onPress}
    style={({ pressed }) => [styles.line, pressed && styles.pressed]}
  >
    {/* In one text, as phones leave out a blank that ends one. */}
    <Text style={styles.words}>
      {label}
      <Text style={styles.value}>{value}</Text>
    </Text>
    <Image source={edit} style={styles.pencil} />
  </Pressable>
);

/**
 * The touch area reaches 4 points beyond each edge, so a button 40 high answers over 48.
 * Neighbours placed closer than that would share the margin.
 */
export function GenerateButton({ onPress }: { onPress: () => void }) {
  const { generate } = useTexts(birthTexts);
  return (
    <Pressable
      role="button"
      aria-label={generate}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={styles.buttonWords}>{generate}</Text>
    </Pressable>
  );
}

/**
 * `words` colours both the input lines and the text on the green button, so a change has to stay
 * readable on either ground.
 */
const paint = given({
  line: '#aaa',
  // Darker than the line, as it has to be read.
  legend: '#6b6b6b',
  words: 'black',
  button: '#85bf6a',
  buttonLine: '#39552c',
});
const sizes = given({
  legend: { fontSize: sized(10) },
  words: { fontSize: sized(14.5) },
  button: { fontSize: sized(16) },
});

/**
 * The legend is placed absolutely and comes after the diagram, so it takes no room and is painted
 * over the lower right corner of the canvas. Lines and button have minimum heights rather than
 * fixed ones, which lets them grow with larger text.
 */
const styles = StyleSheet.create({
  frame: {
    padding: sized(6),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: sized(6),
    borderColor: paint.line,
  },
  legend: {
    position: 'absolute',
    right: sized(10),
    bottom: sized(4),
    color: paint.legend,
    ...sizes.legend,
  },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: sized(32) },
  words: { color: paint.words, ...sizes.words },
  value: { textDecorationLine: 'underline' },
  pencil: { width: sized(14), height: sized(14), marginLeft: sized(4), opacity: 0.8 },
  pressed: { opacity: 0.6 },
  button: {
    minWidth: sized(130),
    minHeight: sized(40),
    paddingHorizontal: sized(12),
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: paint.buttonLine,
    backgroundColor: paint.button,
  },
  buttonWords: { fontWeight: 'bold', textAlign: 'center', color: paint.words, ...sizes.button },
});

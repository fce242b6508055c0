import { StyleSheet } from 'react-native';
import { GestureScrollView } from './GestureScrollView';
import { Pressable } from './Pressable';
import { sized } from './sized';
import { Text } from './Text';
import { colors, corners, space, TOUCH } from './theme';

interface SegmentsProps<Value> {
  options: readonly { value: Value; label: string }[];
  value: Value;
  onChange: (value: Value) => void;
}

/** Chooses one of a few kinds, such as what a list shows. */
export const Segments = <Value extends string | number>({
  options,
  value,
  onChange,
}: SegmentsProps<Value>) => (
  <GestureScrollView
    horizontal
    role="radiogroup"
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.options}
  >
    {options.map((option) => {
      const isChosen = option.value === value;
      return (
        <Pressable
          key={option.value}
          role="radio"
          aria-checked={isChosen}
          hitSlop={(TOUCH - HEIGHT) / 2}
          onPress={() => onChange(option.value)}
          style={[styles.option, isChosen && styles.chosen]}
        >
          <Text look="note" ink={isChosen ? 'leaf' : 'soft'} style={isChosen && styles.chosenText}>
            {option.label}
          </Text>
        </Pressable>
      );
    })}
  </GestureScrollView>
);

const HEIGHT = 34;

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  options: { gap: space[8] },
  option: {
    height: sized(HEIGHT),
    justifyContent: 'center',
    paddingHorizontal: space[16],
    borderRadius: corners.pill,
  },
  chosen: { backgroundColor: colors.leafMist },
  chosenText: { fontWeight: '600' },
});

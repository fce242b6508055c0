import { Dimensions, StyleSheet, View } from 'react-native';
import board from '@/assets/pictures/radio/board.svg';
import knob from '@/assets/pictures/radio/knob.svg';
import light from '@/assets/pictures/radio/light.svg';
import pointer from '@/assets/pictures/radio/pointer.svg';
import { info } from '@/core/device/info';
import { formatShortPrice } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { partOfWidth } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { dialAngle } from './rules';

const isPhone = info.layout === 'phone';
const { width, height } = Dimensions.get('window');

/** A part of a phone's width, or of a tablet's shorter side without its margins. */
export const partOfBase = isPhone
  ? partOfWidth
  : (part: number) => part * (Math.min(width, height) - 100);

/** Sizes of the dial on a page, and in a row of the list. */
const sizes = given({
  page: isPhone
    ? { board: 0.25, knob: 0.15, pointer: 0.14 }
    : { board: 0.23, knob: 0.145, pointer: 0.14 },
  row: isPhone
    ? { board: 0.21, knob: 0.15, pointer: 0.14 }
    : { board: 0.2, knob: 0.145, pointer: 0.135 },
});

interface FmDialProps {
  /** Frequency in hundredths of a megahertz. */
  fmValue: number;
  place: keyof typeof sizes;
}

/** A radio's dial, tuned to the drama's frequency. */
export function FmDial({ fmValue, place }: FmDialProps) {
  const size = sizes[place];
  const square = (part: number) => ({ width: partOfBase(part), height: partOfBase(part) });
  return (
    <View style={styles.dial}>
      <View style={[styles.board, square(size.board)]}>
        <Image source={board} style={[styles.layer, square(size.board)]} />
        <Image source={knob} style={[styles.layer, square(size.knob)]} />
        <Image source={light} style={[styles.layer, square(size.knob)]} />
        <View
          style={[
            styles.layer,
            square(size.pointer),
            { transform: [{ rotate: `${dialAngle(fmValue)}deg` }] },
          ]}
        >
          <Image source={pointer} style={square(size.pointer)} />
        </View>
      </View>
      <Text look="note" ink="soft" style={styles.frequency}>
        FM {formatShortPrice(fmValue)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  dial: { alignItems: 'center', gap: space[8] },
  board: { alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute' },
  frequency: { fontVariant: ['tabular-nums'] },
});

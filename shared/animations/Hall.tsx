import { StyleSheet, View } from 'react-native';
import chair from '@/assets/pictures/cinema/chair.svg';
import light from '@/assets/pictures/cinema/light.svg';
import body from '@/assets/pictures/cinema/projector.svg';
import wheel from '@/assets/pictures/cinema/wheel.svg';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { openUsualSignIn } from '@/core/kit/LoginPrompt';
import { Motion } from '@/core/kit/Motion';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { getLayout, useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import type { ViewerRecord } from './records';
import { texts } from './texts';
import { Turning } from './Turning';

const ROWS = 4;
const COLUMNS = 6;

/** The place of a seat's number in the hall. */
const placeOf = (seat: number) => ({
  row: Math.floor(seat / COLUMNS),
  column: seat % COLUMNS,
});

interface ChairsProps {
  /** Width of the hall; all its parts are sized by it. */
  width: number;
  viewers: readonly ViewerRecord[];
  onMoveTo: (seat: number) => void;
}

/** The hall's seats, with the people who sit there. */
export function Chairs({ width, viewers, onMoveTo }: ChairsProps) {
  const t = useTexts(texts);
  const seats = Array.from({ length: ROWS * COLUMNS }, (_, seat) => seat);
  const across = (part: number) => part * width;
  return (
    <View style={{ width: across(parts.column * COLUMNS), alignSelf: 'center' }}>
      <View style={styles.seats}>
        {seats.map((seat) => {
          const { row, column } = placeOf(seat);
          const label = t.seat.replace('{row}', `${row + 1}`).replace('{seat}', `${column + 1}`);
          return (
            <FixedPressable
              key={seat}
              aria-label={label}
              onPress={() => onMoveTo(seat)}
              style={({ pressed }) => [
                { width: across(parts.column), height: across(parts.row) },
                styles.seat,
                pressed && styles.pressed,
              ]}
            >
              <Image
                source={chair}
                style={{ width: across(parts.chair), height: across(parts.chairHeight) }}
              />
            </FixedPressable>
          );
        })}
      </View>
      {viewers.map(({ index, photo }) => {
        const { row, column } = placeOf(index);
        return (
          <View
            key={index}
            testID={`viewer-${index}`}
            style={[
              styles.viewer,
              {
                width: across(parts.viewer),
                left: across(parts.viewerLeft + parts.viewerColumn * column),
                top: across(parts.viewerTop + parts.viewerRow * row),
              },
            ]}
          >
            <ReloadableImage source={photo} style={styles.photo} />
          </View>
        );
      })}
    </View>
  );
}

/** Tells a guest how to get a seat. */
export function SeatHint() {
  const t = useTexts(texts);
  const isGuest = useAppState((state) => state.my_profile.id === -1);
  if (!isGuest) return null;
  return (
    <View style={styles.hint}>
      <Button isSmall label={t.signIn} onPress={openUsualSignIn} />
      <Text look="note" ink="onNightSoft">
        {t.seatHint}
      </Text>
    </View>
  );
}

interface ProjectorProps {
  width: number;
  isLit: boolean;
  isRunning: boolean;
  onPress: () => void;
}

/** The projector behind the last row, which starts and stops the film. */
export function Projector({ width, isLit, isRunning, onPress }: ProjectorProps) {
  const t = useTexts(texts);
  const size = (part: number) => part * width;
  const wheelOf = (part: number) => ({ width: size(part), height: size(part) });
  return (
    <View style={[styles.projector, { height: size(0.25) }]}>
      <Motion
        to={{ opacity: isLit ? 1 : 0 }}
        style={[styles.light, { width: size(0.9), height: size(0.45), bottom: size(0.222) }]}
      >
        <Image source={light} style={styles.fill} />
      </Motion>
      <FixedPressable
        aria-label={t.projector}
        onPress={onPress}
        style={({ pressed }) => [
          { width: size(0.45), height: size(0.25) },
          pressed && styles.pressed,
        ]}
      >
        <Image source={body} style={styles.fill} />
        <Turning ms={20_000} isTurning={isRunning} style={[styles.wheel, wheels.big(size)]}>
          <Image source={wheel} style={wheelOf(0.12)} />
        </Turning>
        <Turning ms={18_000} isTurning={isRunning} style={[styles.wheel, wheels.small(size)]}>
          <Image source={wheel} style={wheelOf(0.085)} />
        </Turning>
      </FixedPressable>
    </View>
  );
}

const wheels = {
  big: (size: (part: number) => number) => ({ left: size(0.1), top: size(0.07) }),
  small: (size: (part: number) => number) => ({ left: size(0.24), top: size(0.09) }),
};

/** Sizes as parts of the hall's width. */
const sizes = given({
  phone: {
    column: 0.144,
    row: 0.092,
    chair: 0.084,
    chairHeight: 0.046,
    viewer: 0.072,
    viewerLeft: 0.037,
    viewerTop: -0.024,
    viewerColumn: 0.1438,
    viewerRow: 0.092,
  },
  tablet: {
    column: 0.14,
    row: 0.078,
    chair: 0.08,
    chairHeight: 0.044,
    viewer: 0.076,
    viewerLeft: 0.0325,
    viewerTop: -0.032,
    viewerColumn: 0.14,
    viewerRow: 0.077,
  },
});
const parts = sizes[getLayout()];

const styles = StyleSheet.create({
  seats: { flexDirection: 'row', flexWrap: 'wrap' },
  seat: { alignItems: 'center' },
  viewer: {
    position: 'absolute',
    aspectRatio: 1,
    borderRadius: 999,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  photo: { width: '100%', height: '100%' },
  hint: {
    // In front of the projector's light.
    zIndex: 1,
    alignSelf: 'center',
    alignItems: 'center',
    gap: space[8],
    padding: space[12],
    borderRadius: corners.card,
    backgroundColor: colors.night,
  },
  projector: { alignItems: 'center' },
  light: { position: 'absolute', pointerEvents: 'none' },
  fill: { width: '100%', height: '100%' },
  wheel: { position: 'absolute' },
  pressed: { opacity: 0.7 },
});

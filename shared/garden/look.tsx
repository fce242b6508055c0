/*
 * Gives the garden's panels their colours, buttons and icons. `Action` builds on `Touch`, which
 * passes everything on to the kit's `Pressable` and adds the accessibility state. `GardenIcon`
 * draws the flower from the paths below and hands every other name to `LineIcon`, with its drawing
 * from `gardenIcons`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { gardenIcons } from '@/assets/drawings/draw/lineIcons.mjs';
import { given } from '@/core/kit/given';
import { Pressable } from '@/core/kit/Pressable';
import { Path, Svg } from '@/core/kit/svg';
import { Text } from '@/core/kit/Text';

/** Colours of the garden's panels. `muted` and `green` also write words. */
export const C = given({
  paper: '#F4F3EF',
  ink: '#343B32',
  muted: '#666B61',
  green: '#456C40',
  line: '#C7C5BA',
  white: '#FFFFFF',
  pale: '#EDF0E4',
});

export const inkOf = StyleSheet.create({
  ink: { color: C.ink },
  muted: { color: C.muted },
  green: { color: C.green },
});

interface TouchProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** Whether it is the chosen one; left out where nothing is chosen. */
  isChosen?: boolean;
  /**
   * Pales the button as a whole, so that its words stay as clear as its ground. Android then cuts
   * off what reaches over its edges.
   */
  needsOffscreenAlphaCompositing?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * `rest` is spread first, so the label and states set after it win. The opacities come last in the
 * style, so a caller's style can't hide that a button is pressed or disabled. Without `isChosen`,
 * `aria-pressed` stays undefined and the button isn't announced as a toggle.
 */
export const Touch = ({ label, isChosen, disabled, style, ...rest }: TouchProps) => (
  <Pressable
    role="button"
    {...rest}
    aria-label={label}
    aria-disabled={disabled}
    aria-pressed={isChosen}
    disabled={disabled}
    style={({ pressed }) => [style, pressed && styles.pressed, disabled && styles.disabled]}
  />
);

interface ActionProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  secondary?: boolean;
}

/**
 * `text` is both what is seen and what is read aloud. For a secondary button, green replaces the
 * white of `actionText`, which would be lost on the pale ground.
 */
export const Action = ({ text, secondary = false, ...touch }: ActionProps) => (
  <Touch
    label={text}
    {...touch}
    needsOffscreenAlphaCompositing
    style={[styles.action, secondary && styles.secondary]}
  >
    <Text style={[styles.actionText, secondary && inkOf.green]}>{text}</Text>
  </Touch>
);

export type GardenIconName = keyof typeof gardenIcons | 'flower';

interface GardenIconProps {
  name: GardenIconName;
  size?: number;
  color?: string;
}

/**
 * An ellipse around (12, 5), 5.2 wide and 8 high. Its lower end touches (12, 9), the point it is
 * turned about, so five turns of 72 degrees close the ring.
 */
const petal = 'M9.4 5a2.6 4 0 1 0 5.2 0a2.6 4 0 1 0-5.2 0z';
/**
 * A circle of radius 2.5 around that same point. It is drawn last, to cover where the petals meet.
 */
const heart = 'M9.5 9a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0z';
const stem = 'M12 12V22M12 19C9 19 7.4 17.6 7 15.4C9.6 15.2 11.4 16.4 12 19';

/**
 * Hidden from screen readers, by `aria-hidden` and Android's own property, so words beside the
 * icon or a button's label must carry the meaning.
 */
export function GardenIcon({ name, size = 23, color = C.green }: GardenIconProps) {
  const line = { stroke: color, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.icon}>
      <Svg width={size} height={size} viewBox="0 0 24 24">
        {name === 'flower' ? (
          <>
            <Path d={stem} {...line} strokeWidth={1.6} fill="none" />
            {[0, 72, 144, 216, 288].map((turn) => (
              <Path
                key={turn}
                d={petal}
                transform={`rotate(${turn} 12 9)`}
                fill={color}
                opacity={0.7}
              />
            ))}
            <Path d={heart} fill={given('#F7ECD0')} />
          </>
        ) : (
          <LineIcon {...gardenIcons[name]} color={color} line={line} />
        )}
      </Svg>
    </View>
  );
}

interface LineIconProps {
  lines?: string;
  fills?: string;
  thick?: number;
  color: string;
  line: object;
}

/**
 * `fill="none"` is needed because SVG otherwise fills a path with black. Filled shapes are drawn
 * over the lines.
 */
const LineIcon = ({ lines, fills, thick = 1.6, color, line }: LineIconProps) => (
  <>
    {lines && <Path d={lines} {...line} strokeWidth={thick} fill="none" />}
    {fills && <Path d={fills} fill={color} />}
  </>
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.75 },
  disabled: { opacity: 0.42 },
  action: {
    minHeight: 46,
    marginTop: 10,
    paddingHorizontal: 16,
    paddingVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: C.green,
  },
  secondary: { borderWidth: 1, borderColor: C.line, backgroundColor: C.pale },
  actionText: {
    ...given({ fontSize: 14, lineHeight: 20 }),
    fontWeight: '500',
    textAlign: 'center',
    color: C.white,
  },
  icon: { pointerEvents: 'none' },
});

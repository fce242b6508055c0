import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from './Icon';
import { Image } from './Image';
import type { ImageSource } from './images';
import { switched } from './marked';
import { PageLoading } from './PageLoading';
import { Pressable } from './Pressable';
import { sized } from './sized';
import { Text } from './Text';
import { colors, corners, inks, levels, space, TOUCH, type Ink } from './theme';

/** `main` is what the page is there for: one a page. `destroy` can't be undone. */
type ButtonKind = 'main' | 'second' | 'quiet' | 'destroy';

export interface ButtonProps {
  label: string;
  /** Smaller words on a second line. */
  note?: string;
  /** What screen readers add to the label, where several buttons have the same one. */
  hint?: string;
  onPress: () => void;
  kind?: ButtonKind;
  icon?: IconName | { path: string };
  /** A picture in place of an icon, such as a payment service's sign. */
  picture?: ImageSource;
  /** Fills the icon with a colour, such as that of a star that is set. */
  iconFill?: string;
  /** Draws a small button, to stand beside text; the area that takes touches stays as large. */
  isSmall?: boolean;
  /** Whether a button that switches something is on; left out for all others. */
  isPressed?: boolean;
  /** True while what it asked for is under way; presses do nothing meanwhile. */
  isBusy?: boolean;
  /** What a busy button shows in place of dots. */
  progress?: ReactNode;
  isDisabled?: boolean;
  testID?: string;
  /** Places the button on its page. */
  style?: StyleProp<ViewStyle>;
}

export function Button({
  label,
  note,
  hint,
  onPress,
  kind = 'second',
  icon,
  picture,
  iconFill,
  isSmall = false,
  isPressed,
  isBusy = false,
  progress,
  isDisabled = false,
  testID,
  style,
}: ButtonProps) {
  const ink = inkOf[kind];
  const shape = typeof icon === 'string' ? { name: icon } : icon;
  return (
    <Pressable
      role="button"
      testID={testID}
      aria-label={[label, hint, note].filter(Boolean).join(' ')}
      {...switched(isPressed)}
      aria-busy={isBusy}
      disabled={isDisabled}
      onPress={isBusy ? undefined : onPress}
      hitSlop={isSmall ? (TOUCH - SMALL) / 2 : undefined}
      // Android would pale the words once more than the ground below them.
      needsOffscreenAlphaCompositing
      style={({ pressed }) => [
        styles.button,
        isSmall && styles.small,
        styles[kind],
        (pressed || isDisabled) && styles.dimmed,
        style,
      ]}
    >
      {isBusy ? (
        (progress ?? <PageLoading light color={inks[ink]} />)
      ) : (
        <>
          {picture !== undefined && <Image source={picture} style={styles.picture} />}
          {shape && (
            <Icon
              {...shape}
              size={sized(isSmall ? 13 : 17)}
              color={iconFill ?? inks[ink]}
              filled={Boolean(iconFill) || icon === 'play' || icon === 'pause'}
            />
          )}
          <View style={styles.words}>
            <Text look={isSmall ? 'note' : 'body'} ink={ink} numberOfLines={1} style={styles.label}>
              {label}
            </Text>
            {note && (
              <Text look="caption" ink={ink} style={styles.note}>
                {note}
              </Text>
            )}
          </View>
        </>
      )}
    </Pressable>
  );
}

const SMALL = 32;

const inkOf: Record<ButtonKind, Ink> = {
  main: 'white',
  second: 'ink',
  quiet: 'leaf',
  destroy: 'seal',
};

const outlined = { borderWidth: StyleSheet.hairlineWidth, backgroundColor: colors.paper };

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[8],
    minHeight: sized(TOUCH),
    paddingHorizontal: space[16],
    borderRadius: corners.pill,
  },
  small: { minHeight: sized(SMALL), gap: space[4], paddingHorizontal: space[12] },
  main: { paddingHorizontal: space[24], backgroundColor: colors.leafInk },
  second: { ...outlined, borderColor: levels.card.borderColor },
  quiet: { backgroundColor: colors.leafMist },
  destroy: { ...outlined, borderColor: colors.seal },
  dimmed: { opacity: 0.6 },
  picture: { width: sized(20), height: sized(20) },
  words: { flexShrink: 1, alignItems: 'center' },
  label: { fontWeight: '600' },
  note: { textAlign: 'center' },
});

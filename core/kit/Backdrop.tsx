import { use, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LeavingContext } from './leaving';
import { Motion } from './Motion';
import { Pressable } from './Pressable';
import { useModal } from './useModal';

type BackdropProps = {
  children: ReactNode;
  color?: string;
  /** Places the window: in the middle unless the style says otherwise. */
  style?: StyleProp<ViewStyle>;
  label?: string;
  onTouchOutside?: () => void;
  onBack?: () => void;
  /** Called by a browser's Escape, which otherwise does what the back key does. */
  onEscape?: () => void;
};

/** The words with which a screen reader announces a dialog: most titles alone only say "notice". */
export const spoken = (title = '', message = '') => [title, message].filter(Boolean).join(' ');

const nothing = () => {};

/** Covers the whole window behind a dialog, a sheet or a menu and keeps touches and keys there. */
export function Backdrop({
  children,
  color = 'rgba(0,0,0,0.22)',
  style,
  label,
  onTouchOutside,
  onBack = nothing,
  onEscape = onBack,
}: BackdropProps) {
  const view = useModal(onBack, onEscape);
  const isLeaving = use(LeavingContext);
  return (
    <View
      ref={view}
      role="dialog"
      aria-modal={!isLeaving}
      accessibilityViewIsModal={!isLeaving}
      onAccessibilityEscape={onTouchOutside}
      aria-label={isLeaving ? undefined : label}
      style={[StyleSheet.absoluteFill, styles.centred, style]}
    >
      <Motion
        from={{ opacity: 0 }}
        to={{ opacity: 1 }}
        ms={160}
        style={[StyleSheet.absoluteFill, { backgroundColor: color }]}
      >
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={onTouchOutside}
          accessible={false}
          tabIndex={-1}
          aria-hidden
        />
      </Motion>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: {
    alignItems: 'center',
    justifyContent: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});

import type { ReactNode, Ref } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type DimensionValue,
  type ScrollViewInstance,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { info } from '@/core/device/info';
import { useOrientation } from '@/core/device/orientation/useOrientation';
import { capsuleFormStyles as form } from '../capsuleForm';
import { KeyboardRoom } from '../KeyboardRoom';
import { useContentBottomPad } from '../safeArea';

const isPhone = info.layout === 'phone';

/** Scrolls what is typed into clear of the keyboard. Buttons answer while it is open. */
export function KeyboardAwarePage({
  ref,
  children,
  style,
}: {
  ref?: Ref<ScrollViewInstance>;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <KeyboardRoom>
      <ScrollView
        ref={ref}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={form.scroll}
        contentContainerStyle={style}
      >
        {children}
      </ScrollView>
    </KeyboardRoom>
  );
}

interface FormPageProps {
  children: ReactNode;
  /** How much of a tablet's window the column takes, upright and lying. */
  width?: { PORTRAIT: DimensionValue; LANDSCAPE: DimensionValue };
}

const usualWidth = { PORTRAIT: '57.6%', LANDSCAPE: '40%' } as const;

/** A page that holds one form, as a column in its middle. */
export function FormPage({ children, width = usualWidth }: FormPageProps) {
  const orientation = useOrientation();
  const paddingBottom = useContentBottomPad();
  return (
    <View style={form.page}>
      <KeyboardAwarePage style={[form.content, !isPhone && styles.onTablet, { paddingBottom }]}>
        <View style={isPhone ? form.formBody : { width: width[orientation] }}>{children}</View>
      </KeyboardAwarePage>
    </View>
  );
}

const styles = StyleSheet.create({
  onTablet: { paddingTop: 50, paddingHorizontal: 0 },
});

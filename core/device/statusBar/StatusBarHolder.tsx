import type { ReactNode } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';
import { createStore, useStore } from '@/core/store';

/** What the app asks of the system's bar. */
export const asked = createStore({ content: 'dark' as 'dark' | 'light', isHidden: false });

/**
 * iOS asks the native screen in front how its bar should look. Those of the pages leave it to the
 * one around them, which is this.
 */
function AskedScreen({ children }: { children: ReactNode }) {
  const { content, isHidden } = useStore(asked);
  return (
    <ScreenContainer style={styles.fill}>
      <Screen
        activityState={2}
        statusBarStyle={content}
        statusBarHidden={isHidden}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </Screen>
    </ScreenContainer>
  );
}

/** Stands around all pages. */
export const StatusBarHolder = ({ children }: { children: ReactNode }) =>
  Platform.OS === 'ios' ? <AskedScreen>{children}</AskedScreen> : children;

const styles = StyleSheet.create({ fill: { flex: 1 } });

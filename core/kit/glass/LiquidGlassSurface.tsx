import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { info } from '@/core/device/info';

import { given } from '../given';
import { verticalGradient } from '../gradient';
import { colors } from '../theme';
import { LIQUID_GLASS_PILL_HEIGHT } from './tabBarRules';

type LiquidGlassSurfaceProps = {
  children?: ReactNode;
  /** Places the pill and sets its size. */
  style?: StyleProp<ViewStyle>;
  height?: number;
  /** Over a dark page. */
  isNight?: boolean;
};

/** The glass pill that holds the tablet's floating tabs and buttons. */
export function LiquidGlassSurface({
  children,
  style,
  height = LIQUID_GLASS_PILL_HEIGHT,
  isNight = false,
}: LiquidGlassSurfaceProps) {
  const corners = { borderRadius: height / 2 };
  return (
    <View style={[styles.shadow, corners, style]}>
      <View style={[styles.shell, corners, { height }, isNight && styles.night]}>
        {!isNight && (
          <>
            <View style={[StyleSheet.absoluteFill, styles.fill]} />
            <View style={[StyleSheet.absoluteFill, styles.sheen]} />
            <View style={[styles.rim, styles.topRim]} />
            <View style={[styles.rim, styles.bottomRim]} />
          </>
        )}
        {children}
      </View>
    </View>
  );
}

const night = given('rgba(34,44,38,0.82)');

const styles = StyleSheet.create({
  shadow: {
    boxShadow: info.os === 'ios' ? '0 2.5px 11px rgba(0,0,0,0.045)' : '0 2px 8px rgba(0,0,0,0.06)',
  },
  shell: {
    overflow: 'hidden',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.82)',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(255,255,255,0.95)',
  },
  night: { backgroundColor: night, borderColor: colors.nightLine },
  fill: { backgroundColor: 'rgba(255,255,255,0.78)', pointerEvents: 'none' },
  sheen: {
    pointerEvents: 'none',
    ...verticalGradient(
      ['rgba(255,255,255,0.88)', 'rgba(255,255,255,0.72)', 'rgba(255,255,255,0.55)'],
      [0, 0.5, 1],
    ),
  },
  rim: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  topRim: {
    top: 0,
    height: 2 * StyleSheet.hairlineWidth,
    backgroundColor: 'rgba(255,255,255,0.92)',
  },
  bottomRim: {
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: 'rgba(0,0,0,0.018)',
  },
});

import { StyleSheet, type ViewProps } from 'react-native';

import { info } from '@/core/device/info';
import { useTexts, type Texts } from '@/core/state/language';

import { Motion, Pulse } from './Motion';
import { sized } from './sized';
import { PlainText, Text } from './Text';
import { colors } from './theme';

const texts = { loading: ['正在载入…', '正在載入…', 'Loading…'] } satisfies Texts;

const WHITES = ['white', '#fff', '#ffffff', '#FFFFFF'];

type PageLoadingProps = ViewProps & {
  color?: string;
  /** Text to show in place of the built-in one. */
  label?: string;
  /** Shows only an ellipsis, for dark buttons and grounds; white colours have the same effect. */
  light?: boolean;
  animating?: boolean;
  hidesWhenStopped?: boolean;
  /** Has no effect; accepted because the platform's own indicator takes it. */
  size?: string | number;
};

const Words = info.layout === 'phone' ? Text : PlainText;

/** Says that something loads, with a text that slowly brightens and dims. */
export function PageLoading({
  style,
  color,
  label,
  light = false,
  animating = true,
  hidesWhenStopped = false,
  size: _size,
  ...rest
}: PageLoadingProps) {
  const { loading } = useTexts(texts);
  if (!animating && hidesWhenStopped) return null;

  const isShort = light || (color !== undefined && WHITES.includes(color));
  const ink = color || (light ? 'rgba(255,255,255,0.78)' : colors.inkFaint);
  return (
    <Motion
      // Fades in slowly, so that nothing shows when the wait is short.
      from={{ opacity: 0 }}
      to={{}}
      ms={400}
      accessible
      role="progressbar"
      aria-label={label || loading}
      {...rest}
      style={[styles.box, style, styles.untouchable]}
    >
      <Pulse
        from={{ opacity: 0.38 }}
        to={{ opacity: 0.92 }}
        ms={900}
        heldAt={animating ? null : 0.55}
      >
        <Words allowFontScaling={false} style={[styles.text, { color: ink }]}>
          {label || (isShort ? '…' : loading)}
        </Words>
      </Pulse>
    </Motion>
  );
}

/** @public */
export { PageLoading as ActivityIndicator };

const isIos = info.os === 'ios';
const textSize = info.layout === 'phone' ? 13 : 14;

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', paddingVertical: sized(6) },
  untouchable: { pointerEvents: 'none' },
  text: {
    fontSize: sized(isIos ? textSize + 0.5 : textSize),
    letterSpacing: sized(isIos ? 0.5 : 0.4),
    includeFontPadding: false,
  },
});

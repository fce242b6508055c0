import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';

import { info } from '@/core/device/info';

import { usePress } from './usePress';
import { inks, looks, type Ink, type Look } from './theme';

const substituteFont = { fontFamily: 'Roboto' };

const onXiaoMi = info.brand.toLowerCase() === 'xiaomi';

/** @public */
export function isXiaoMi(): boolean {
  return onXiaoMi;
}

/** Bold-looking text for the devices whose own font draws bold badly. @public */
export const xiaoMiBoldText = {
  textShadowColor: '#000',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 0.5,
  fontWeight: 'normal',
} as const;

export interface TextProps extends PlatformTextProps {
  /** Its role on the page. Text within another text takes over that one's role. */
  look?: Look;
  ink?: Ink;
}

function LinkText(props: PlatformTextProps) {
  'use no memo'; // As in `usePress`.
  return <PlatformText {...props} onPress={usePress(props)} />;
}

/**
 * The platform's text as the tablet's own screens draw it. Layouts are measured for fixed sizes,
 * so text follows the system's font size only where a caller asks for it.
 */
export function PlainText({ look, ink = look && 'ink', style, ...props }: TextProps) {
  const Drawn = props.onPress ? LinkText : PlatformText;
  return (
    <Drawn
      {...(props.role === 'heading' && belowTitle)}
      allowFontScaling={false}
      // Keeps a paragraph's last line from being a single character; browsers have a style for
      // that.
      lineBreakStrategyIOS="push-out"
      {...props}
      style={[look && looks[look], ink && { color: inks[ink] }, style]}
    />
  );
}

/** The page's name is the first heading, see `PageTitle`. */
const belowTitle = { 'aria-level': 2 };

/** The app's text: on phones and on every screen that both layouts share. */
export function Text({ style, ...props }: TextProps) {
  return <PlainText {...props} style={onXiaoMi ? [substituteFont, style] : style} />;
}

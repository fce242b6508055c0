import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LiquidGlassBackButton } from './glass/LiquidGlassBackButton';

type ImmersiveScrollChromeProps = {
  topInset: number;
  backgroundColor?: string;
  scrollHeaderOpacity: number;
  backButtonOpacity: number;
  onBack: () => void;
  rightPart?: ReactNode;
};

/** What floats over a tablet page that reaches up to the top of the window. */
export function ImmersiveScrollChrome({
  topInset,
  backgroundColor = '#FFFFFF',
  scrollHeaderOpacity,
  backButtonOpacity,
  onBack,
  rightPart,
}: ImmersiveScrollChromeProps) {
  return (
    <>
      <View
        style={{
          position: 'absolute',
          top: 0,
          left: 0,
          right: 0,
          height: topInset,
          zIndex: 3,
          backgroundColor,
          opacity: scrollHeaderOpacity,
          pointerEvents: 'none',
        }}
      />
      <LiquidGlassBackButton topInset={topInset} onPress={onBack} opacity={backButtonOpacity} />
      {rightPart}
    </>
  );
}

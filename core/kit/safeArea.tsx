import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useInsets } from '@/core/device/insets';

import { info } from '@/core/device/info';
import { statusBar } from '@/core/device/statusBar';

import {
  correctBottomInset,
  correctTopInset,
  miniPlayerReach,
  navigationHeight,
  PLAYER_STRIP_HEIGHT,
} from './metrics';
import { scale, screenScale } from './scale';

export function useTopInset(): number {
  return correctTopInset(useInsets().top, info);
}

export function useBottomInset(): number {
  return correctBottomInset(useInsets().bottom, info.os);
}

type SafeAreaWrapperProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  edges?: readonly string[];
};

const BOTH_EDGES = ['top', 'bottom'];

/** Fills its parent and keeps its content clear of the window's unsafe edges. */
export function SafeAreaWrapper({ children, style, edges = BOTH_EDGES }: SafeAreaWrapperProps) {
  const top = useTopInset();
  const bottom = useBottomInset();
  const padding = {
    flex: 1,
    paddingTop: edges.includes('top') ? top : 0,
    paddingBottom: edges.includes('bottom') ? bottom : 0,
  };
  return <View style={[padding, style]}>{children}</View>;
}

/** The bottom padding that lets the end of a scrolling page clear the mini play bar. */
export function useContentBottomPad(extra = 0): number {
  return useAboveMiniPlayerOffset() + scale(24) + extra;
}

/** Where to float something just above the mini play bar, from the bottom of the page. */
export function useAboveMiniPlayerOffset(): number {
  const inset = useBottomInset();
  return info.layout === 'phone' ? miniPlayerReach(info.os, inset) : PLAYER_STRIP_HEIGHT + inset;
}

export function getNavigationHeight(): number {
  return navigationHeight(info.layout, info.os, screenScale);
}

/** Distance of the header's lower edge from the top, where drop-down menus hang. @public */
export async function getMenuTop(): Promise<number> {
  const above = info.os === 'ios' ? await statusBar.getHeight() : 0;
  return above + getNavigationHeight();
}

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { horizontalGradient } from '@/core/kit/gradient';
import { Image } from '@/core/kit/Image';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { useAppState } from '@/core/state';

interface HeaderProps {
  slot: 'shop_header' | 'space_header';
  topInset?: number;
  children: ReactNode;
}

/** A row for a page's header, with a hairline below it unless the applied skin hides that. */
function Header({ slot, topInset = 0, children }: HeaderProps) {
  const hidesLine = useAppState((state) => state.app_theme_configs.components?.[slot]?.hide_border);
  return (
    <View
      style={[
        styles.header,
        { height: topInset + scale(44), paddingTop: topInset },
        !hidesLine && styles.line,
      ]}
    >
      {children}
    </View>
  );
}

/** @public */
export const AppThemeShopHeader = ({ children }: { children: ReactNode }) => (
  <Header slot="shop_header">{children}</Header>
);

/** A header that also fills the space behind the status bar. @public */
export const AppThemeSpaceHeader = ({ children }: { children: ReactNode }) => (
  <View style={styles.above}>
    <Header slot="space_header" topInset={useTopInset()}>
      {children}
    </Header>
  </View>
);

/**
 * The applied skin's picture behind the head of the My page. It is paler at the left, where the
 * words are.
 */
export function AppThemeMyPageHeaderBackground() {
  const { components, resources } = useAppState((state) => state.app_theme_configs);
  if (!components?.mypage_header) return null;
  return (
    <>
      <Image source={resources?.mypage_header} style={styles.picture} />
      <View style={[styles.picture, styles.mist]} />
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  line: given({ borderBottomWidth: 0.5, borderBottomColor: '#eee' }),
  above: { zIndex: 2 },
  mist: horizontalGradient(
    given(['rgba(255,253,248,0.82)', 'rgba(255,253,248,0.72)', 'rgba(255,253,248,0)']),
    [0, 0.5, 0.85],
  ),
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', pointerEvents: 'none' },
});

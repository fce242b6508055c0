import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pending } from '@/core/navigation/Pending';
import { RowContext } from '@/core/navigation/row';
import {
  AppThemeShopBackground,
  AppThemeShopElements,
  AppThemeShopForeground,
} from '@/phone/skins/AppTheme';

/** The store front. What the applied skin makes of it is there before its products are. */
export default function Shop() {
  return (
    <View style={styles.page}>
      <AppThemeShopBackground />
      <AppThemeShopForeground />
      <AppThemeShopElements />
      <Pending row={use(RowContext)} reason="unbuilt" retry={() => {}} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, zIndex: 0 } });

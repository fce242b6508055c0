import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { IconButton } from '@/core/kit/IconButton';
import { SafeAreaWrapper } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { colors } from '@/core/kit/theme';
import { openRoute, useInnerPages } from '@/core/navigation';
import { InnerTabs } from '@/core/frame/InnerTabs';
import { useTexts, type Texts } from '@/core/state/language';

const texts = {
  cart: ['购物车', '購物車', 'Shop Car'],
  orders: ['购买记录', '購買記錄', 'Purchase Records'],
} satisfies Texts;

/** The membership and the shop as tabs. The cart's button shows only beside the shop. */
export default function ShopTopTabs() {
  const { pages } = useInnerPages();
  const words = useTexts(texts);
  const isShop = (focusedIndex: number) => pages[focusedIndex]?.name === 'Shop';

  return (
    <SafeAreaWrapper edges={['top']}>
      <InnerTabs
        lazy
        tabBarStyle={styles.bar}
        tabBarItemsStyle={styles.items}
        tabBarItemStyle={styles.item}
        activeItemUseShadow
        activeItemShadowOptions={shade}
        activeItemShadowStyle={styles.raised}
        tabBarLabelStyle={styles.label}
        tabBarActiveLabelStyle={styles.activeLabel}
        tabBarIndicatorEnabled={false}
        useSegmentedBottomLines
        leftButton={(focusedIndex) =>
          isShop(focusedIndex) ? (
            <IconButton
              icon="cart"
              size={20}
              label={words.cart}
              onPress={() => openRoute('ShopCar')}
              style={styles.left}
            />
          ) : (
            <View style={styles.left} />
          )
        }
        rightButton={() => (
          <IconButton
            icon="order"
            size={20}
            label={words.orders}
            onPress={() => openRoute('PurchaseRecords')}
            style={styles.right}
          />
        )}
      />
    </SafeAreaWrapper>
  );
}

const shade = given({ startColor: '#00000012', distance: 5 });
const size = given({ fontSize: scale(info.os === 'ios' ? 17 : 16.5) });

const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  items: { justifyContent: 'center', marginTop: scale(6) },
  item: { flex: 0, height: scale(38) },
  raised: {
    height: scale(38),
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    justifyContent: 'center',
  },
  label: { ...size, color: colors.inkSoft, marginHorizontal: scale(14) },
  activeLabel: { fontWeight: 'bold', color: colors.ink },
  left: { width: scale(40), height: scale(44), marginLeft: scale(8) },
  right: { width: scale(40), height: scale(44), marginRight: scale(8) },
});

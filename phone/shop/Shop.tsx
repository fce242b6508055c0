import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { TopTabBarInsetContext } from '@/core/kit/glass/TopTabBarInset';
import { verticalGradient } from '@/core/kit/gradient';
import { IconButton } from '@/core/kit/IconButton';
import { ListPage } from '@/core/kit/page/ListPage';
import { Quiet } from '@/core/kit/page/Quiet';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { useTopInset } from '@/core/kit/safeArea';
import {
  APP_HAIRLINE_COLOR,
  APP_HAIRLINE_WIDTH,
  HEADER_ACTIONS_HEIGHT,
  partOfWidth,
  scale,
} from '@/core/kit/scale';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { colors, corners, space, TOUCH } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { openRoute, usePageExtras } from '@/core/navigation';
import { localized, useLanguage, useTexts, type Texts } from '@/core/state/language';
import {
  AppThemeShopBackground,
  AppThemeShopElements,
  AppThemeShopForeground,
} from '@/phone/skins/AppTheme';
import { openContent } from '@/shared/content/openContent';
import type { ProductRecord } from '@/shared/products/records';
import { isFull, toRows } from '@/shared/storeFront/rows';
import { useStoreFront } from '@/shared/storeFront/useStoreFront';

const texts = {
  title: ['岚铺', '嵐鋪', 'Shop'],
  cart: ['购物车', '購物車', 'Shop Car'],
  orders: ['购买记录', '購買記錄', 'Purchase Records'],
} satisfies Texts;

/** The shop's front page. As the first page of its tab it has a bar of its own. */
export default function Shop() {
  const { showShopHeader = false } = usePageExtras<{ showShopHeader: boolean }>();
  const top = useTopInset();
  const store = useStoreFront();
  return (
    <View style={styles.page}>
      <TopTabBarInsetContext value={showShopHeader ? top + HEADER_ACTIONS_HEIGHT : 0}>
        <ListPage
          load={{ ...store, items: toRows(store.items), refresh: undefined }}
          idOf={([first]) => first!.product_id}
          gap={0}
          quiet={<QuietTile />}
          behind={
            <>
              <AppThemeShopBackground />
              <AppThemeShopElements />
            </>
          }
          renderItem={({ item: row }) => (
            <View style={styles.row}>
              {row.map((product, index) => (
                <Tile key={product.product_id} product={product} isLeft={index === 0} />
              ))}
            </View>
          )}
        />
      </TopTabBarInsetContext>
      <AppThemeShopForeground />
      {showShopHeader && <Bar top={top} />}
    </View>
  );
}

/** The shape of a row of products while the shop loads. */
const QuietTile = () => (
  <View style={styles.row}>
    <Quiet
      style={[styles.tile, styles.fullTile]}
      picture={styles.fullCover}
      words={styles.quietName}
      lines={1}
      isCentred
    />
  </View>
);

function Tile({ product, isLeft }: { product: ProductRecord; isLeft: boolean }) {
  const language = useLanguage();
  const isLarge = isFull(product);
  return (
    <FixedPressable
      onPress={() => openContent('product', product)}
      style={({ pressed }) => [
        styles.tile,
        isLarge ? styles.fullTile : styles.halfTile,
        !isLarge && isLeft && styles.leftTile,
        pressed && styles.pressed,
      ]}
    >
      <ReloadableImage
        source={
          (isLarge ? product.full_row_cover_for_store : product.cover_for_store) || product.cover
        }
        resizeMode="contain"
        style={isLarge ? styles.fullCover : styles.halfCover}
      />
      <Text look={isLarge ? 'heading' : 'body'} numberOfLines={2} style={styles.name}>
        {localized(product, 'product_name', language)}
      </Text>
    </FixedPressable>
  );
}

/** A half-clear bar, beneath which the list scrolls. */
function Bar({ top }: { top: number }) {
  const t = useTexts(texts);
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.barContent}>
        <PageTitle look="title" style={styles.title}>
          {t.title}
        </PageTitle>
        <IconButton
          icon="cart"
          size={sizes.icon}
          label={t.cart}
          onPress={() => openRoute('ShopCar')}
          style={styles.button}
        />
        <IconButton
          icon="order"
          size={sizes.icon}
          label={t.orders}
          onPress={() => openRoute('PurchaseRecords')}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const sizes = given({
  icon: 21,
  title: scale(24),
  fade: scale(11),
  half: partOfWidth(0.286),
  fullWidth: partOfWidth(0.85),
  fullHeight: partOfWidth(0.5),
});
const fade = given(['rgba(255,253,248,0.96)', 'rgba(255,253,248,0.92)', 'rgba(255,253,248,0)']);

const styles = StyleSheet.create({
  page: { flex: 1, zIndex: 0 },
  // Reaches both sides of the window, so that the lines between the products do too.
  row: { flexDirection: 'row', marginHorizontal: -space.edge },
  tile: {
    alignItems: 'center',
    gap: space[8],
    borderColor: APP_HAIRLINE_COLOR,
    borderBottomWidth: APP_HAIRLINE_WIDTH,
  },
  halfTile: {
    width: '50%',
    minHeight: partOfWidth(0.5),
    paddingTop: space[24],
    paddingBottom: space[12],
  },
  leftTile: { borderRightWidth: APP_HAIRLINE_WIDTH },
  fullTile: { width: '100%', gap: space[12], paddingVertical: space[24] },
  pressed: { opacity: 0.72 },
  halfCover: { width: sizes.half, height: sizes.half },
  fullCover: {
    backgroundColor: colors.mist,
    width: sizes.fullWidth,
    height: sizes.fullHeight,
    borderRadius: corners.card,
  },
  quietName: { alignSelf: 'stretch' },
  name: { textAlign: 'center', paddingHorizontal: space[12] },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingBottom: sizes.fade,
    ...verticalGradient(fade, [0, 0.8, 1]),
    pointerEvents: 'box-none',
  },
  barContent: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEADER_ACTIONS_HEIGHT,
    paddingLeft: space.edge,
    paddingRight: space[8],
  },
  title: { flex: 1, fontSize: sizes.title },
  button: { width: TOUCH, height: TOUCH },
});

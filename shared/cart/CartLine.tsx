import { StyleSheet, View } from 'react-native';
import { Card } from '@/core/kit/Card';
import { CheckBox } from '@/core/kit/CheckBox';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { nameIn, useLanguage, useTexts } from '@/core/state/language';
import { Prices } from '@/shared/checkout/Prices';
import { Stepper } from '@/shared/checkout/Stepper';
import { openContent } from '@/shared/content/openContent';
import { isSoldOut } from '@/shared/products/rules';
import type { ShopCarItemRecord } from './records';
import { getProductName, getPurchasableItemShortName, goodsOf } from './rules';
import { texts } from './texts';
import type { CartModel } from './useCart';

interface CartLineProps {
  line: ShopCarItemRecord;
  cart: CartModel;
  isManaging: boolean;
}

export function CartLine({ line, cart, isManaging }: CartLineProps) {
  const language = useLanguage();
  const t = useTexts(texts);
  const goods = goodsOf(line);
  const name = getProductName(line, language);
  const isTicked = cart.isTicked(line);
  const toggle = () => cart.toggle(line);
  return (
    <Card style={styles.line}>
      {isManaging ? (
        <Pressable
          role="button"
          aria-label={`${t.remove} ${name}`}
          hitSlop={15}
          onPress={() => cart.remove(line)}
        >
          <Icon name="trash" size={sized(20)} color={colors.seal} />
        </Pressable>
      ) : (
        <Pressable
          role="checkbox"
          aria-checked={isTicked}
          aria-label={`${t.select} ${name}`}
          hitSlop={15}
          onPress={toggle}
        >
          <CheckBox value={isTicked} size={sized(20)} selectedBackgroundColor={colors.brass} />
        </Pressable>
      )}
      <View style={styles.content}>
        <FixedPressable
          disabled={!goods}
          onPress={() => goods && openContent('product', goods.product)}
          style={({ pressed }) => [styles.goods, pressed && styles.pressed]}
        >
          {goods ? (
            <ReloadableImage source={goods.product.cover} style={styles.cover} />
          ) : (
            <View style={[styles.cover, styles.gone]}>
              <Icon name="bag" size={sized(28)} color={colors.inkFaint} />
            </View>
          )}
          <View style={styles.names}>
            <Text look="body" ink={goods ? 'ink' : 'faint'} numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text look="note" ink="faint" numberOfLines={2}>
              {t.style}
              {getPurchasableItemShortName(line, language)}
            </Text>
          </View>
        </FixedPressable>
        <View style={styles.foot}>
          <View style={styles.price}>
            <PriceArea line={line} />
          </View>
          <Stepper
            name={name}
            quantity={line.quantity}
            onChange={(by) => cart.changeQuantity(line, by)}
          />
        </View>
      </View>
    </Card>
  );
}

/** The price, or the reason why the goods aren't for sale. */
function PriceArea({ line }: { line: ShopCarItemRecord }) {
  const language = useLanguage();
  const t = useTexts(texts);
  const goods = goodsOf(line);
  const note = (text: string | undefined) => (
    <Text look="note" ink="faint">
      {text}
    </Text>
  );
  if (!goods) return note(t.gone);
  if (!line.for_sale) return note(line.reason && nameIn(line.reason, language));
  return (
    <>
      <Prices price={goods.item} words={t} />
      {isSoldOut(goods.item) && (
        <Text look="note" ink="brass">
          {t.soldOut}
        </Text>
      )}
    </>
  );
}

const cover = sized(80);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space[12], padding: space[12] },
  content: { flex: 1, gap: space[8] },
  goods: { flexDirection: 'row', gap: space[12] },
  pressed: { opacity: 0.7 },
  cover: { width: cover, height: cover, borderRadius: corners.small },
  gone: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.mist },
  names: { flex: 1, gap: space[4], paddingTop: space[4] },
  name: { fontWeight: '600' },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: space[12] },
  price: { flex: 1 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { formatShortPrice } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { Page } from '@/core/kit/page/Page';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { partOfWidth } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { openRoute } from '@/core/navigation';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { hasExpress } from '@/shared/addresses/records';
import { NotSold } from '@/shared/payments/NotSold';
import type { ProductRecord } from '@/shared/products/records';
import { hasMemberPrice } from '@/shared/products/rules';
import { AlbumSheet } from './AlbumSheet';
import { boxTexts } from './texts';
import type { BlindBoxModel } from './useBlindBox';

interface BlindBoxPageProps {
  box: BlindBoxModel;
  onBuy: () => void;
}

const isPhone = info.layout === 'phone';

/** The blind box, with all that its purchase asks for. */
export function BlindBoxPage({ box, onBuy }: BlindBoxPageProps) {
  const t = useTexts(boxTexts);
  const language = useLanguage();
  return (
    <>
      <Page load={box.load} canRefresh failsAsList={!isPhone} style={styles.page}>
        {(product) => (
          <>
            <Introduction product={product} />
            <View style={levels.card}>
              <View style={styles.rows}>
                <BuyerPhotos product={product} />
                <Albums product={product} box={box} />
                <Delivery box={box} />
              </View>
            </View>
            {product.can_buy ? (
              <Button kind="main" label={t.buy} onPress={onBuy} />
            ) : (
              <NotSold reason={exactText(product, 'product_status_text', language)} />
            )}
            <Tips />
          </>
        )}
      </Page>
      <AlbumSheet box={box} />
      <LoginDialog visible={box.asksToSignIn} onClose={box.closeSignIn} />
    </>
  );
}

function Introduction({ product }: { product: ProductRecord }) {
  const language = useLanguage();
  return (
    <View style={styles.introduction}>
      <View style={styles.left}>
        <ReloadableImage source={product.cover} resizeMode="contain" style={styles.cover} />
        <Text look="note" ink="brass" style={styles.slogan}>
          {exactText(product, 'slogan', language)}
        </Text>
      </View>
      <View style={styles.right}>
        <PageTitle look="title">{localized(product, 'product_name', language)}</PageTitle>
        <Text look="note" ink="soft">
          {localized(product, 'description', language)}
        </Text>
      </View>
    </View>
  );
}

interface ChoiceProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** A row that leads to something to look at or to choose. */
const Choice = ({ label, onPress, children }: ChoiceProps) => (
  <FixedPressable
    onPress={onPress}
    style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
  >
    <View style={styles.content}>
      <Text look="note" ink="faint">
        {label}
      </Text>
      {children}
    </View>
    <Icon name="forward" size={sized(18)} color={colors.inkFaint} />
  </FixedPressable>
);

function BuyerPhotos({ product }: { product: ProductRecord }) {
  const { product_id: id, product_name: title, buyer_show_images: images } = product;
  const t = useTexts(boxTexts);
  if (images.length === 0) return null;
  return (
    <Choice label={t.buyers} onPress={() => openRoute('BuyerShowImages', { id, title })}>
      <View style={styles.pictures}>
        {images.slice(0, isPhone ? 4 : 5).map(({ image_url }) => (
          <ReloadableImage key={image_url} source={image_url} style={styles.photo} />
        ))}
      </View>
    </Choice>
  );
}

function Albums({ product, box }: { product: ProductRecord; box: BlindBoxModel }) {
  const t = useTexts(boxTexts);
  const language = useLanguage();
  const { album } = box;
  const items = product.purchasable_items;
  return (
    <Choice label={t.select} onPress={box.openAlbums}>
      <Text look="body" ink={album ? 'ink' : 'soft'} style={album && styles.heavy}>
        {album ? t.selected + localized(album, 'short_name', language) : t.selectTip}
      </Text>
      <View style={styles.pictures}>
        {items.slice(0, 3).map((item) => (
          <ReloadableImage
            key={item.purchasable_item_id}
            source={item.cover}
            style={styles.album}
          />
        ))}
        <Text look="caption" ink="soft" style={styles.count}>
          {t.count.replace('{count}', String(items.length))}
        </Text>
      </View>
      {album && (
        <Text look="note">
          {t.price.replace('{price}', formatShortPrice(album.price))}
          {hasMemberPrice(album) && (
            <Text ink="brass">
              {t.memberPrice.replace('{price}', formatShortPrice(album.vip_price))}
            </Text>
          )}
        </Text>
      )}
    </Choice>
  );
}

function Delivery({ box: { express, chooseAddress } }: { box: BlindBoxModel }) {
  const t = useTexts(boxTexts);
  return (
    <Choice label={t.address} onPress={chooseAddress}>
      {hasExpress(express) ? (
        <>
          <Text look="body" style={styles.heavy}>
            {express.receiver}
            <Text ink="faint" style={styles.light}>
              {'  '}
              {express.phone}
            </Text>
          </Text>
          <Text look="note" ink="soft">
            {express.address}
          </Text>
        </>
      ) : (
        <Text look="body" ink="soft">
          {t.selectExpress}
        </Text>
      )}
    </Choice>
  );
}

function Tips() {
  const t = useTexts(boxTexts);
  return (
    <View style={styles.tips}>
      <Text look="note" ink="soft" role="heading">
        {t.tips}
      </Text>
      <Text look="note" ink="faint">
        {t.content}
      </Text>
      <Text look="note" ink="faint">
        {t.chance}
      </Text>
      <Text look="note" ink="faint">
        {t.problem}
        <Text
          role="link"
          ink="leaf"
          onPress={() => openRoute('FullScreenCustomerService')}
          style={styles.link}
        >
          {t.contact}
        </Text>
        {t.end}
      </Text>
    </View>
  );
}

const photo = sized(given(40));
const album = isPhone ? partOfWidth(given(0.1)) : photo;

const styles = StyleSheet.create({
  page: { gap: space[24] },
  introduction: { flexDirection: 'row', gap: space[16] },
  left: { width: given('55%'), gap: space[8] },
  cover: { width: '100%', aspectRatio: given(1 / 0.516), borderRadius: corners.card },
  slogan: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  right: { flex: 1, gap: space[8] },
  // Cuts off the first line, which on iPhones would show on the card's border.
  rows: { paddingHorizontal: space[16], overflow: 'hidden' },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    paddingVertical: space[16],
    marginTop: -StyleSheet.hairlineWidth,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  pressed: { opacity: 0.6 },
  content: { flex: 1, gap: space[8] },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space[8] },
  photo: { width: photo, height: photo, borderRadius: corners.small },
  album: { width: album, height: album, borderRadius: corners.small },
  count: {
    paddingHorizontal: space[8],
    paddingVertical: space[4],
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
  },
  heavy: { fontWeight: '600' },
  light: { fontWeight: 'normal' },
  tips: { gap: space[8] },
});

import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { PlainText } from '@/core/kit/Text';
import { colors, levels } from '@/core/kit/theme';
import { FixedTouchableOpacity } from '@/core/kit/touchables';
import { exactText, localized, useLanguage } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import type { RecommendContentRecord } from '@/shared/home/recommended';
import { onOneLine } from '@/shared/smartLabels/phrase';
import { units, wordUnits } from './unit';

interface CardProps {
  item: RecommendContentRecord;
}

/** A smart label, which the tablet offers as a music package. */
export function SmartLabelCard({ item }: CardProps) {
  const { smart_label_id } = item.content_object ?? {};
  return (
    <FixedTouchableOpacity
      style={styles.label}
      onPress={() => openContent('smartLabel', { smart_label_id })}
    >
      <View style={styles.labelFrame}>
        <Image source={item.cover_image_url} style={styles.labelPicture} />
      </View>
      <PlainText numberOfLines={1} style={[styles.name, styles.labelName]}>
        {onOneLine(localized(item, 'title', useLanguage()))}
      </PlainText>
    </FixedTouchableOpacity>
  );
}

export function AlbumCard({ item }: CardProps) {
  const { album_id, album_type } = item.content_object ?? {};
  const known = {
    chinese_title: item.title,
    traditional_chinese_title: item.title_cht,
    english_title: item.title_eng,
    album_image_url: item.cover_image_url,
  };
  return (
    <FixedTouchableOpacity
      style={styles.album}
      onPress={() => openContent('album', { ...known, album_id, album_type })}
    >
      <View style={styles.sleeve}>
        <ReloadableImage source={item.cover_image_url} style={styles.albumCover} />
      </View>
      <PlainText numberOfLines={2} style={[styles.name, styles.albumName]}>
        {localized(item, 'title', useLanguage())}
      </PlainText>
    </FixedTouchableOpacity>
  );
}

/** The `product_key` of the three products that have a page of their own kind. */
const specialProducts: Record<number, string> = { 1: 'tolvane', 2: 'VIP', 3: 'blindbox' };

export function ProductCard({ item }: CardProps) {
  const language = useLanguage();
  const product = item.content_object;
  function open() {
    if (!product?.product_id) return;
    const { product_id } = product;
    openContent('product', { ...product, product_id, product_key: specialProducts[product_id] });
  }
  return (
    <FixedTouchableOpacity style={styles.product} onPress={open}>
      <View style={styles.productFrame}>
        <Image source={item.cover_image_url} style={styles.productCover} />
      </View>
      <PlainText numberOfLines={1} style={[styles.name, styles.productName]}>
        {localized(item, 'title', language)}
      </PlainText>
      <PlainText numberOfLines={1} style={styles.slogan}>
        {exactText(product, 'slogan', language)}
      </PlainText>
    </FixedTouchableOpacity>
  );
}

const labelPicture = { width: units(219), height: units(138.8) };
const albumSize = units(146);
const productSize = units(172);

const styles = StyleSheet.create({
  name: { ...given({ fontSize: wordUnits(14), lineHeight: wordUnits(18) }), color: colors.ink },

  label: { width: units(217) },
  labelFrame: { ...levels.picture, ...labelPicture, borderRadius: units(14) },
  labelPicture: { ...labelPicture, borderRadius: units(14) },
  labelName: { width: units(150), marginTop: units(10) },

  album: { width: albumSize },
  sleeve: { ...levels.picture, borderRadius: units(8) },
  albumCover: { width: albumSize, height: albumSize, borderRadius: units(8) },
  albumName: { width: units(130), height: wordUnits(36), marginTop: units(10) },

  product: { width: units(208) },
  productFrame: { ...levels.picture, width: productSize, borderRadius: units(14) },
  productCover: { width: productSize, height: productSize, borderRadius: units(14) },
  productName: { marginTop: units(10) },
  slogan: {
    marginTop: units(3),
    ...given({ fontSize: wordUnits(11), lineHeight: wordUnits(16) }),
    color: colors.inkFaint,
  },
});

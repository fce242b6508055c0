import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { PlainText } from '@/core/kit/Text';
import { colors, levels } from '@/core/kit/theme';
import { FixedTouchableOpacity } from '@/core/kit/touchables';
import { openRoute } from '@/core/navigation';
import { exactText, useLanguage } from '@/core/state/language';
import { openProduct, openTolvane } from '@/pad/shell/openPages';
import type { RecommendContentRecord } from '@/shared/home/recommended';
import { onOneLine } from '@/shared/smartLabels/phrase';
import { units } from './unit';

interface CardProps {
  item: RecommendContentRecord;
}

/** A smart label, which the tablet offers as a music package. */
export function SmartLabelCard({ item }: CardProps) {
  const id = item.content_object?.smart_label_id;
  return (
    <FixedTouchableOpacity
      style={styles.label}
      onPress={() => id !== undefined && openRoute('SmartLabel', { id, immersiveTopBar: true })}
    >
      <View style={styles.labelFrame}>
        <Image source={item.cover_image_url} style={styles.labelPicture} />
      </View>
      <PlainText numberOfLines={1} style={[styles.name, styles.labelName]}>
        {onOneLine(exactText(item, 'title', useLanguage()))}
      </PlainText>
    </FixedTouchableOpacity>
  );
}

export function AlbumCard({ item }: CardProps) {
  const { album_id: id, album_type: albumType } = item.content_object ?? {};
  return (
    <FixedTouchableOpacity
      style={styles.album}
      onPress={() =>
        id !== undefined && openRoute('Album', { id, albumType, immersiveTopBar: true })
      }
    >
      <View style={styles.sleeve}>
        <ReloadableImage source={item.cover_image_url} style={styles.albumCover} />
      </View>
      <PlainText numberOfLines={2} style={[styles.name, styles.albumName]}>
        {exactText(item, 'title', useLanguage())}
      </PlainText>
    </FixedTouchableOpacity>
  );
}

/** Pages of the three products that have one of their own kind. */
const specialProducts: Record<number, () => void> = {
  1: openTolvane,
  2: () => openRoute('CorvalaVIP'),
  3: () => openRoute('CorvalaBlindBox'),
};

export function ProductCard({ item }: CardProps) {
  const language = useLanguage();
  const product = item.content_object;
  function open() {
    if (!product?.product_id) return;
    const { product_id: id, product_name, product_name_cht, product_name_eng } = product;
    const openSpecial = specialProducts[id];
    if (openSpecial) openSpecial();
    else {
      openProduct({
        id,
        title: product_name,
        title_cht: product_name_cht,
        title_eng: product_name_eng,
      });
    }
  }
  return (
    <FixedTouchableOpacity style={styles.product} onPress={open}>
      <View style={styles.productFrame}>
        <Image source={item.cover_image_url} style={styles.productCover} />
      </View>
      <PlainText numberOfLines={1} style={[styles.name, styles.productName]}>
        {exactText(item, 'title', language)}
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
  name: { ...given({ fontSize: units(14), lineHeight: units(18) }), color: colors.ink },

  label: { width: units(217) },
  labelFrame: { ...levels.picture, ...labelPicture, borderRadius: units(14) },
  labelPicture: { ...labelPicture, borderRadius: units(14) },
  labelName: { width: units(150), marginTop: units(10) },

  album: { width: albumSize },
  sleeve: { ...levels.picture, borderRadius: units(8) },
  albumCover: { width: albumSize, height: albumSize, borderRadius: units(8) },
  albumName: { width: units(130), height: units(36), marginTop: units(10) },

  product: { width: units(208) },
  productFrame: { ...levels.picture, width: productSize, borderRadius: units(14) },
  productCover: { width: productSize, height: productSize, borderRadius: units(14) },
  productName: { marginTop: units(10) },
  slogan: {
    marginTop: units(3),
    ...given({ fontSize: units(11), lineHeight: units(16) }),
    color: colors.inkFaint,
  },
});

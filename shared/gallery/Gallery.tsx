import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { photos } from '@/core/device/photos';
import { given } from '@/core/kit/given';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { showActionSheet, showAlert } from '@/core/kit/overlay';
import { useContentWidth } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { partOfWidth } from '@/core/kit/scale';
import { colors, corners } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useRecord } from '@/core/loading';
import type { Reader } from '@/core/loading/read';
import type { Request } from '@/core/server/request';
import { useTexts, type Texts } from '@/core/state/language';

const texts = {
  saved: ['保存成功', '保存成功', 'Saved successfully'],
  cancel: ['取消', '取消', 'Cancel'],
  saveToLocal: ['保存图片', '保存圖片', 'Save Image'],
} satisfies Texts;

/** A reply that holds only the addresses of the pictures. */
const readImages: Reader<string[]> = (reply) =>
  Array.isArray(reply)
    ? reply.filter((image): image is string => typeof image === 'string' && image !== '')
    : undefined;

interface GalleryProps {
  request: Request;
  /** Name of each picture for screen readers, followed by its number. */
  name: string;
}

/** A page of pictures, to be looked at one by one in full size and to be saved. */
export function Gallery({ request, name }: GalleryProps) {
  const load = useRecord({ request, read: readImages });
  const [viewed, setViewed] = useState<number>();
  const t = useTexts(texts);
  const room = useContentWidth('all');
  const columns = Math.max(2, Math.floor(room / (sizes.width + sizes.gap)));

  async function offerToSave(image: string) {
    const answer = await showActionSheet({ items: [t.saveToLocal], cancelText: t.cancel });
    if (answer !== 0) return;
    // The listener who has just refused access to the photos needs no explanation.
    const isSaved = await photos.save(image).then(
      () => true,
      () => false,
    );
    if (isSaved) await showAlert({ message: t.saved });
  }

  return (
    <Page load={load} width="all">
      {(images) => (
        <>
          <View style={[styles.grid, { width: columns * (sizes.width + sizes.gap) }]}>
            {images.map((image, index) => (
              <FixedPressable
                key={`${index} ${image}`}
                aria-label={`${name} ${index + 1}`}
                onPress={() => setViewed(index)}
                style={({ pressed }) => pressed && styles.pressed}
              >
                <ReloadableImage source={image} style={styles.photo} />
              </FixedPressable>
            ))}
          </View>
          <ImageViewer
            images={images}
            index={viewed}
            onClose={() => setViewed(undefined)}
            onLongPress={(image) => void offerToSave(image)}
          />
        </>
      )}
    </Page>
  );
}

const window = Dimensions.get('window');
const shorter = Math.min(window.width, window.height) - 100;
const sizes = given(
  info.layout === 'phone'
    ? { width: partOfWidth(0.435), height: partOfWidth(0.35), gap: partOfWidth(0.03) }
    : { width: 0.44 * shorter, height: 0.25 * shorter, gap: 0.02 * shorter },
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center' },
  photo: {
    width: sizes.width,
    height: sizes.height,
    borderRadius: corners.small,
    backgroundColor: colors.mist,
    margin: sizes.gap / 2,
  },
  pressed: { opacity: 0.8 },
});

/*
 * Shows the pictures of one server reply as a grid of previews and opens a pressed one in a
 * full-size viewer. The reply goes through `readImages` and `useRecord` to `Page`, which hands the
 * list to the function that draws it. Grid and viewer share that list, so the index in `viewed`
 * means the same picture in both. A long press in the viewer leads to `offerToSave`.
 */
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { useContentWidth } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { Nothing } from '@/core/kit/page/states';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { partOfWidth } from '@/core/kit/scale';
import { colors, corners } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useRecord } from '@/core/loading';
import type { Reader } from '@/core/loading/read';
import type { Request } from '@/core/server/request';
import { useTexts, type Texts } from '@/core/state/language';
import { offerToSave } from './offerToSave';

const texts = { empty: ['暂无图片', '暫無圖片', 'No pictures yet'] } satisfies Texts;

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
  const t = useTexts(texts);
  const load = useRecord({ request, read: readImages });
  // Undefined while no picture is open; 0 is the first picture, so a test for falsy values would
  // take it for none.
  const [viewed, setViewed] = useState<number>();
  const room = useContentWidth('all');
  // With a picture 308 wide and a gap of 14, a room of 1200 holds 3 columns (1200 / 322 = 3.7).
  // Narrow rooms still get 2.
  const columns = Math.max(2, Math.floor(room / (sizes.width + sizes.gap)));

  return (
    <Page load={load} width="all">
      {(images) => (
        <>
          {images.length === 0 && <Nothing text={t.empty} />}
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

/**
 * Measured once, when the module loads, so a later change of the window can alter the number of
 * columns but not the size of the pictures.
 */
const window = Dimensions.get('window');
const shorter = Math.min(window.width, window.height) - 100;
const sizes = given(
  info.layout === 'phone'
    ? { width: partOfWidth(0.435), height: partOfWidth(0.35), gap: partOfWidth(0.03) }
    : { width: 0.44 * shorter, height: 0.25 * shorter, gap: 0.02 * shorter },
);

/**
 * Half a gap on each side of a photo makes a cell `width + gap` wide, which the grid's width
 * relies on to wrap after `columns` pictures.
 */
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

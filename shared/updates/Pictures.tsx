import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useTexts } from '@/core/state/language';
import { offerToSave } from '@/shared/gallery/offerToSave';
import { texts } from './texts';

/** The pictures of an update, three in a row; a press shows them in full size. */
export function Pictures({ images }: { images: readonly string[] }) {
  const { picture } = useTexts(texts);
  const [viewed, setViewed] = useState<number>();
  if (images.length === 0) return null;
  return (
    <View style={styles.grid}>
      {images.map((image, index) => (
        <FixedPressable
          key={`${index} ${image}`}
          aria-label={`${picture} ${index + 1}`}
          onPress={() => setViewed(index)}
          style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
        >
          <ReloadableImage source={image} style={styles.picture} />
        </FixedPressable>
      ))}
      <ImageViewer
        images={images}
        index={viewed}
        onClose={() => setViewed(undefined)}
        onLongPress={(image) => void offerToSave(image)}
      />
    </View>
  );
}

const gap = space[4];

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -gap / 2 },
  tile: { width: `${100 / 3}%`, aspectRatio: 1, padding: gap / 2 },
  picture: {
    width: '100%',
    height: '100%',
    borderRadius: corners.small,
    backgroundColor: colors.mist,
  },
  pressed: { opacity: 0.8 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from '@/core/kit/pager';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useTexts } from '@/core/state/language';
import { pageTexts } from '../texts';

interface PicturesProps {
  images: readonly string[];
  /** The pictures' width divided by their height. */
  ratio: number;
  onPress: (index: number) => void;
}

/** The product's pictures side by side. */
export function Pictures({ images, ratio, onPress }: PicturesProps) {
  const [index, setIndex] = useState(0);
  const t = useTexts(pageTexts);
  return (
    <View style={{ aspectRatio: ratio }}>
      <Pager index={index} onIndexChange={setIndex}>
        {images.map((image, at) => (
          <FixedPressable
            key={at}
            aria-label={`${t.picture} ${at + 1}`}
            onPress={() => onPress(at)}
            style={styles.fill}
          >
            <ReloadableImage source={image} style={styles.fill} />
          </FixedPressable>
        ))}
      </Pager>
      {images.length > 1 && (
        <View style={styles.dots}>
          {images.map((_, at) => (
            <View key={at} style={[styles.dot, at === index && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

/** All pictures again, one below the other. */
export function PictureColumn({ images, onPress }: Pick<PicturesProps, 'images' | 'onPress'>) {
  const t = useTexts(pageTexts);
  return images.map((image, at) => (
    <FixedPressable
      key={at}
      aria-label={`${t.picture} ${at + 1}`}
      onPress={() => onPress(at)}
      style={styles.large}
    >
      <ReloadableImage source={image} style={styles.fill} />
    </FixedPressable>
  ));
}

const dot = sized(7);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  large: { width: '100%', aspectRatio: 4 / 3 },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: sized(20),
    flexDirection: 'row',
    justifyContent: 'center',
    gap: space[8],
    pointerEvents: 'none',
  },
  dot: { width: dot, height: dot, borderRadius: corners.pill, backgroundColor: colors.paper },
  current: { width: dot * 2.5, backgroundColor: colors.ink },
});

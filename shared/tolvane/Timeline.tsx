import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutoHeightImage } from '@/core/kit/AutoSizeImage';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { ProductProgressRecord } from './records';
import { texts } from './texts';

/** Size of a photo. */
export interface PhotoSize {
  width: number;
  maxHeight?: number;
}

interface TimelineProps {
  entries: readonly ProductProgressRecord[];
  photoSize: PhotoSize;
}

/** The steps of the Tolvane's development along a line, with photos that can be opened. */
export function Timeline({ entries, photoSize }: TimelineProps) {
  const [viewed, setViewed] = useState<{ photos: readonly string[]; index: number }>();
  const language = useLanguage();
  const t = useTexts(texts);
  return (
    <View>
      {entries.map(({ photos, ...entry }, at) => (
        <View key={`${entry.creation_time_text} ${at}`} style={styles.entry}>
          <View style={[styles.dot, at === 0 && styles.latest]} />
          <Text look="note" ink="leaf" style={styles.date}>
            {entry.creation_time_text}
          </Text>
          <Text look="reading" ink="soft">
            {localized(entry, 'text', language)}
          </Text>
          {photos.length > 0 && (
            <View style={styles.photos}>
              {photos.map((photo, index) => (
                <FixedPressable
                  key={`${index} ${photo}`}
                  aria-label={`${t.photo} ${index + 1}, ${entry.creation_time_text}`}
                  onPress={() => setViewed({ photos, index })}
                  style={({ pressed }) => pressed && styles.pressed}
                >
                  <AutoHeightImage source={photo} {...photoSize} style={styles.photo} />
                </FixedPressable>
              ))}
            </View>
          )}
        </View>
      ))}
      <ImageViewer
        images={viewed?.photos ?? []}
        index={viewed?.index}
        onClose={() => setViewed(undefined)}
      />
    </View>
  );
}

const dot = sized(9);

const styles = StyleSheet.create({
  entry: {
    gap: space[8],
    paddingLeft: space[16],
    paddingBottom: space[24],
    marginLeft: dot / 2,
    borderLeftWidth: 1,
    borderColor: colors.line,
  },
  dot: {
    position: 'absolute',
    left: -(dot + 1) / 2,
    top: space[4],
    width: dot,
    height: dot,
    borderRadius: dot / 2,
    borderWidth: 2,
    borderColor: colors.leaf,
    backgroundColor: colors.paper,
  },
  latest: { backgroundColor: colors.leaf },
  date: { fontWeight: '600' },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: space[8] },
  photo: { borderRadius: corners.small },
  pressed: { opacity: 0.8 },
});

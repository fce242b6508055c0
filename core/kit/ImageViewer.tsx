import { useEffect, useId, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery } from 'react-native-zoom-toolkit';
import { navigationBar } from '@/core/device/navigationBar';
import { useTexts, type Texts } from '@/core/state/language';
import { IconButton } from './IconButton';
import { Image } from './Image';
import { Popup } from './Popup';
import { useTopInset } from './safeArea';
import { Text } from './Text';
import { colors, corners, space, TOUCH } from './theme';
import { useLightStatusBar } from './useLightStatusBar';
import { takePress } from './usePress';

const texts = {
  close: ['关闭图片', '關閉圖片', 'Close the picture'],
  picture: ['图片', '圖片', 'Picture'],
} satisfies Texts;

interface ImageViewerProps {
  images: readonly string[];
  /** The picture that it opens on; undefined keeps it closed. */
  index: number | undefined;
  onClose: () => void;
  /** Says which of how many pictures shows. */
  hasCounter?: boolean;
  /** Shows the pictures on white, for sheets of paper. */
  isOnWhite?: boolean;
  /** Called for a long press on a picture, for instance to offer to save it. */
  onLongPress?: (image: string) => void;
}

/** Pictures over the whole window: to zoom, and to swipe from one to the next. A tap closes it. */
export function ImageViewer({ index, ...viewer }: ImageViewerProps) {
  return (
    <Popup
      visible={index !== undefined}
      onClose={viewer.onClose}
      color={viewer.isOnWhite ? colors.paper : colors.night}
    >
      <Pictures {...viewer} first={index ?? 0} />
    </Popup>
  );
}

/** How many times larger than they first show pictures are drawn, to stay sharp when enlarged. */
const SHARPNESS = 2;

function Pictures({
  images,
  first,
  onClose,
  hasCounter,
  isOnWhite = false,
  onLongPress,
}: Omit<ImageViewerProps, 'index'> & { first: number }) {
  const [index, setIndex] = useState(first);
  const { width, height } = useWindowDimensions();
  const top = useTopInset();
  const t = useTexts(texts);
  const control = useId();
  /** Whether the last touch was meant for the pictures; a tap is told only later. */
  const isMeant = useRef(true);
  useLightStatusBar(!isOnWhite);
  useEffect(() => {
    navigationBar.lieOn('picture', !isOnWhite);
    return () => navigationBar.lieOn('picture', false);
  }, [isOnWhite]);
  // Counter and close button have a ground of their own, as an enlarged picture may reach below
  // them.
  const ground = { backgroundColor: isOnWhite ? colors.paper : colors.night };
  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponderCapture={(event) => {
          isMeant.current = takePress(event, control);
          return false;
        }}
      >
        <Gallery
          data={[...images]}
          initialIndex={first}
          keyExtractor={(image, at) => `${at} ${image}`}
          renderItem={(image, at) => (
            <View style={{ width, height }}>
              <Image
                source={image}
                resizeMode="contain"
                label={`${t.picture} ${at + 1}`}
                style={{
                  width: width * SHARPNESS,
                  height: height * SHARPNESS,
                  marginLeft: (-width * (SHARPNESS - 1)) / 2,
                  marginTop: (-height * (SHARPNESS - 1)) / 2,
                  transform: [{ scale: 1 / SHARPNESS }],
                }}
              />
            </View>
          )}
          onIndexChange={setIndex}
          onTap={() => isMeant.current && onClose()}
          onLongPress={(_, at) => onLongPress?.(images[at]!)}
          onSwipe={(direction) => direction === 'down' && onClose()}
        />
      </View>
      <View style={[styles.top, { top }]}>
        {hasCounter && (
          <Text look="body" ink={isOnWhite ? 'ink' : 'onNight'} style={[styles.counter, ground]}>
            {index + 1}/{images.length}
          </Text>
        )}
      </View>
      <IconButton
        icon="close"
        label={t.close}
        color={isOnWhite ? colors.ink : colors.onNight}
        onPress={onClose}
        style={[styles.close, ground, { top: top + space[4] }]}
      />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  top: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingTop: space[16],
    pointerEvents: 'none',
  },
  counter: {
    paddingHorizontal: space[12],
    paddingVertical: space[4],
    borderRadius: corners.pill,
  },
  close: {
    position: 'absolute',
    right: space[8],
    width: TOUCH,
    height: TOUCH,
    borderRadius: corners.pill,
  },
});

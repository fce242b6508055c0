import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';
import { info } from '@/core/device/info';
import { Image } from '@/core/kit/Image';
import { Layer } from '@/core/kit/Layer';
import { useAboveMiniPlayerOffset, useBottomInset, useTopInset } from '@/core/kit/safeArea';
import { BOTTOM_TAB_HEIGHT, MINI_PLAYER_HEIGHT, partOfWidth, scale } from '@/core/kit/scale';
import { usePageFocus } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { layers, placeLayer, type LayerName, type PlacedPicture } from './placement';

const screen = Dimensions.get('screen');
/** The screen without the bars at its foot; the phone may lie on its side at the start. */
const aboveBars = Math.max(screen.width, screen.height) - BOTTOM_TAB_HEIGHT - MINI_PLAYER_HEIGHT;

/** The pictures that the applied skin has for one place. They take no touches. */
export default function SkinLayer({ name }: { name: LayerName }) {
  const configs = useAppState((state) => state.app_theme_configs);
  const windowWidth = useWindowDimensions().width;
  const width = Math.min(windowWidth, partOfWidth(1));
  const topInset = useTopInset();
  const bars = useAboveMiniPlayerOffset();
  const header = topInset + scale(44);
  const room = { width, topInset, header, bars, os: info.os };
  const roomHeight = aboveBars - header - useBottomInset();
  const layer = placeLayer(name, configs, room);
  if (!layer) return null;

  const { order, fits, isRoomHigh }: { order: number; fits?: boolean; isRoomHigh?: boolean } =
    layers[name];
  return (
    <>
      {layer.statusBarColor && <StatusBarGround color={layer.statusBarColor} />}
      <View
        aria-hidden
        style={[styles.layer, { zIndex: order }, isRoomHigh && { height: roomHeight }]}
      >
        <View style={[styles.column, { width }]}>
          {layer.pictures.flatMap(({ source, frame }, index) =>
            tiles(frame, width, windowWidth).map((tile) => (
              <Image
                key={`${name}_${index}_${tile}`}
                source={source}
                resizeMode={fits ? 'contain' : 'stretch'}
                style={[styles.picture, frame, tile !== 0 && shifted(tile, width)]}
              />
            )),
          )}
        </View>
      </View>
    </>
  );
}

/** Repeats a picture that goes from edge to edge, in windows wider than any phone. */
function tiles({ left, width }: PlacedPicture['frame'], room: number, windowWidth: number) {
  const beside = left === 0 && width === room ? Math.ceil((windowWidth / room - 1) / 2) : 0;
  return Array.from({ length: 2 * beside + 1 }, (_, index) => index - beside);
}

/** Mirrors every second one of the repeated pictures, so that no seam shows between them. */
const shifted = (tile: number, width: number) => ({
  left: tile * width,
  transform: [{ scaleX: tile % 2 ? -1 : 1 }],
});

/** Colours the status bar on Android, where the app is drawn behind it. */
function StatusBarGround({ color }: { color: string }) {
  const height = useTopInset();
  const isFocused = usePageFocus();
  if (info.os !== 'android' || !isFocused || height === 0) return null;
  return (
    <Layer level={-1}>
      <View style={{ height, backgroundColor: color, pointerEvents: 'none' }} />
    </Layer>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  column: { flex: 1, alignSelf: 'center' },
  picture: { position: 'absolute' },
});

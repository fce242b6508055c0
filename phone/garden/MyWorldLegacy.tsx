/*
 * Shows a garden map as a picture that fills the window, with invisible pressable areas laid over
 * its buildings. A press is handled by the area's name: the station opens a choice of maps, the
 * farmland opens a picture, and any other name is opened as a route. Choosing a map swaps the
 * picture and its areas together. The areas are measured in a fixed frame, so the stage has to be
 * scaled and shifted just as the picture is cropped, or presses would miss the buildings.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import farmland from '@/assets/pictures/scenes/farmland/farmland.webp';
import { emit } from '@/core/events';
import { MetaLoading } from '@/core/kit/explore/MetaLoading';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Popup } from '@/core/kit/Popup';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels } from '@/core/kit/theme';
import { openRoute, usePageFocus } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';
import { gardenGround } from '@/shared/garden/ground';
import { GARDEN_MAPS, type Destination, type MapName } from '@/shared/garden/maps';
import { units, type Piece, type Pieces } from '@/shared/scenes/pieces';
import { useScene } from '@/shared/scenes/scene';
import { useSceneWidth } from '@/shared/scenes/ScenePage';
import { WayBack } from '@/shared/scenes/Sign';
import { Stage } from '@/shared/scenes/Stage';

const texts = {
  back: ['返回我的家园', '返回我的家園', 'Back to my garden'],
  choose: ['请选择地图', '請選擇地圖', 'Please select map'],
  more: ['更多地图，敬请期待！', '更多地圖，敬請期待！', 'More maps, stay tuned!'],
  default: ['我的家园', '我的家園', 'My Homeland'],
  beijing: ['北京', '北京', 'Beijing'],
} satisfies Texts;

/**
 * The numbers run top, left, width, height, while units takes the left before the top. So [880,
 * 550, 166, 200] lies 550 from the left and 880 from the top, and is 166 wide and 200 high.
 */
const area = (
  [top, left, width, height]: readonly [number, number, number, number],
  name: Piece['name'],
  sound = 'open_door.mp3',
): Piece => ({ at: units(left, top), size: units(width, height), name, sound, isCalm: true });

const station = ['火车站', '火車站', 'Train station'] as const;

/** The frame that the areas are measured by is as high as the picture. */
const FRAME = { width: 1200, height: 2140 };

/**
 * Apart from TrainStation and Farmland, each key is opened as a route, so it has to be spelt as
 * one. The default map's station starts at -100, beyond the frame's left edge; the land clips
 * whatever falls outside the window.
 */
const scenes: Record<MapName, Pieces> = {
  default: {
    MyRoom: area([880, 550, 166, 200], ['小屋', '小屋', 'My room']),
    MyPet: area([930, 870, 150, 153], ['狗窝', '狗窩', 'My dog']),
    MyWorldShop: area([1160, 150, 200, 150], ['商店', '商店', 'Shop']),
    Temple: area([110, 550, 430, 300], ['寺庙', '寺廟', 'Temple']),
    Theatre: area([500, 115, 270, 300], ['剧场', '劇場', 'Theatre']),
    Farmland: area([1180, 500, 246, 150], ['农田', '農田', 'Farmland'], 'press.mp3'),
    TrainStation: area([1620, -100, 540, 240], station, 'press.mp3'),
  },
  beijing: { TrainStation: area([1700, 200, 330, 240], station, 'press.mp3') },
};

/**
 * Gives the order of the choices, default first. The cast is needed because Object.keys is typed
 * as plain strings.
 */
const maps = Object.keys(scenes) as MapName[];

/** The older map: one picture as high as the window, whose buildings can be entered. */
export default function MyWorldLegacy() {
  const t = useTexts(texts);
  const width = useSceneWidth();
  const [shown, setShown] = useState<MapName>('default');
  const [isChoosing, setChoosing] = useState(false);
  const [showsFarmland, setShowsFarmland] = useState(false);
  useWholeWindow();

  // Areas report plain strings, and the cast to Destination switches off the compiler's check. A
  // new area that isn't a route needs a branch of its own before the last line.
  function press(name: string) {
    if (name === 'TrainStation') setChoosing(true);
    else if (name === 'Farmland') setShowsFarmland(true);
    else openRoute(name as Destination);
  }
  return (
    <View style={styles.page}>
      <Land key={shown} map={shown} onPress={press} />
      <WayBack label={t.back} />
      <Popup visible={showsFarmland} onClose={() => setShowsFarmland(false)} color={veil}>
        <Image source={farmland} resizeMode="contain" style={{ width, height: width * 0.7 }} />
      </Popup>
      <Popup
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        label={t.choose}
        color={veil}
        style={styles.choice}
      >
        <View style={styles.panel}>
          <Text role="heading" style={styles.title}>
            {t.choose}
          </Text>
          {maps.map((name) => (
            <Pressable
              role="button"
              key={name}
              aria-label={t[name]}
              onPress={() => {
                // Closes the popup even if the map on show is chosen again; the key then stays the
                // same and the land is not rebuilt.
                setChoosing(false);
                setShown(name);
              }}
              style={({ pressed }) => [styles.row, styles.map, pressed && styles.pressed]}
            >
              <Image source={GARDEN_MAPS[name].icon} style={styles.icon} />
              <Text style={styles.name}>{t[name]}</Text>
            </Pressable>
          ))}
          <View style={styles.row}>
            <Text style={styles.more}>{t.more}</Text>
          </View>
        </View>
      </Popup>
    </View>
  );
}

/** Hides the bars at the foot, which would cover the station. */
function useWholeWindow() {
  const isInFront = usePageFocus();
  // The cleanup runs both when the page loses focus and when it is unmounted, so the bars come
  // back either way. Coming back to the page hides them again.
  useEffect(() => {
    if (!isInFront) return;
    emit('BottomBarDisplay', { display: false });
    return () => emit('BottomBarDisplay', { display: true });
  }, [isInFront]);
}

function Land({ map, onPress }: { map: MapName; onPress: (name: string) => void }) {
  const { height } = useWindowDimensions();
  const width = useSceneWidth();
  const scene = useScene(scenes[map]);
  // Covers the land until the picture has loaded. A failed picture sets it too, or the loading
  // cover would stay for good. The parent's key remounts the land for each map, which sets this
  // back to false.
  const [isDrawn, setDrawn] = useState(false);
  const { image, width: wide, height: high } = GARDEN_MAPS[map];
  // The full height of the picture before cropping, by the same rule as resizeMode cover: it fills
  // the window's height, or more if the width demands it.
  const drawn = Math.max(height, (width * high) / wide);
  // The width of the frame at that height. For a picture of 1200 by 2140 in a window of 400 by
  // 1070, the width would need only 713, so drawn is 1070 and across is 600. The stage's left
  // margin is then (400 - 600) / 2 = -100 and its top margin 0, which centres it like the picture.
  const across = (FRAME.width * drawn) / FRAME.height;
  return (
    <View style={[styles.land, { width, height }]}>
      <Image
        source={image}
        resizeMode="cover"
        isAwaited
        onLoad={() => setDrawn(true)}
        onError={() => setDrawn(true)}
        style={{ position: 'absolute', width, height }}
      />
      <Stage
        scene={scene}
        width={across}
        ratio={FRAME.height / FRAME.width}
        onPress={onPress}
        style={{ marginLeft: (width - across) / 2, marginTop: (height - drawn) / 2 }}
      />
      <MetaLoading visible={!isDrawn} color={colors.inkSoft} backgroundColor={gardenGround} />
    </View>
  );
}

/**
 * Dims the map behind both popups, lightly enough that it stays visible.
 */
const veil = given('rgba(0,0,0,0.3)');

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  land: { alignSelf: 'center', overflow: 'hidden' },
  choice: { paddingBottom: sized(80) },
  panel: {
    ...levels.floating,
    alignItems: 'center',
    padding: sized(20),
    borderRadius: corners.sheet,
  },
  title: { ...given({ fontSize: sized(15.5) }), color: colors.inkSoft },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sized(12),
    width: sized(200),
    height: sized(40),
    marginTop: sized(20),
  },
  map: { borderRadius: corners.card, backgroundColor: colors.leafMist },
  pressed: { opacity: 0.7 },
  icon: { width: sized(32), height: sized(32) },
  name: { ...given({ fontSize: sized(18) }), color: colors.leafInk },
  more: { ...given({ fontSize: sized(15) }), color: colors.inkFaint, textAlign: 'center' },
});

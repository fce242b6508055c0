import { useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import roof from '@/assets/pictures/scenes/temple/header.svg';
import left from '@/assets/pictures/scenes/temple/byobu_left.webp';
import right from '@/assets/pictures/scenes/temple/byobu_right.webp';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import type { ImageSource } from '@/core/kit/images';
import { BOTTOM_TAB_HEIGHT, MINI_PLAYER_HEIGHT } from '@/core/kit/scale';
import { Popup } from '@/core/kit/Popup';
import { useBottomInset, useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { useTexts, type Texts } from '@/core/state/language';
import { useElements } from '@/shared/fortune/useElements';
import { AwaitContext, useScene } from '@/shared/scenes/scene';
import { ScenePage, useSceneWidth } from '@/shared/scenes/ScenePage';
import { ScenePicture } from '@/shared/scenes/ScenePicture';
import { BookShelfAlertBox } from './BookShelfAlertBox';
import { Knocker } from './Knocker';
import { MeritText } from './MeritText';
import { MingLiAlertBox } from './MingLiAlertBox';
import { pieces, placeSteps, riseOfSteps } from './pieces';
import { ShangXiangAlertBox } from './ShangXiangAlertBox';
import { useMerits } from './useMerits';
import { useOffering } from './useOffering';
import { useTempleBooks } from './useTempleBooks';

const texts = { merits: ['今日份功德：', '今日份功德：', "Today's Merit: "] } satisfies Texts;

const isPhone = info.layout === 'phone';

/** Height of the header, and of the bars below the scene. */
const BARS = sized(44) + MINI_PLAYER_HEIGHT + (isPhone ? BOTTOM_TAB_HEIGHT : 80);

type Name = keyof typeof pieces;

/** A temple's hall, where wood is knocked, incense burns and a machine tells the elements of a birth. */
export default function Temple() {
  const t = useTexts(texts);
  const width = useSceneWidth();
  const window = useWindowDimensions();
  const insets = useTopInset() + useBottomInset();
  const scene = useScene<Name>(pieces);
  const [open, setOpen] = useState<Name>();
  const [knocks, setKnocks] = useState(0);
  const merits = useMerits();
  const offering = useOffering();
  const books = useTempleBooks();
  const elements = useElements();

  const place = placeSteps(riseOfSteps(width, window.height - insets - BARS));
  const [, stepsTop] = place.steps;
  useLayoutEffect(() => {
    const { steps, ground } = placeSteps(pieces.steps.at[1] - stepsTop);
    scene.change('steps', { at: steps });
    scene.change('ground', { at: ground });
  }, [scene, stepsTop]);

  function press(name: Name) {
    if (name !== 'woodenFish') return setOpen(name);
    setKnocks(knocks + 1);
    merits.add();
  }
  // Things from near by fit a phone that is held sideways, too.
  const near = Math.min(width, 0.9 * window.height);
  const { label } = useTexts({ label: (open && scene.get(open).name) ?? ['', ''] });
  const close = () => setOpen(undefined);
  const boxes: Partial<Record<Name, () => React.ReactNode>> = {
    byobuLeft: () => <Painting source={left} label={label} width={near} />,
    byobuRight: () => <Painting source={right} label={label} width={near} />,
    mingLiMachine: () => <MingLiAlertBox elements={elements} width={near} />,
    xiangTable: () => <ShangXiangAlertBox offering={offering} width={near} />,
    bookshelf: () => <BookShelfAlertBox books={books} width={near} onClose={close} />,
  };
  return (
    <ScenePage
      scene={scene}
      title={['祈福算命', '祈福算命', 'WuXing']}
      note={t.merits + merits.count}
      isDetail={isPhone}
      roof={
        <AwaitContext value={scene.awaitPicture}>
          <ScenePicture source={roof} style={[styles.roof, { width, height: (width * 7) / 12 }]} />
        </AwaitContext>
      }
      ratio={place.height}
      onPress={press}
    >
      <Knocker knocks={knocks} />
      <MeritText knocks={knocks} place={pieces.woodenFish} />
      <Popup visible={open !== undefined} color={paint.dim} label={label} onClose={close}>
        {open && boxes[open]?.()}
      </Popup>
    </ScenePage>
  );
}

interface PaintingProps {
  source: ImageSource;
  label: string;
  width: number;
}

const Painting = ({ width, ...picture }: PaintingProps) => (
  <View style={styles.mount}>
    <Image {...picture} style={{ width: 0.68 * width, height: (0.68 * width * 4) / 3 }} />
  </View>
);

const paint = given({
  dim: 'rgba(0,0,0,0.3)',
  mount: '#bd6e3d',
});

const styles = StyleSheet.create({
  roof: { position: 'absolute', alignSelf: 'center', bottom: 0 },
  mount: {
    borderWidth: sized(7),
    borderRadius: sized(6),
    borderColor: paint.mount,
    overflow: 'hidden',
  },
});

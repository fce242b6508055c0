import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import background from '@/assets/pictures/scenes/kennel/background.webp';
import ball from '@/assets/pictures/scenes/kennel/ball.svg';
import bed from '@/assets/pictures/scenes/kennel/bed.svg';
import beside from '@/assets/pictures/scenes/kennel/beside.webp';
import bowl from '@/assets/pictures/scenes/kennel/bowl.svg';
import yogaMat from '@/assets/pictures/scenes/kennel/yogaMat.svg';
import { info } from '@/core/device/info';
import { useBottomInset, useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import type { TextRow } from '@/core/state/language';
import { units, type Pieces } from '../pieces';
import { useScene } from '../scene';
import { ScrolledScene, useSceneWidth } from '../ScenePage';
import { Stage } from '../Stage';
import { overflowOf } from './rules';
import { WallClock } from './WallClock';

const ground = { size: units(1200, 2800), fit: 'stretch' } as const;

/** Wall and floor go on beside the room, as tablets are wider. */
const besides: Pieces =
  info.layout === 'tablet'
    ? {
        onTheLeft: { ...ground, at: [-1, 0], picture: beside, isMirrored: true },
        onTheRight: { ...ground, at: [1, 0], picture: beside, isMirrored: true },
      }
    : {};

const pieces: Pieces = {
  ...besides,
  background: { ...ground, at: [0, 0], picture: background },
  bowl: { at: [0.07, 0.87], size: [0.29, 0.26854], picture: bowl },
  ball: { at: [0.78, 1.2], size: [0.12, 0.1504], picture: ball },
  yogaMat: { at: [0.1, 1.34], size: [0.8, 0.152], picture: yogaMat },
  bed: { at: [0.62, 0.9], size: [0.4, 0.28125], picture: bed },
};

const HEADER = sized(44);

interface KennelRoomProps {
  title: TextRow;
  isDetail?: boolean;
  /** Who is at home. */
  children?: ReactNode;
}

/** The dog's room, with a clock that shows the time. */
export function KennelRoom({ title, isDetail, children }: KennelRoomProps) {
  const scene = useScene(pieces);
  const width = useSceneWidth();
  const { height } = useWindowDimensions();
  const taken = useTopInset() + HEADER + useBottomInset();
  const overflow = overflowOf(width, { os: info.os, height, taken });
  return (
    <ScrolledScene
      title={title}
      isDetail={isDetail}
      isReady
      isBeneathHeader
      scrollEnabled={overflow > 0}
      // Begins scrolled down, as the dog and its things are on the floor.
      startsAt={overflow}
    >
      <Stage scene={scene} width={width} ratio={2800 / 1200} style={styles.room}>
        <WallClock />
        {children}
      </Stage>
    </ScrolledScene>
  );
}

const styles = StyleSheet.create({
  // The bed reaches a little beyond the room, where tablets show more of the floor.
  room: { overflow: info.layout === 'phone' ? 'hidden' : 'visible' },
});

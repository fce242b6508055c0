import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { chance } from '@/core/device/chance';
import { useStore } from '@/core/store';
import { createScene } from '@/shared/scenes/scene';
import { ScrolledScene, useSceneWidth } from '@/shared/scenes/ScenePage';
import { Stage } from '@/shared/scenes/Stage';
import { useWords } from '@/shared/scenes/words';
import { lirueStands } from '../productRoom';
import { bossSleeps, doors, pieces, piecesIn, words, type StudioPiece } from './pieces';
import { roomNames, rooms, type Room } from './rooms';
import { useWalk } from './useWalk';

const RATIO = 2048 / 1200;

/** Room between neighbouring rooms, in points. */
const GAP = 10;

/** The veil waits for the first room and the one through its widest door. */
const awaited: readonly Room[] = ['music', 'product'];

function openStudio() {
  const scene = createScene(pieces);
  scene.changeEach(bossSleeps(chance() < 0.5));
  scene.changeEach(lirueStands(chance() < 0.5));
  return scene;
}

/** The house where the music is made: four rooms, whose people go on living while one is away. */
export default function Studio() {
  const [scene] = useState(openStudio);
  useWords('studio', scene, words);
  const isReady = useStore(scene.isReady);
  const width = useSceneWidth();
  const { height } = useWindowDimensions();
  const step = [width + GAP, Math.max(height, width * RATIO)] as const;

  function changePoses(from: Room, to: Room) {
    if (to === 'music') scene.changeEach(bossSleeps(!!scene.get('orvikSleeps').isHidden));
    if (from === 'music' && to === 'product')
      scene.changeEach(lirueStands(!!scene.get('lirue').isHidden));
  }
  const { room, isMoving, enter, drag, moved } = useWalk({ width, step, onLeave: changePoses });

  function press(name: StudioPiece) {
    const to = doors[name];
    if (to) enter(to);
  }

  const shown = roomNames.filter((name) => isReady || awaited.includes(name));
  return (
    <ScrolledScene
      title={['工作室', '工作室', 'Studio']}
      ground={rooms[room].ground}
      band={rooms[room].band}
      isReady={isReady}
      scrollEnabled={!isMoving}
    >
      <GestureDetector gesture={drag}>
        <View collapsable={false} style={[styles.window, { width, minHeight: width * RATIO }]}>
          {/* As large as all rooms together: some devices give no touches to what lies outside. */}
          <Animated.View
            style={[
              styles.house,
              { left: -step[0], top: -step[1], width: 3 * step[0], height: 2 * step[1] },
              moved,
            ]}
          >
            {shown.map((name) => {
              const [across, down] = rooms[name].at;
              const place = { left: (across + 1) * step[0], top: (down + 1) * step[1] };
              return (
                <Stage
                  key={name}
                  scene={scene}
                  names={piecesIn[name]}
                  width={width}
                  ratio={RATIO}
                  isAway={name !== room && !isMoving}
                  onPress={press}
                  style={[styles.room, place]}
                />
              );
            })}
          </Animated.View>
        </View>
      </GestureDetector>
    </ScrolledScene>
  );
}

const styles = StyleSheet.create({
  window: { flexGrow: 1, overflow: 'hidden' },
  house: { position: 'absolute' },
  room: { position: 'absolute' },
});

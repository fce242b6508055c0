/*
 * Draws a flower from coloured rectangles and lets it spring up when its stage changes. The stage
 * is the key of the motion, so each new stage mounts it again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bedFlower } from '@/assets/drawings/draw/bedFlower.mjs';
import { Motion } from '@/core/kit/Motion';
import { Path, Svg } from '@/core/kit/svg';
import type { FlowerId } from './state';

/**
 * Measured in the 32 by 40 view box. [4, 6, 3, 2] becomes the path "M4 6h3v2h-3z".
 */
type Rectangle = [x: number, y: number, width: number, height: number, colour: string];

interface GardenPlantProps {
  flowerId: FlowerId;
  stage?: number;
  width: number;
  height: number;
}

/** A flower on its bed. It springs up when it grows while one looks on. */
export function GardenPlant({ flowerId, stage = 0, width, height }: GardenPlantProps) {
  // Stays at the stage of the first draw: a flower that mounts at 2 stands still, and springs up
  // on reaching 3.
  const [first] = useState(stage);
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.plant}>
      <Motion
        key={stage}
        from={stage === first ? undefined : { scale: 0.7, y: height * 0.15 }}
        to={{}}
        spring={{ tension: 60, friction: 5 }}
      >
        <Svg width={width} height={height} viewBox="0 0 32 40">
          {(bedFlower(flowerId, stage) as Rectangle[]).map(([x, y, wide, high, colour], index) => (
            <Path key={index} d={`M${x} ${y}h${wide}v${high}h${-wide}z`} fill={colour} />
          ))}
        </Svg>
      </Motion>
    </View>
  );
}

const styles = StyleSheet.create({ plant: { pointerEvents: 'none' } });

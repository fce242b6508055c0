/*
 * Shows the beds over a picture of farmland and reports which one is pressed. Columns and rows are
 * stored as parts of the board, so beds and plants follow its measured width. The board keeps only
 * that width itself; the plots, the chosen slot, the notice and the date come from its parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import farmland from '@/assets/pictures/scenes/farmland/farmland-empty.webp';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { LiveText } from '@/core/kit/LiveText';
import { Text } from '@/core/kit/Text';
import { useTexts } from '@/core/state/language';
import { GardenPlant } from './GardenPlant';
import { C, inkOf, Touch } from './look';
import { Reward } from './Reward';
import { stageOf, type GardenPlot } from './state';
import { flowerNames, growthTexts, texts } from './texts';

/** Middles of the beds' columns and rows, and a bed's size, as parts of the board. */
const columns = [0.144, 0.383, 0.619, 0.854];
/**
 * Rows times columns, 3 by 4, gives the number of beds; the slots are counted row by row.
 */
const rows = [0.229, 0.521, 0.792];
const bed = { width: 0.2, height: 0.24 };

interface GardenPlantingBoardProps {
  plots: readonly (GardenPlot | null)[];
  selectedSlot: number;
  disabled: boolean;
  onSelect: (slot: number) => void;
  notice: string;
  /** How often a flower was looked after since the board came up. */
  cared: number;
  /**
   * Looked up among a plot's `wateredDays`, so it must be written in the same form.
   */
  today: string;
}

/** The twelve beds with what grows on them. */
export function GardenPlantingBoard(props: GardenPlantingBoardProps) {
  const { plots, selectedSlot, disabled, onSelect, notice, cared, today } = props;
  const t = useTexts(texts);
  const names = useTexts(flowerNames);
  const stages = Object.values(useTexts(growthTexts));
  // Is 0 until the first layout. The plants wait for it, as their sizes derive from it.
  const [width, setWidth] = useState(0);
  // The same shape as the board's `aspectRatio` of 10 / 7; if one changes, the beds no longer
  // match the picture unless the other does too.
  const height = width * 0.7;

  // Spoken as part of the bed's label. The place of a name in `stages` must be its stage number.
  const stateOf = (plot: GardenPlot | null | undefined) =>
    plot ? `${names[plot.flowerId]} · ${stages[stageOf(plot)]}` : t.emptyPlot;

  return (
    <>
      <View style={styles.board} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <Image source={farmland} resizeMode="contain" style={styles.ground} />
        {rows.flatMap((row, down) =>
          columns.map((column, across) => {
            // The third bed of the second row is 1 * 4 + 2 = 6, and shows the number 7.
            const slot = down * columns.length + across;
            const plot = plots[slot];
            const isSelected = slot === selectedSlot;
            // Turns a middle into a corner. On a board of 500 by 350, the column 0.383 starts at
            // (0.383 - 0.1) * 500 = 141.5 and the bed is 100 wide.
            const place = {
              left: (column - bed.width / 2) * width,
              top: (row - bed.height / 2) * height,
              width: bed.width * width,
              height: bed.height * height,
            };
            // The plant is keyed by when it was planted, so a flower that replaces another mounts
            // anew and does not take the change of stage for growth. The reward is mounted only on
            // the chosen bed.
            return (
              <Touch
                key={slot}
                label={`${t.plot} ${slot + 1} · ${stateOf(plot)}`}
                isChosen={isSelected}
                disabled={disabled}
                onPress={() => onSelect(slot)}
                style={[styles.bed, place, isSelected && styles.selected]}
              >
                {plot?.wateredDays.includes(today) && <View style={styles.wet} />}
                {plot && width > 0 && (
                  <View style={[styles.plant, { bottom: place.height * 0.1 - 2 }]}>
                    <GardenPlant
                      key={plot.plantedAt}
                      flowerId={plot.flowerId}
                      stage={stageOf(plot)}
                      width={place.width * 0.78}
                      height={place.height * 1.1}
                    />
                  </View>
                )}
                {isSelected && <Reward times={cared} icon="leaf" color={pale} />}
                <Text style={[styles.number, isSelected && styles.selectedNumber]}>{slot + 1}</Text>
              </Touch>
            );
          }),
        )}
      </View>
      <View style={styles.hint}>
        <LiveText look="note" numberOfLines={2} style={[inkOf.muted, styles.words]}>
          {notice || t.choosePlot}
        </LiveText>
      </View>
    </>
  );
}

const pale = given('#FFF3D6');

/**
 * `bed` has a transparent border, so that choosing it only colours the border and does not shift
 * what is inside.
 */
const styles = StyleSheet.create({
  board: { width: '100%', aspectRatio: 10 / 7 },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  bed: { position: 'absolute', borderWidth: 2, borderRadius: 5, borderColor: 'transparent' },
  selected: given({ borderColor: '#F5DF9E', backgroundColor: 'rgba(255,226,150,0.22)' }),
  /** Soil stays dark for the day on which it was watered. */
  wet: {
    ...StyleSheet.absoluteFill,
    ...given({ backgroundColor: 'rgba(66,32,18,0.34)' }),
    borderRadius: 8,
  },
  plant: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  number: {
    position: 'absolute',
    right: 3,
    bottom: 1,
    ...given({ fontSize: 10, lineHeight: 13 }),
    color: pale,
    opacity: 0.8,
  },
  selectedNumber: { fontWeight: 'bold', opacity: 1 },
  hint: { height: 36, justifyContent: 'center', backgroundColor: C.paper },
  words: { textAlign: 'center' },
});

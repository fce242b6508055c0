/*
 * Lets one pick a bed on the board and then either care for its flower or choose a seed for it.
 * The panel holds the chosen bed, whether its flower is being replaced, and how often it was
 * watered; the plots themselves come from the garden and change only through its `change`. Below
 * the board stands `Care` for a planted bed and `Seeds` for an empty one or one being replaced.
 * The current date decides whether a flower has had its water.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appState } from '@/core/device/appState';
import { today } from '@/core/device/clock';
import { given } from '@/core/kit/given';
import { showAlert } from '@/core/kit/overlay';
import { playUiSound } from '@/core/kit/playUiSound';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { textsNow, useTexts } from '@/core/state/language';
import { plantFlower, waterFlower } from './actions';
import { GardenPlantingBoard } from './GardenPlantingBoard';
import { useGreatestHeight } from './GardenSheet';
import { Action, C, GardenIcon, inkOf, Touch } from './look';
import { BLOOM_WATERINGS, FLOWER_IDS, stageOf, type FlowerId, type GardenPlot } from './state';
import { flowerNames, flowerNotes, growthTexts, texts } from './texts';
import type { Garden } from './useGarden';

/**
 * How often the date is read again while the panel is open.
 */
const MINUTE = 60_000;

/** Least width of the beds, and the height of all else on their sheet, in points. */
const LEAST_BOARD = 300;
/**
 * Taken off the greatest height before it is turned into a width, as the board is 0.7 times as
 * high as wide. With 740 points the beds may be (740 - 390) / 0.7 = 500 wide; with 500 it would be
 * 157, so the least width of 300 holds.
 */
const BESIDE_BOARD = 390;

/** Today's date, also for someone who stays past midnight. */
function useToday() {
  const [day, setDay] = useState(today);
  useEffect(() => {
    // On the same day this sets an equal string, which React does not draw again.
    const renew = () => setDay(today());
    const timer = setInterval(renew, MINUTE);
    // Timers may stand still while the app is in the background, so a change of the app's state
    // reads the date as well.
    const stop = appState.listen(renew);
    return () => {
      clearInterval(timer);
      stop();
    };
  }, []);
  return day;
}

/** Where flowers are planted and looked after. */
export function FlowersPanel({ garden, slot: first }: { garden: Garden; slot: number }) {
  const { state, change, isBusy, notice, say } = garden;
  const t = useTexts(texts);
  // The slot passed in is only where one starts; later the choice lives here, and a changed prop
  // does not move it.
  const [slot, setSlot] = useState(first);
  const [isReplacing, setReplacing] = useState(false);
  // Goes to the board as the count for the chosen bed's reward.
  const [cared, setCared] = useState(0);
  // A slot outside the list counts as an empty bed.
  const plot = state.plots[slot] ?? null;
  const day = useToday();
  // In a wide and low window the beds leave room for what is done with them.
  const maxWidth = Math.max(LEAST_BOARD, (useGreatestHeight() - BESIDE_BOARD) / 0.7);

  // All that belongs to the former bed goes with it: an open replacement, the count of waterings
  // and the notice. A count left standing would be shown as the new bed's.
  function select(next: number) {
    setSlot(next);
    setReplacing(false);
    setCared(0);
    say(undefined);
  }

  async function water() {
    const result = await change((before) => waterFlower(before, slot));
    // A refused watering makes no sound and does not count.
    if (!result?.changed) return;
    playUiSound(result.status === 'bloomed' ? 'bloom.mp3' : 'water.mp3');
    setCared((times) => times + 1);
  }

  async function plant(flower: FlowerId) {
    if (plot) {
      // Read at the moment of the press, as hooks cannot be called in a handler.
      const { replaceTitle: title, replaceNote: message, cancel, confirmReplace } = textsNow(texts);
      const pressed = await showAlert({ title, message, buttons: [cancel, confirmReplace] });
      // The answer is the button's index: 0 is cancel, 1 confirms. Any other answer leaves the old
      // flower too.
      if (pressed !== 1) return;
    }
    const result = await change((before) => plantFlower(before, slot, flower));
    // If nothing was planted, the seeds stay open for another try.
    if (result?.changed) setReplacing(false);
  }

  // `Seeds` is keyed by slot, so a flower chosen for one bed but not planted is forgotten when one
  // moves to another empty bed.
  return (
    <>
      <View style={[styles.board, { maxWidth }]}>
        <GardenPlantingBoard
          plots={state.plots}
          selectedSlot={slot}
          disabled={isBusy}
          onSelect={select}
          notice={notice ? t[notice] : ''}
          cared={cared}
          today={day}
        />
      </View>
      <Text look="note" style={[inkOf.muted, styles.rule]}>
        {t.flowerRule}
      </Text>
      <View style={styles.bed}>
        {plot && !isReplacing ? (
          <Care
            plot={plot}
            isWatered={plot.wateredDays.includes(day)}
            isBusy={isBusy}
            onWater={() => void water()}
            onReplace={() => {
              // This only swaps `Care` for `Seeds`. The old flower stays on its bed until a new
              // one is planted, and cancelling brings its care back.
              setReplacing(true);
              say(undefined);
            }}
          />
        ) : (
          <Seeds
            key={slot}
            planted={plot?.flowerId}
            isBusy={isBusy}
            onPlant={(flower) => void plant(flower)}
            onCancel={isReplacing ? () => setReplacing(false) : undefined}
          />
        )}
      </View>
    </>
  );
}

interface CareProps {
  plot: GardenPlot;
  isWatered: boolean;
  isBusy: boolean;
  onWater: () => void;
  onReplace: () => void;
}

/**
 * Full bloom comes before today's watering: a flower in bloom reads as bloomed on the day of its
 * last watering too, and either state disables the button.
 */
function Care({ plot, isWatered, isBusy, onWater, onReplace }: CareProps) {
  const t = useTexts(texts);
  const names = useTexts(flowerNames);
  // The place of a name in this list is its stage, so the order of the keys in `growthTexts` must
  // be the order of growth. At stage 2 the dots 0, 1 and 2 are filled.
  const stages = Object.values(useTexts(growthTexts));
  const stage = stageOf(plot);
  const isInBloom = stage === BLOOM_WATERINGS;
  return (
    <>
      <Text look="title" style={[inkOf.ink, styles.middle]}>
        {names[plot.flowerId]}
      </Text>
      <View style={styles.stages}>
        {stages.map((name, index) => (
          <View key={name} style={styles.stage}>
            <View style={[styles.dot, index <= stage && styles.reached]} />
            <Text look="caption" style={index <= stage ? inkOf.green : inkOf.muted}>
              {name}
            </Text>
          </View>
        ))}
      </View>
      <Action
        text={isInBloom ? t.bloomed : isWatered ? t.watered : t.water}
        disabled={isBusy || isInBloom || isWatered}
        onPress={onWater}
      />
      <Touch label={t.replace} disabled={isBusy} onPress={onReplace} style={styles.link}>
        <Text look="note" style={inkOf.green}>
          {t.replace}
        </Text>
      </Touch>
    </>
  );
}

/**
 * Needs a colour for each id in `FLOWER_IDS`.
 */
const seedColours = given({ daisy: '#E9D69B', cosmos: '#CC8F96', sunflower: '#D3AA56' });

interface SeedsProps {
  /** What grows on the bed so far. */
  planted?: FlowerId;
  isBusy: boolean;
  onPlant: (flower: FlowerId) => void;
  onCancel?: () => void;
}

/**
 * A bed being replaced starts with the flower that it has, an empty one with the daisy.
 */
function Seeds({ planted = 'daisy', isBusy, onPlant, onCancel }: SeedsProps) {
  const t = useTexts(texts);
  const names = useTexts(flowerNames);
  const notes = useTexts(flowerNotes);
  // Kept here until the plant button hands it up; touching a card alone changes nothing in the
  // garden.
  const [chosen, setChosen] = useState<FlowerId>(planted);
  return (
    <>
      <Text look="heading" role="heading" style={inkOf.ink}>
        {t.chooseFlower}
      </Text>
      <View style={[styles.seeds, styles.cards]}>
        {FLOWER_IDS.map((flower) => (
          <Touch
            key={flower}
            label={names[flower]}
            isChosen={flower === chosen}
            disabled={isBusy}
            onPress={() => setChosen(flower)}
            style={[styles.seed, flower === chosen && styles.chosen]}
          >
            <GardenIcon name="flower" size={42} color={seedColours[flower]} />
            <Text look="note" style={[inkOf.ink, styles.name]}>
              {names[flower]}
            </Text>
            <Text look="caption" style={[inkOf.muted, styles.middle]}>
              {notes[flower]}
            </Text>
          </Touch>
        ))}
      </View>
      <View style={styles.seeds}>
        {onCancel && (
          <View style={styles.choice}>
            <Action text={t.cancel} secondary disabled={isBusy} onPress={onCancel} />
          </View>
        )}
        <View style={styles.choice}>
          <Action text={t.plant} disabled={isBusy} onPress={() => onPlant(chosen)} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  board: { width: '100%', alignSelf: 'center' },
  rule: { textAlign: 'center', marginBottom: space[16] },
  /** High enough for the seeds, so that the beds stay where they are once one is planted. */
  bed: { minHeight: 204 },
  middle: { textAlign: 'center' },
  stages: { flexDirection: 'row', marginVertical: space[12] },
  stage: { flex: 1, alignItems: 'center', gap: space[4] },
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1, borderColor: C.line },
  reached: { borderColor: C.green, backgroundColor: C.green },
  link: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  seeds: { flexDirection: 'row', gap: space[8] },
  cards: { marginTop: space[12] },
  choice: { flex: 1 },
  seed: {
    flex: 1,
    alignItems: 'center',
    gap: space[4],
    padding: space[8],
    borderWidth: 1.5,
    borderRadius: 8,
    borderColor: C.line,
    backgroundColor: C.white,
  },
  chosen: { borderColor: C.green, backgroundColor: C.pale },
  name: { fontWeight: '600' },
});

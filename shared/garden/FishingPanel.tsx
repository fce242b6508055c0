/*
 * Runs the fishing game as a chain of phases: a cast leads to waiting, a timer to a bite, and
 * reeling in to the catch, whose id is then itself the phase. The catch is recorded through the
 * garden's `change` before it is shown, and the list below is drawn from the garden's state.
 * Giving up or letting go leads back to idle, and a count of casts keeps a late answer from
 * showing a catch after that.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import crucian from '@/assets/pictures/scenes/gardenPanels/crucian.svg';
import float from '@/assets/pictures/scenes/gardenPanels/float.svg';
import koi from '@/assets/pictures/scenes/gardenPanels/koi.svg';
import leaf from '@/assets/pictures/scenes/gardenPanels/leaf.svg';
import minnow from '@/assets/pictures/scenes/gardenPanels/minnow.svg';
import { oneOf } from '@/core/device/chance';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { useReadOut } from '@/core/kit/LiveText';
import { Motion } from '@/core/kit/Motion';
import { PageLoading } from '@/core/kit/PageLoading';
import { playUiSound } from '@/core/kit/playUiSound';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { recordCatch } from './actions';
import { Bobbing } from './Bobbing';
import { Action, C, inkOf } from './look';
import { OriginalMapDetail } from './OriginalMapDetail';
import { Reward } from './Reward';
import { CATCH_IDS, type CatchId } from './state';
import { catchNames, texts } from './texts';
import type { Garden } from './useGarden';
import { useWhenAway } from './whenAway';

/**
 * Keyed by catch id, for the catch in the water as well as for the list, so a new id needs a
 * picture here too.
 */
const pictures = { crucian, koi, minnow, leaf };

/** How long the water stays quiet, in ms. */
const PATIENCE_MS = 6000;

/**
 * As a catch id is a phase too, no catch may be called idle, waiting or ready.
 */
type Phase = 'idle' | 'waiting' | 'ready' | CatchId;

/** Where one sits by the pond, and lets go again what one has caught. */
export function FishingPanel({ garden }: { garden: Garden }) {
  const { state, change, isBusy } = garden;
  const t = useTexts(texts);
  const names = useTexts(catchNames);
  const [phase, setPhase] = useState<Phase>('idle');
  // With phase 'koi' this is 'koi'; in the three phases without a catch it is undefined, which
  // also hides the release button.
  const caught = phase === 'idle' || phase === 'waiting' || phase === 'ready' ? undefined : phase;
  useReadOut(phase === 'ready' ? t.ready : caught && names[caught]);
  /** What was let go last, and now leaves. */
  const [leaving, setLeaving] = useState<CatchId>();
  /** Counts the casts, as one that was given up catches nothing. */
  const cast = useRef(0);

  // Leaving the waiting phase or the panel clears the timer, so a cast that was given up never
  // turns to ready.
  useEffect(() => {
    if (phase !== 'waiting') return;
    const timer = setTimeout(() => {
      playUiSound('water.mp3');
      setPhase('ready');
    }, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  // Raising the count is what tells a `reel` still under way that its cast is over. A new cast
  // does not raise it; only coming to rest does.
  function rest() {
    cast.current++;
    setPhase('idle');
    setLeaving(undefined);
  }
  useWhenAway(rest);

  // The order matters: `rest` empties `leaving`, so the catch must be set after it. `caught` still
  // holds this render's value although the phase has just been set to idle.
  function letGo() {
    rest();
    playUiSound('water.mp3');
    setLeaving(caught);
  }

  async function reel() {
    // Taken before the wait, to be compared with the count after it.
    const mine = cast.current;
    // Drawn once outside the callback, so that what is recorded and what is shown are the same.
    const found = oneOf(CATCH_IDS)!;
    const result = await change((before) => recordCatch(before, found));
    // Without a change the phase stays ready and one can reel again. If the panel came to rest
    // meanwhile, the recorded catch is not taken back, but the water stays idle.
    if (!result?.changed || mine !== cast.current) return;
    playUiSound('bubble.mp3');
    setPhase(found);
  }

  // The live region is there in every phase and only its content changes, since screen readers
  // announce reliably only what changes within a region they already know. A catch that leaves is
  // drawn only while nothing is caught, so it mounts anew, and floats off from the start, each
  // time one is let go.
  return (
    <>
      <Text look="note" style={[inkOf.muted, styles.intro]}>
        {t.fishingIntro}
      </Text>
      <OriginalMapDetail place="fishing">
        {caught ? (
          <Motion from={{ scale: 0.4, y: 30 }} to={{}} spring={{ tension: 70, friction: 6 }}>
            <Image source={pictures[caught]} style={styles.catch} />
          </Motion>
        ) : (
          <Bobbing manner={phase === 'ready' ? 'pulled' : phase === 'waiting' ? 'calm' : 'still'}>
            <Image source={float} style={styles.float} />
          </Bobbing>
        )}
        {leaving && !caught && (
          <Motion
            to={{ x: -110, y: 18, scale: 0.7, opacity: 0 }}
            from={{}}
            ms={1200}
            style={styles.leaving}
          >
            <Image source={pictures[leaving]} style={styles.catch} />
          </Motion>
        )}
        <Reward times={caught ? 1 : 0} icon={caught === 'leaf' ? 'leaf' : 'wish'} color={C.white} />
      </OriginalMapDetail>

      <View style={styles.phase}>
        <View aria-live="polite" style={[styles.said, phase !== 'idle' && styles.saying]}>
          {phase === 'waiting' && <PageLoading label={t.waiting} color={C.green} />}
          {phase === 'ready' && (
            <Text look="body" style={inkOf.ink}>
              {t.ready}
            </Text>
          )}
          {caught && (
            <>
              <Text look="title" style={inkOf.ink}>
                {names[caught]}
              </Text>
              <Text look="note" style={[inkOf.muted, styles.note]}>
                {caught === 'leaf' ? t.leafNote : t.fishNote}
              </Text>
            </>
          )}
        </View>
        {phase === 'idle' && <Action text={t.cast} onPress={() => setPhase('waiting')} />}
        {phase === 'ready' && (
          <Action text={t.reel} disabled={isBusy} onPress={() => void reel()} />
        )}
        {caught && <Action text={caught === 'leaf' ? t.fishAgain : t.release} onPress={letGo} />}
      </View>

      <Text look="heading" role="heading" style={[inkOf.ink, styles.heading]}>
        {t.encounters}
      </Text>
      <View style={styles.encounters}>
        {state.fishCollection.length === 0 && (
          <Text look="note" style={inkOf.muted}>
            {t.noEncounters}
          </Text>
        )}
        {state.fishCollection.map(({ id, count }) => (
          <View key={id} style={styles.row}>
            <Image source={pictures[id]} style={styles.small} />
            <Text look="body" style={[inkOf.ink, styles.name]}>
              {names[id]}
            </Text>
            <Text look="note" style={inkOf.muted}>{`× ${count}`}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

const sizes = given({ catch: 72, small: 28, float: { width: 12, height: 47 } });

/**
 * Also sets the least height of the list, two rows or 88 points, so the first two kinds do not
 * lengthen the page.
 */
const ROW_HEIGHT = 44;

/**
 * `leaving` is taken out of the flow so that the float does not move aside for the catch that
 * drifts away.
 */
const styles = StyleSheet.create({
  intro: { marginBottom: space[12] },
  leaving: { position: 'absolute' },
  catch: { width: sizes.catch, height: sizes.catch },
  float: { ...sizes.float, transform: [{ rotate: '12deg' }] },
  /** High enough for the most that is said, so that the water stays where it is. */
  phase: { justifyContent: 'center', minHeight: 132 },
  said: { alignItems: 'center', justifyContent: 'center', gap: space[4] },
  saying: { flexGrow: 1 },
  note: { textAlign: 'center' },
  heading: { marginTop: space[24], marginBottom: space[8] },
  encounters: { minHeight: 2 * ROW_HEIGHT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: ROW_HEIGHT,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: C.line,
  },
  small: { width: sizes.small, height: sizes.small },
  name: { flex: 1 },
});

/*
 * Draws a sleeping dog that breathes through a loop of pictures and answers touches with a sound,
 * the next of its lines and now and then a surprise. A touch goes through countTouch, which
 * decides whether the surprise is due; the phase kept in state then drives the Motion element, and
 * two timers carry it on until it is away again. Positions are parts of the stage width, which
 * useMeasure turns into points.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import shit from '@/assets/pictures/scenes/kennel/shit.svg';
import frame1 from '@/assets/pictures/scenes/kennel/sleepOnMat1.svg';
import frame2 from '@/assets/pictures/scenes/kennel/sleepOnMat2.svg';
import frame3 from '@/assets/pictures/scenes/kennel/sleepOnMat3.svg';
import frame4 from '@/assets/pictures/scenes/kennel/sleepOnMat4.svg';
import { useReducedMotion } from '@/core/device/reducedMotion';
import { Motion } from '@/core/kit/Motion';
import { playUiSound } from '@/core/kit/playUiSound';
import { useTexts } from '@/core/state/language';
import { Bouncing } from '../Bouncing';
import { useMeasure } from '../measure';
import type { Bubble, Line } from '../pieces';
import { ScenePicture } from '../ScenePicture';
import { SpeechBubble } from '../SpeechBubble';
import { useSpeech } from '../useSpeech';
import { countTouch } from './rules';

/**
 * Both numbers count widths, so the second may exceed 1: on a stage 390 points wide the dog lies
 * 148.2 from the left and 485.55 from the top.
 */
const place = { at: [0.38, 1.245], size: [0.3, 0.228] } as const;
const bubble: Bubble = { tail: 'bottomLeft', tip: [0.228, 0.002], width: 0.25 };

const breaths = [frame1, frame2, frame3, frame4];
const BREATH_MS = 1200;

/**
 * Ends at [1, 1], so that the dog gets its own shape back after the jump.
 */
const squash = [
  [0.95, 1.08],
  [1.05, 0.95],
  [1, 1],
] as const;

/** The sleeping dog takes a breath in four pictures. */
function Breathing() {
  const [current, setCurrent] = useState(0);
  const standsStill = useReducedMotion();
  useEffect(() => {
    if (standsStill) return;
    // Wraps from the last picture to the first: 0, 1, 2, 3, 0, so one whole breath takes 4.8
    // seconds.
    const timer = setInterval(() => setCurrent((index) => (index + 1) % breaths.length), BREATH_MS);
    return () => clearInterval(timer);
  }, [standsStill]);
  // All pictures stay mounted on top of each other and only their opacity changes, so a breath
  // never has to wait for a picture to mount.
  return breaths.map((picture, index) => (
    <ScenePicture
      key={index}
      source={picture}
      resizeMode="stretch"
      style={[StyleSheet.absoluteFill, styles.whole, index !== current && styles.unseen]}
    />
  ));
}

/** What the dog may leave beside itself: how long it comes, lies and goes, in ms. */
const leaving = { comes: 200, lies: 3000, goes: 700 };

type Phase = 'away' | 'there' | 'going';

interface SleepingDogProps {
  says: readonly Line[];
  /** After how many touches the next one has a surprise. */
  patience: number;
}

/** Yinyin on her mat. She talks in her sleep when touched. */
export function SleepingDog({ says, patience }: SleepingDogProps) {
  const { place: placed, width } = useMeasure();
  const { label } = useTexts({ label: ['茵茵', '茵茵', 'Yinyin'] });
  const { spoken, speak } = useSpeech({ lines: says });
  // A ref, since nothing drawn depends on the number of touches.
  const counted = useRef(0);
  // The count rises with each surprise. It restarts the timers even when a new surprise comes
  // while the last one still lies there and the phase stays the same.
  const [surprise, setSurprise] = useState<{ phase: Phase; count: number }>({
    phase: 'away',
    count: 0,
  });
  const { phase, count } = surprise;

  useEffect(() => {
    if (count === 0) return;
    // Keeps the count as it is: a changed one would run the effect again and clear the timer that
    // is still due.
    const become = (next: Phase) => setSurprise({ phase: next, count });
    const timers = [
      setTimeout(() => become('going'), leaving.lies),
      setTimeout(() => become('away'), leaving.lies + leaving.goes),
    ];
    return () => timers.forEach(clearTimeout);
  }, [count]);

  function touch() {
    playUiSound('bubble.mp3');
    const next = countTouch(counted.current, patience);
    counted.current = next.counted;
    if (next.isSurprise) setSurprise({ phase: 'there', count: count + 1 });
    speak();
  }

  const [left, top] = place.at;
  // True while going as well, so the surprise fades where it lies. It moves back and shrinks only
  // once away, in 0 ms and already invisible.
  const isOut = phase !== 'away';
  return (
    <>
      <Bouncing label={label} jump={squash} place={placed(place)} onPress={touch}>
        <Breathing />
      </Bouncing>
      <Motion
        to={{
          opacity: phase === 'there' ? 1 : 0,
          x: isOut ? -0.1 * width : 0,
          y: isOut ? -0.02 * width : 0,
          scale: isOut ? 1 : 0.2,
        }}
        ms={{ there: leaving.comes, going: leaving.goes, away: 0 }[phase]}
        style={[placed({ at: [left + 0.03, top + 0.05], size: [0.04, 0.04] }), styles.surprise]}
      >
        <ScenePicture source={shit} style={styles.whole} />
      </Motion>
      <SpeechBubble spoken={spoken} bubble={bubble} at={place.at} />
    </>
  );
}

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%' },
  unseen: { opacity: 0 },
  surprise: { pointerEvents: 'none' },
});

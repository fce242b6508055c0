import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useClosesWithPage } from '@/core/navigation/belonging';
import { Guard } from '@/core/navigation/Guard';
import { useTexts } from '@/core/state/language';

import { ActionSheet } from './ActionSheet';
import { Backdrop, spoken } from './Backdrop';
import { DialogBox } from './DialogBox';
import { given } from './given';
import { LeavingContext } from './leaving';
import { useReadOut } from './LiveText';
import { Motion } from './Motion';
import { useOverlay, type AlertOptions, type Overlay } from './overlay';
import { overlayTexts } from './overlayTexts';
import { sized } from './sized';
import { Text } from './Text';
import { ToastBubble } from './ToastBubble';
import { ToastPlace } from './ToastPlace';
import { colors, corners, space } from './theme';

interface Shown {
  id: number;
  content: ReactNode;
  isLeaving?: boolean;
}

/** What is open, from back to front. */
function shownOf({ layers, loadings, questions: [question] }: Overlay): Shown[] {
  const loading = loadings.at(-1);
  const shown: Shown[] = [...layers];
  if (loading) shown.push({ id: loading.id, content: <Waiting {...loading} /> });
  if (question) {
    const { id, kind } = question;
    const content = kind === 'alert' ? <Alert {...question} /> : <ActionSheet {...question} />;
    shown.push({ id, content });
  }
  return shown;
}

/** Adds what has just been closed, each at its old place. What opens next takes its place at once. */
function withLeaving(before: readonly Shown[], now: Shown[]) {
  if (now.some(({ id }) => !before.some((one) => one.id === id))) return now;
  const all = [...now];
  before.forEach((one, place) => {
    if (!now.some(({ id }) => id === one.id)) all.splice(place, 0, { ...one, isLeaving: true });
  });
  return all;
}

/** Alerts, toasts, menus and the waiting sign, over the app. */
export default function OverlayLayers() {
  const overlay = useOverlay();
  const [drawn, setDrawn] = useState({ overlay, shown: shownOf(overlay) });
  if (drawn.overlay !== overlay)
    setDrawn({ overlay, shown: withLeaving(drawn.shown, shownOf(overlay)) });
  const drop = (gone: number) =>
    setDrawn(({ shown, ...last }) => ({
      ...last,
      shown: shown.filter(({ id, isLeaving }) => id !== gone || !isLeaving),
    }));
  const { toast } = overlay;
  const front = drawn.shown.findLastIndex(({ isLeaving }) => !isLeaving);
  return (
    <View style={styles.root}>
      {drawn.shown.map(({ id, content, isLeaving = false }, index) => (
        <Fading key={id} isLeaving={isLeaving} isBehind={index < front} onGone={() => drop(id)}>
          <Guard fallback={() => null}>{content}</Guard>
        </Fading>
      ))}
      {toast && (
        <ToastPlace place={toast.place}>
          <ToastBubble key={toast.id} {...toast} />
        </ToastPlace>
      )}
    </View>
  );
}

interface FadingProps {
  isLeaving: boolean;
  /** True when another window lies in front. */
  isBehind: boolean;
  onGone: () => void;
  children: ReactNode;
}

const LEAVE_MS = 160;

/** Lets go of touches, keys and screen readers as soon as it is closed, and only then fades. */
function Fading({ isLeaving, isBehind, onGone, children }: FadingProps) {
  const drop = useEffectEvent(onGone);
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => drop(), LEAVE_MS);
    return () => clearTimeout(timer);
  }, [isLeaving]);
  return (
    <Motion
      to={{ opacity: isLeaving ? 0 : 1 }}
      ms={isLeaving ? LEAVE_MS : 0}
      aria-hidden={isLeaving || undefined}
      // Keeps screen readers of devices in the window in front; browsers need no help with that. On
      // iPhones even an `aria-hidden` that is `false` would outweigh it.
      accessibilityElementsHidden={isBehind}
      importantForAccessibility={isBehind ? 'no-hide-descendants' : 'auto'}
      // Android would let the page shine through where a window lies on its veil.
      needsOffscreenAlphaCompositing={isLeaving}
      style={[styles.layer, isLeaving && styles.leaving]}
    >
      <LeavingContext value={isLeaving}>{children}</LeavingContext>
    </Motion>
  );
}

type AlertProps = AlertOptions & { answer: (index: number) => void };

function Alert({ title, message, buttons = [], closesOutside = false, answer }: AlertProps) {
  const texts = useTexts(overlayTexts);
  const shown = (buttons.length ? buttons : [texts.ok]).map((button, index, all) => {
    if (typeof button !== 'string') return button;
    const isAction = index === all.length - 1;
    return { text: button, bold: isAction, color: isAction ? colors.leaf : undefined };
  });
  const dismiss = () => answer(shown.length === 1 ? 0 : -1);
  useClosesWithPage(true, () => answer(-1));
  return (
    <Backdrop
      label={spoken(title, message)}
      onTouchOutside={closesOutside ? dismiss : undefined}
      onBack={closesOutside ? undefined : dismiss}
      onEscape={dismiss}
    >
      <DialogBox title={title} message={message} buttons={shown} onPress={answer} />
    </Backdrop>
  );
}

function Waiting({ text, color = paint.veil }: { text: string; color?: string }) {
  const texts = useTexts(overlayTexts);
  useReadOut(text);
  return (
    <Backdrop color={color} label={text || texts.wait}>
      <View style={styles.waiting} aria-live="polite">
        <ActivityIndicator color={colors.paper} size="large" />
        {!!text && (
          <Text look="note" ink="white" style={styles.waitingText}>
            {text}
          </Text>
        )}
      </View>
    </Backdrop>
  );
}

const paint = given({ veil: 'rgba(0,0,0,0.08)', waiting: 'rgba(0,0,0,0.76)' });

const styles = StyleSheet.create({
  root: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'box-none' },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  leaving: { pointerEvents: 'none' },
  waiting: {
    minWidth: sized(104),
    maxWidth: '80%',
    padding: space[24],
    gap: space[12],
    alignItems: 'center',
    borderRadius: corners.card,
    backgroundColor: paint.waiting,
  },
  waitingText: { textAlign: 'center' },
});

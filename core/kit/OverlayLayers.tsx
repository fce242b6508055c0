import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useClosesWithPage } from '@/core/navigation/belonging';
import { Guard } from '@/core/navigation/Guard';
import { useTexts } from '@/core/state/language';

import { ActionSheet } from './ActionSheet';
import { Backdrop, spoken } from './Backdrop';
import { DialogBox } from './DialogBox';
import { given } from './given';
import { useReadOut } from './LiveText';
import { useOverlay, type AlertOptions } from './overlay';
import { overlayTexts } from './overlayTexts';
import { sized } from './sized';
import { Text } from './Text';
import { ToastBubble } from './ToastBubble';
import { ToastPlace } from './ToastPlace';
import { colors, corners, space } from './theme';

/** Alerts, toasts, menus and the waiting sign, over the app. */
export default function OverlayLayers() {
  const { layers, loadings, questions, toast } = useOverlay();
  const question = questions[0];
  const loading = loadings.at(-1);
  return (
    <View style={styles.root}>
      {layers.map((layer) => (
        <View key={layer.id} style={styles.layer}>
          <Guard fallback={() => null}>{layer.content}</Guard>
        </View>
      ))}
      {loading && <Waiting {...loading} />}
      {question?.kind === 'alert' && <Alert key={question.id} {...question} />}
      {question?.kind === 'sheet' && <ActionSheet key={question.id} {...question} />}
      {toast && (
        <ToastPlace place={toast.place}>
          <ToastBubble key={toast.id} {...toast} />
        </ToastPlace>
      )}
    </View>
  );
}

type AlertProps = AlertOptions & { answer: (index: number) => void };

function Alert({ title, message, buttons = [], dismissible = true, answer }: AlertProps) {
  const texts = useTexts(overlayTexts);
  const shown = (buttons.length ? buttons : [texts.ok]).map((button, index, all) => {
    if (typeof button !== 'string') return button;
    const isAction = index === all.length - 1;
    return { text: button, bold: isAction, color: isAction ? colors.leaf : undefined };
  });
  const dismiss = () => answer(shown.length === 1 ? 0 : -1);
  useClosesWithPage(dismissible, () => answer(-1));
  return (
    <Backdrop label={spoken(title, message)} onBack={dismissible ? dismiss : undefined}>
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

import { StyleSheet, useWindowDimensions } from 'react-native';
import { info } from '@/core/device/info';
import { Backdrop } from '@/core/kit/Backdrop';
import { DialogBox } from '@/core/kit/DialogBox';
import { given } from '@/core/kit/given';
import { Pressable } from '@/core/kit/Pressable';
import { ScrollView } from '@/core/kit/ScrollView';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useLazy } from '@/core/navigation/useLazy';
import { useTexts } from '@/core/state/language';
import { useStore } from '@/core/store';
import { buttonsOf, type Consent } from './consent';
import { Request } from './Request';
import { texts } from './texts';

const isTablet = info.layout === 'tablet';
const canDecline = isTablet || info.os === 'android';
const buttonColors = given({ exit: '#808080', back: '#000000', agree: '#45a0d9' });

/** Loaded as soon as the dialog shows, so that a press on a link finds it there. */
const loadLegalText = () => import('@/shared/legal/LegalText');

/** Covers the whole app until the listener has agreed to the terms. */
export function ConsentDialog({ consent }: { consent: Consent }) {
  const { page } = useStore(consent.state);
  const legalText = useLazy(loadLegalText);
  const t = useTexts(texts);
  const { width, height } = useWindowDimensions();
  const isPortrait = height >= width;
  const buttons = buttonsOf(page, canDecline);
  const presses = {
    exit: consent.decline,
    back: () => consent.open('request'),
    agree: consent.agree,
  };

  return (
    <Backdrop label={t[page]}>
      <DialogBox
        title={t[page]}
        buttons={buttons.map((name) => ({
          text: t[name],
          color: buttonColors[name],
          bold: name === 'agree',
        }))}
        onPress={(index) => presses[buttons[index]!]()}
        style={[styles.box, isTablet && (isPortrait ? styles.portrait : styles.landscape)]}
        titleStyle={styles.title}
        buttonTextStyle={isTablet && styles.tabletButton}
      >
        {page === 'request' ? (
          <Request consent={consent} />
        ) : (
          <ScrollView
            key={page}
            style={[styles.document, { maxHeight: height * 0.4 }]}
            contentContainerStyle={styles.documentEnd}
          >
            {legalText.component && <legalText.component document={page} style={styles.reading} />}
            {legalText.hasFailed && <Retry onPress={legalText.retry} />}
          </ScrollView>
        )}
      </DialogBox>
    </Backdrop>
  );
}

function Retry({ onPress }: { onPress: () => void }) {
  const { failed } = useTexts(texts);
  return (
    <Pressable role="button" onPress={onPress}>
      <Text style={styles.reading}>{failed}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { width: sized(322), borderRadius: 10 },
  portrait: { width: '63%' },
  landscape: { width: 'auto', minWidth: 460, maxWidth: 620 },
  title: given({ fontSize: sized(18) }),
  tabletButton: given({ fontSize: 18 }),
  // Moved down a little, so that the text scrolls up to the line above the buttons.
  document: { marginTop: space[12], marginBottom: -space[16], paddingHorizontal: space[24] },
  documentEnd: { paddingBottom: space[16] },
  reading: given({ fontSize: sized(16), lineHeight: sized(24), color: 'black' }),
});

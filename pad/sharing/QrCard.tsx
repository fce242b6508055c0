import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Motion } from '@/core/kit/Motion';
import { Popup } from '@/core/kit/Popup';
import { Text } from '@/core/kit/Text';
import { levels } from '@/core/kit/theme';
import { usePresence } from '@/core/kit/usePresence';
import { useTexts } from '@/core/state/language';
import { QrCode } from '@/shared/sharing/QrCode';
import { texts } from '@/shared/sharing/texts';

const FADE_MS = 180;
const CODE_SIZE = 160;

export interface QrCardProps {
  visible: boolean;
  link: string;
  onClose: () => void;
}

/** A link as a code for a phone to scan, over the dimmed window. A touch anywhere closes it. */
export default function QrCard({ visible, link, onClose }: QrCardProps) {
  const words = useTexts(texts);
  const { height } = useWindowDimensions();
  const isThere = usePresence(visible, FADE_MS);
  return (
    <Popup visible={isThere} onClose={onClose} label={words.code} style={styles.window}>
      <Motion
        from={{ opacity: 0 }}
        to={{ opacity: visible ? 1 : 0 }}
        ms={FADE_MS}
        style={styles.shade}
      >
        <View style={[styles.card, { top: height * 0.42 - 80 }]}>
          <QrCode text={link} size={CODE_SIZE} label={words.code} />
          <Text look="note" ink="faint" style={styles.hint}>
            {words.scanCode}
          </Text>
        </View>
      </Motion>
    </Popup>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'stretch' },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: given('rgba(0,0,0,0.4)'),
    pointerEvents: 'none',
  },
  card: {
    position: 'absolute',
    paddingTop: 24,
    paddingBottom: 16,
    paddingHorizontal: 26,
    borderRadius: 8,
    ...levels.floating,
  },
  hint: {
    marginTop: 8,
    textAlign: 'center',
    ...given({ fontSize: 13, lineHeight: 18 }),
  },
});

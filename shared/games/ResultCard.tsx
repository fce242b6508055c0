/*
 * Draws a game's result as a card over a veil: a title between two coloured rules, a line of text
 * and two buttons. It holds no state, so the caller shows it by mounting it and takes it away in
 * answer to the callbacks. Going back and the first button run the same callback, while the second
 * button asks for another round.
 */
import { StyleSheet, View } from 'react-native';
import { Backdrop } from '@/core/kit/Backdrop';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Motion } from '@/core/kit/Motion';
import { readableInk } from '@/core/kit/readableInk';
import { Text } from '@/core/kit/Text';
import { colors, levels } from '@/core/kit/theme';

/**
 * The rules take the accent as it is, but the title takes it through `readableInk`, so the two may
 * differ in shade.
 */
export interface ResultInfo {
  title: string;
  subTitle: string;
  /** Colour of the title and the lines beside it. */
  accent: string;
}

interface ResultCardProps {
  result: ResultInfo;
  /**
   * An upper limit, not a fixed size. In a place 320 wide, the padding of 22 on either side leaves
   * a card of 276.
   */
  width?: number;
  onClose: () => void;
  onRestart: () => void;
}

/** How a game ended. It covers the game alone, so that the header above stays in reach. */
export const ResultCard = ({ result, width = 330, onClose, onRestart }: ResultCardProps) => (
  <Backdrop color={colors.veil} label={result.title} onBack={onClose} style={styles.place}>
    <Motion
      from={{ opacity: 0, scale: 0.94 }}
      to={{}}
      ms={200}
      style={[styles.card, { maxWidth: width }]}
    >
      <View style={styles.heading}>
        <View style={[styles.rule, { backgroundColor: result.accent }]} />
        <Text role="heading" style={[styles.title, { color: readableInk(result.accent) }]}>
          {result.title}
        </Text>
        <View style={[styles.rule, { backgroundColor: result.accent }]} />
      </View>
      <Text ink="soft" style={styles.subTitle}>
        {result.subTitle}
      </Text>
      <View style={styles.buttons}>
        <Button label="确定" onPress={onClose} style={styles.button} />
        <Button kind="main" label="再来一局" onPress={onRestart} style={styles.button} />
      </View>
    </Motion>
  </Backdrop>
);

/**
 * Both rules have `flex: 1` and share what the title leaves, which keeps the title in the middle.
 */
const styles = StyleSheet.create({
  place: { padding: 22, zIndex: 3 },
  card: {
    width: '100%',
    padding: 22,
    ...levels.floating,
    borderRadius: 20,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rule: { flex: 1, height: 1.2, opacity: 0.4 },
  title: given({ fontSize: 24, fontWeight: '900' }),
  subTitle: { marginTop: 10, textAlign: 'center', ...given({ fontSize: 14, lineHeight: 21 }) },
  buttons: { marginTop: 20, flexDirection: 'row', gap: 10 },
  button: { flex: 1, paddingHorizontal: 8 },
});

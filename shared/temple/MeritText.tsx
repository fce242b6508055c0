import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { glow } from '@/core/kit/glow';
import { Motion } from '@/core/kit/Motion';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { useTexts, type Texts } from '@/core/state/language';
import { useMeasure } from '@/shared/scenes/measure';
import type { Place } from '@/shared/scenes/pieces';

const texts = { merit: ['功德+1', '功德+1', 'Merit +1'] } satisfies Texts;

const RISE_MS = 600;
const FADE_MS = 500;

/** The word that rises from the wooden fish at each knock, anew for every one of them. */
export function MeritText({ knocks, place: fish }: { knocks: number; place: Place }) {
  const t = useTexts(texts);
  const { place, width } = useMeasure();
  if (knocks === 0) return null;
  return (
    <View aria-hidden style={[place(fish), styles.place]}>
      <Motion key={knocks} from={{ y: 0 }} to={{ y: -0.08 * width }} ms={RISE_MS}>
        <Motion from={{ opacity: 1 }} to={{ opacity: 0 }} ms={FADE_MS}>
          <Text style={styles.words}>{t.merit}</Text>
        </Motion>
      </Motion>
    </View>
  );
}

const look = given({ fontSize: sized(14), color: '#b65400' });

const styles = StyleSheet.create({
  place: { alignItems: 'center', pointerEvents: 'none' },
  /** The glow keeps the words apart from the green of the carpet. */
  words: {
    ...look,
    fontWeight: 'bold',
    ...glow(colors.page, 4),
  },
});

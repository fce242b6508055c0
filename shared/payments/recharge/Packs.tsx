import { StyleSheet, View } from 'react-native';
import { formatPrice } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { coinText } from '../money';
import type { CoinPackRecord } from './records';
import { rechargeTexts } from './texts';

interface PacksProps {
  packs: readonly CoinPackRecord[];
  chosen: CoinPackRecord | undefined;
  onChoose: (pack: CoinPackRecord) => void;
}

/** The packs of coins, three in a row. */
export function Packs({ packs, chosen, onChoose }: PacksProps) {
  const t = useTexts(rechargeTexts);
  return (
    <View role="radiogroup" aria-label={t.coins} style={styles.packs}>
      {packs.map((pack) => {
        const isChosen = pack === chosen;
        const weight = isChosen && styles.heavy;
        return (
          <View key={pack.product_id} style={styles.third}>
            <Pressable
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(pack)}
              style={[styles.pack, isChosen && styles.chosen]}
            >
              <Text look="heading" ink={isChosen ? 'brass' : 'ink'} style={weight}>
                {coinText(pack.coin_count)} <Text look="note">{t.coins}</Text>
              </Text>
              <Text look="note" ink={isChosen ? 'ink' : 'soft'} style={weight}>
                ¥ {formatPrice(pack.price)}
              </Text>
              {pack.slogan !== '' && (
                <Text look="caption" ink="faint" style={styles.slogan}>
                  {pack.slogan}
                </Text>
              )}
            </Pressable>
          </View>
        );
      })}
    </View>
  );
}

const gap = space[8];

const styles = StyleSheet.create({
  packs: { flexDirection: 'row', flexWrap: 'wrap', margin: -gap / 2 },
  third: { width: `${100 / 3}%`, padding: gap / 2 },
  pack: {
    ...levels.card,
    flexGrow: 1,
    minHeight: given(96),
    alignItems: 'center',
    gap: space[4],
    paddingVertical: space[16],
    paddingHorizontal: space[4],
  },
  chosen: { backgroundColor: colors.brassMist, borderColor: colors.brass, borderWidth: 1 },
  heavy: { fontWeight: 'bold' },
  slogan: { textAlign: 'center' },
});

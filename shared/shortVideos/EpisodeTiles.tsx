import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Path, Svg } from '@/core/kit/svg';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useLanguage } from '@/core/state/language';

interface EpisodeTilesProps {
  /** Names of the episodes, in order. */
  labels: readonly string[];
  /** Index of the episode that is being watched. */
  index: number;
  onChoose: (index: number) => void;
}

const HEIGHT = 32;
const POINT = 7;

/**
 * Outline of a ribbon with a point at its right end. Ribbons after the first have a notch for the
 * point before them.
 */
const ribbon = (width: number, isFirst: boolean) => {
  const right = width - POINT - 1;
  const notch = isFirst ? '' : `L${POINT + 1} ${HEIGHT / 2}`;
  return `M1 1H${right}L${width - 1} ${HEIGHT / 2}L${right} ${HEIGHT - 1}H1${notch}Z`;
};

/** Episodes side by side, to choose from. */
export function EpisodeTiles({ labels, index: chosen, onChoose }: EpisodeTilesProps) {
  const isWide = useLanguage() === 'ENG';
  const width = isWide ? 100 : 86;
  return (
    <View role="radiogroup" style={styles.tiles}>
      {labels.map((label, index) => {
        const isChosen = index === chosen;
        return (
          <Pressable
            key={index}
            role="radio"
            aria-checked={isChosen}
            aria-label={label}
            onPress={() => onChoose(index)}
            hitSlop={{ top: sized(2), bottom: sized(2) }}
            style={({ pressed }) => [{ width: sized(width) }, pressed && styles.pressed]}
          >
            <Svg width={sized(width)} height={sized(HEIGHT)} viewBox={`0 0 ${width} ${HEIGHT}`}>
              <Path
                d={ribbon(width, index === 0)}
                fill={isChosen ? colors.leafMist : colors.paper}
                stroke={isChosen ? colors.leaf : colors.line}
                strokeWidth={1}
                strokeLinejoin="round"
              />
            </Svg>
            <View style={[styles.words, { width: sized(isWide ? 96 : 80) }]}>
              <Text
                numberOfLines={1}
                ink={isChosen ? 'ink' : 'soft'}
                style={[styles.label, isChosen && styles.chosen]}
              >
                {label}
              </Text>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space[12] },
  words: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    paddingLeft: sized(8),
    paddingRight: sized(1),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: given({ fontSize: sized(14) }),
  chosen: { fontWeight: 'bold' },
  pressed: { opacity: 0.6 },
});

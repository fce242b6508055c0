import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { nameIn, useLanguage, useTexts } from '@/core/state/language';
import type { SearchWord } from '@/core/state/records';
import { searchHistory } from './history';
import { texts } from './texts';

interface SuggestionsProps {
  /** Words that the server recommends. */
  words: readonly SearchWord[];
  onPress: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** What can be searched for at a press: recommended words, then earlier searches. */
export function Suggestions({ words, onPress, style }: SuggestionsProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  const [history, setHistory] = useState<readonly string[]>([]);
  useEffect(() => {
    searchHistory.read().then(setHistory, () => console.warn('search: no history'));
  }, []);
  function clear() {
    setHistory([]);
    searchHistory.clear().catch(() => console.warn('search: history not cleared'));
  }

  if (words.length + history.length === 0) return null;
  return (
    <View style={[styles.all, style]}>
      {words.length > 0 && (
        <Chips
          title={t.popular}
          texts={words.map((word) => nameIn(word, language))}
          onPress={onPress}
        />
      )}
      {history.length > 0 && (
        <>
          <Chips title={t.history} texts={history} onPress={onPress} />
          <Button
            kind="quiet"
            icon="trash"
            label={t.clearHistory}
            onPress={clear}
            style={styles.button}
          />
        </>
      )}
    </View>
  );
}

interface ChipsProps {
  title: string;
  texts: readonly string[];
  onPress: (text: string) => void;
}

const Chips = ({ title, texts: all, onPress }: ChipsProps) => (
  <View style={styles.section}>
    <Text look="heading" role="heading">
      {title}
    </Text>
    <View style={styles.chips}>
      {all.map((one) => (
        <FixedPressable
          key={one}
          onPress={() => onPress(one)}
          style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
        >
          <Text look="note" ink="soft" numberOfLines={1}>
            {one}
          </Text>
        </FixedPressable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  all: { gap: space[24] },
  section: { gap: space[12] },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space[8] },
  chip: {
    maxWidth: '100%',
    paddingVertical: space[12],
    paddingHorizontal: space[16],
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
  },
  pressed: { opacity: 0.7 },
  button: { alignSelf: 'center' },
});

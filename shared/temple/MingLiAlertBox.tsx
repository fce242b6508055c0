import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { given } from '@/core/kit/given';
import { ScrollView } from '@/core/kit/ScrollView';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { BirthLines, ElementCanvas, GenerateButton } from '@/shared/fortune/ElementParts';
import { elementTexts } from '@/shared/fortune/elementTexts';
import type { Elements } from '@/shared/fortune/useElements';

/** What the fortune machine draws: the five elements around a birth. `width` is that of the scene. */
export function MingLiAlertBox({ elements, width }: { elements: Elements; width: number }) {
  const t = useTexts(elementTexts);
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.panel, { maxHeight: height - sized(48) }]}>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {t.title}
        </Text>
        <Text style={styles.note}>{t.note}</Text>
        <ElementCanvas elements={elements} width={width} size={[0.8, 0.75]} />
        <View style={styles.lines}>
          <BirthLines birth={elements} />
        </View>
        <GenerateButton onPress={elements.generateWuXingImage} />
      </ScrollView>
    </View>
  );
}

const paint = given({ line: '#333', title: 'black', note: '#555' });
const sizes = given({ title: { fontSize: sized(18) }, note: { fontSize: sized(14) } });

const styles = StyleSheet.create({
  panel: {
    borderWidth: 2,
    borderRadius: sized(12),
    borderColor: paint.line,
    backgroundColor: colors.paper,
  },
  /** The panel is as high as what it shows, up to the window's height. */
  scroller: { flexGrow: 0 },
  content: { alignItems: 'center', padding: sized(12) },
  title: { marginTop: sized(4), fontWeight: 'bold', color: paint.title, ...sizes.title },
  note: { marginTop: sized(2), marginBottom: sized(12), color: paint.note, ...sizes.note },
  lines: { marginTop: sized(6), marginBottom: sized(16) },
});

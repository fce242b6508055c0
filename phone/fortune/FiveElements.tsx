/*
 * Puts the parts of the elements drawing on a phone page: the canvas at the top, then a title, a
 * note, the lines about the birth and a button. A single hook holds the state for all of them, so
 * a press on the button acts on the same elements that the canvas and the lines show.
 */
import { StyleSheet } from 'react-native';
import { Page } from '@/core/kit/page/Page';
import { partOfWidth } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { BirthLines, ElementCanvas, GenerateButton } from '@/shared/fortune/ElementParts';
import { elementTexts } from '@/shared/fortune/elementTexts';
import { useElements } from '@/shared/fortune/useElements';

/** The elements around a birth, as the temple's machine draws them, on a page of their own. */
export default function FiveElements() {
  const t = useTexts(elementTexts);
  const elements = useElements();
  return (
    <Page style={styles.page}>
      <ElementCanvas elements={elements} width={partOfWidth(1)} size={[0.86, 0.83]} />
      <Text look="heading" role="heading" style={styles.title}>
        {t.title}
      </Text>
      <Text look="note" ink="soft" style={styles.note}>
        {t.note}
      </Text>
      <BirthLines birth={elements} />
      <GenerateButton onPress={elements.generateWuXingImage} />
    </Page>
  );
}

/**
 * The negative margin takes back part of the page's gap, so the note sits closer to its title than
 * the other parts do to each other.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space[16] },
  title: { marginTop: space[4] },
  note: { marginTop: -space[12] },
});

import { ScrollView, StyleSheet, View } from 'react-native';

import { useClosesWithPage } from '@/core/navigation/belonging';
import { useTexts } from '@/core/state/language';

import { Backdrop } from './Backdrop';
import { marked } from './marked';
import { Motion } from './Motion';
import type { ActionSheetOptions } from './overlay';
import { overlayTexts } from './overlayTexts';
import { Pressable } from './Pressable';
import { useBottomInset } from './safeArea';
import { sized } from './sized';
import { Text } from './Text';
import { colors, corners, levels, space } from './theme';

type ActionSheetProps = ActionSheetOptions & { answer: (index: number) => void };

export function ActionSheet({ title, items, selected, cancelText, answer }: ActionSheetProps) {
  const texts = useTexts(overlayTexts);
  const bottom = useBottomInset();
  const cancel = () => answer(-1);
  useClosesWithPage(true, cancel);
  return (
    <Backdrop
      label={title}
      color={colors.veil}
      style={styles.place}
      onTouchOutside={cancel}
      onBack={cancel}
    >
      <Motion from={{ y: 320 }} to={{}} ms={220} style={[styles.sheet, { paddingBottom: bottom }]}>
        {!!title && (
          <Text look="note" ink="faint" role="heading" style={styles.title}>
            {title}
          </Text>
        )}
        <ScrollView bounces={false}>
          {items.map((item, index) => (
            <Row
              key={index}
              text={item}
              isSelected={index === selected}
              onPress={() => answer(index)}
            />
          ))}
        </ScrollView>
        <View style={styles.gap} />
        <Row text={cancelText || texts.cancel} onPress={cancel} />
      </Motion>
    </Backdrop>
  );
}

type RowProps = { text: string; isSelected?: boolean; onPress: () => void };

function Row({ text, isSelected = false, onPress }: RowProps) {
  return (
    <Pressable
      role="button"
      {...marked(isSelected)}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text
        look="body"
        ink={isSelected ? 'leaf' : 'ink'}
        style={[styles.text, isSelected && styles.selected]}
      >
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    maxWidth: 560,
    maxHeight: '70%',
    overflow: 'hidden',
    ...levels.floating,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
  },
  title: { padding: space[16], textAlign: 'center' },
  row: {
    minHeight: sized(52),
    paddingHorizontal: space.edge,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  pressed: { backgroundColor: colors.mist },
  text: { textAlign: 'center' },
  selected: { fontWeight: 'bold' },
  gap: { height: space[8], backgroundColor: colors.mist },
});

import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { useTexts, type Texts } from '@/core/state/language';
import { Button } from './Button';
import { Motion } from './Motion';
import { Popup } from './Popup';
import { useBottomInset } from './safeArea';
import { ScrollView } from './ScrollView';
import { sized } from './sized';
import { Text } from './Text';
import { colors, corners, levels, space } from './theme';

const texts = { close: ['关闭', '關閉', 'Close'] } satisfies Texts;

interface SheetProps {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** Something to press beside the title, such as a button that takes back the choice. */
  action?: ReactNode;
  children: ReactNode;
  /** Buttons in place of the one that closes the sheet. */
  buttons?: ReactNode;
  /** The sheet's greatest height. */
  height?: DimensionValue;
  /** Shows a window in the middle instead, as tablets do for short choices. */
  isCentred?: boolean;
}

/** A sheet that comes up over a page with something to choose from. */
export function Sheet({ visible, isCentred = false, onClose, title, ...sheet }: SheetProps) {
  return (
    <Popup
      visible={visible}
      onClose={onClose}
      label={title}
      color={colors.veil}
      style={!isCentred && styles.atFoot}
    >
      <Content {...sheet} title={title} isCentred={isCentred} onClose={onClose} />
    </Popup>
  );
}

function Content({
  onClose,
  title,
  action,
  children,
  buttons,
  height = '76.8%',
  isCentred,
}: Omit<SheetProps, 'visible'>) {
  const { close } = useTexts(texts);
  const bottom = useBottomInset();
  return (
    <Motion
      from={isCentred ? { opacity: 0, scale: 0.96 } : { y: 400 }}
      to={{}}
      ms={220}
      style={[styles.sheet, { maxHeight: height }, isCentred ? styles.centred : styles.risen]}
    >
      <View style={styles.top}>
        <Text look="heading" role="heading" style={styles.title}>
          {title}
        </Text>
        {action}
      </View>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        alwaysBounceVertical={false}
      >
        {children}
      </ScrollView>
      <View style={[styles.foot, !isCentred && { paddingBottom: bottom + space[8] }]}>
        {buttons ?? <Button label={close} onPress={onClose} />}
      </View>
    </Motion>
  );
}

const styles = StyleSheet.create({
  atFoot: { justifyContent: 'flex-end' },
  sheet: { ...levels.floating, width: '100%', overflow: 'hidden' },
  risen: {
    maxWidth: 680,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
  },
  centred: { maxWidth: 480, borderRadius: corners.sheet },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: sized(56),
    paddingHorizontal: space.edge,
    paddingTop: space[8],
  },
  title: { flex: 1, paddingVertical: space[8] },
  scroll: { flexShrink: 1 },
  content: { paddingHorizontal: space.edge, paddingBottom: space[16], gap: space[12] },
  foot: {
    paddingHorizontal: space.edge,
    paddingVertical: space[8],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
});

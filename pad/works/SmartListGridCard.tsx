import { Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from '@/core/kit/IconButton';
import { PlainText } from '@/core/kit/Text';
import { colors, shadows } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { useSmartList } from '@/shared/smartList/useSmartList';
import { LIST_HEADER } from './grid';
import { SmartList } from './SmartList';
import { texts } from './texts';

interface SmartListGridCardProps {
  width: number;
  listHeight: number;
  onOpen: () => void;
}

/** The smart list itself, small enough for a card. Its arrow plays all of it. */
export function SmartListGridCard({ width, listHeight, onOpen }: SmartListGridCardProps) {
  const list = useSmartList();
  const words = useTexts(texts);
  return (
    <View style={[styles.card, { width, height: LIST_HEADER + listHeight }]}>
      <View style={styles.header}>
        <Pressable
          role="button"
          aria-label={words.listTitle}
          onPress={onOpen}
          style={({ pressed }) => [styles.names, pressed && styles.pressed]}
        >
          <PlainText style={styles.tag}>{words.listTag}</PlainText>
          <View style={styles.words}>
            <PlainText numberOfLines={1} style={styles.title}>
              {words.listTitle}
            </PlainText>
            <PlainText numberOfLines={1} style={styles.subtitle}>
              {words.listSubtitle}
            </PlainText>
          </View>
        </Pressable>
        <IconButton
          icon="forward"
          label={words.playAll}
          size={16}
          color={colors.ink}
          strokeWidth={2.4}
          onPress={list.playAll}
          style={styles.arrow}
        />
      </View>
      <SmartList list={list} listHeight={listHeight} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 20,
    backgroundColor: colors.paper,
    boxShadow: shadows.raised,
    overflow: 'hidden',
  },
  header: { flexDirection: 'row', alignItems: 'center', height: LIST_HEADER, paddingRight: 6 },
  names: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 16 },
  pressed: { opacity: 0.6 },
  tag: {
    paddingHorizontal: 9,
    paddingVertical: 4,
    borderRadius: 11,
    backgroundColor: colors.mist,
    fontSize: 12,
    lineHeight: 15,
    color: colors.inkSoft,
    overflow: 'hidden',
  },
  words: { flex: 1 },
  title: { fontSize: 15.5, lineHeight: 20, fontWeight: 'bold', color: colors.ink },
  subtitle: { fontSize: 11.5, lineHeight: 15, color: colors.inkFaint },
  arrow: { width: 44, height: 44, opacity: 0.4 },
});

import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/core/kit/IconButton';
import { Pressable } from '@/core/kit/Pressable';
import { PlainText } from '@/core/kit/Text';
import { colors, levels, space, TOUCH } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { useSmartList } from '@/shared/smartList/useSmartList';
import { LIST_HEADER } from './grid';
import { SmartList } from './SmartList';
import { Tag } from './Tag';
import { texts } from './texts';

interface SmartListGridCardProps {
  width: number;
  listHeight: number;
  onOpen: () => void;
}

/** A card with a small smart list, and a button that plays all of it. */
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
          <Tag text={words.listTag} />
          <View style={styles.words}>
            <PlainText look="heading" numberOfLines={1}>
              {words.listTitle}
            </PlainText>
            <PlainText look="caption" ink="faint" numberOfLines={1}>
              {words.listSubtitle}
            </PlainText>
          </View>
        </Pressable>
        <IconButton
          icon="forward"
          label={words.playAll}
          size={20}
          color={colors.leafInk}
          onPress={list.playAll}
          style={styles.arrow}
        />
      </View>
      <SmartList list={list} height={listHeight} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...levels.card, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', height: LIST_HEADER },
  names: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    paddingLeft: space[16],
  },
  pressed: { opacity: 0.6 },
  words: { flex: 1 },
  arrow: { width: TOUCH, height: TOUCH },
});

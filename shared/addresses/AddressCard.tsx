import { StyleSheet, View } from 'react-native';
import badgeCht from '@/assets/pictures/badges/default-cht.svg';
import badgeEng from '@/assets/pictures/badges/default-eng.svg';
import badge from '@/assets/pictures/badges/default.svg';
import { Image } from '@/core/kit/Image';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, levels, space, TOUCH, type Ink } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useLanguage, useTexts } from '@/core/state/language';
import type { AddressRecord } from './records';
import { bookTexts } from './texts';

const badges = { CHS: badge, CHT: badgeCht, ENG: badgeEng };

interface AddressCardProps {
  address: AddressRecord;
  onPress: () => void;
  /** Chooses the address; left out where nobody asked for one. */
  onSelect?: () => void;
  onMakeDefault: () => void;
  onEdit: () => void;
  onDelete: () => void;
}

export function AddressCard({
  address: { full_name, phone, detail, default: isDefault },
  onPress,
  onSelect,
  onMakeDefault,
  onEdit,
  onDelete,
}: AddressCardProps) {
  const t = useTexts(bookTexts);
  const language = useLanguage();
  const action = (label: string, press: () => void, ink: Ink) => (
    <Pressable
      role="button"
      aria-label={`${label} ${full_name}`}
      onPress={press}
      hitSlop={space[8]}
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
    >
      <Text look="note" ink={ink}>
        {label}
      </Text>
    </Pressable>
  );
  return (
    <View style={styles.card}>
      <FixedPressable
        onPress={onPress}
        style={({ pressed }) => [styles.words, pressed && styles.pressed]}
      >
        <View style={styles.who}>
          <Text look="heading">{full_name}</Text>
          <Text look="body" ink="faint">
            {phone}
          </Text>
        </View>
        <Text look="body" ink="soft">
          {detail}
        </Text>
      </FixedPressable>
      {isDefault && <Image source={badges[language]} label={t.isDefault} style={styles.badge} />}
      <View style={styles.actions}>
        {onSelect && action(t.select, onSelect, 'leaf')}
        <View style={styles.gap} />
        {!isDefault && action(t.makeDefault, onMakeDefault, 'soft')}
        {action(t.edit, onEdit, 'soft')}
        {action(t.delete, onDelete, 'soft')}
      </View>
    </View>
  );
}

const badgeSize = sized(44);

const styles = StyleSheet.create({
  card: { ...levels.card, overflow: 'hidden' },
  words: { gap: space[4], padding: space[16], paddingRight: badgeSize + space[8] },
  who: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: space[12] },
  badge: { position: 'absolute', top: 0, right: space[8], width: badgeSize, height: badgeSize },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space[16],
    marginHorizontal: space[16],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  gap: { flex: 1 },
  action: { minHeight: sized(TOUCH), justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});

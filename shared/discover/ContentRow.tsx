import { StyleSheet } from 'react-native';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage } from '@/core/state/language';
import type { IpContentRecord } from './records';

interface ContentRowProps {
  content: IpContentRecord;
  onPress: () => void;
  /** Whether the row is unfolded; left out for rows that lead to a page. */
  isExpanded?: boolean;
}

export function ContentRow({ content, onPress, isExpanded }: ContentRowProps) {
  return (
    <FixedPressable
      aria-expanded={isExpanded}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        isExpanded && styles.expanded,
        pressed && styles.pressed,
      ]}
    >
      <ReloadableImage source={content.cover} style={styles.cover} />
      <Text look="body" numberOfLines={2} style={styles.title}>
        {localized(content, 'title', useLanguage())}
      </Text>
      <Icon
        name={isExpanded ? 'down' : 'forward'}
        size={sized(18)}
        color={isExpanded ? colors.ink : colors.inkFaint}
      />
    </FixedPressable>
  );
}

const sizes = given({ cover: 56 });

const styles = StyleSheet.create({
  row: {
    ...levels.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    padding: space[12],
  },
  /** No round corners below, where the unfolded content follows. */
  expanded: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  pressed: { opacity: 0.7 },
  cover: {
    width: sized(sizes.cover),
    height: sized(sizes.cover),
    borderRadius: corners.small,
    backgroundColor: colors.mist,
  },
  title: { flex: 1, fontWeight: '600' },
});

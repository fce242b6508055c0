import { StyleSheet, View } from 'react-native';
import { ExploreBackButton } from '@/core/kit/explore/buttons';
import { given } from '@/core/kit/given';
import { useTopInset } from '@/core/kit/safeArea';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { back } from '@/core/navigation';

interface SignProps {
  text: string;
  /** Text beside the name, such as "3/12". */
  count?: string;
  /** True for a place where one can do something, not one that only leads on. */
  isMain?: boolean;
}

/** A small plate with the name of a place, on paper. */
export const Sign = ({ text, count, isMain = false }: SignProps) => (
  <View style={[styles.plate, isMain && styles.mainPlate]}>
    <Text numberOfLines={1} style={isMain ? styles.mainName : styles.name}>
      {text}
    </Text>
    {!!count && <Text style={styles.count}>{count}</Text>}
  </View>
);

/** The way back from a place without a header, on night glass over its picture. */
export function WayBack({ label }: { label: string }) {
  const top = useTopInset() + 4;
  return (
    <ExploreBackButton
      label={label}
      color={colors.onNight}
      style={[styles.wayBack, { top }]}
      onPress={back}
    />
  );
}

const styles = StyleSheet.create({
  plate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[4],
    paddingHorizontal: space[8],
    paddingVertical: 2,
    borderRadius: corners.small,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.page,
    boxShadow: given('0 1px 3px rgba(60,45,20,0.3)'),
  },
  mainPlate: { borderWidth: 1.5, borderColor: colors.leaf },
  name: { ...given({ fontSize: 10, lineHeight: 14 }), color: colors.ink },
  mainName: { ...given({ fontSize: 12, lineHeight: 16 }), fontWeight: '600', color: colors.ink },
  count: { ...given({ fontSize: 9, lineHeight: 14 }), color: colors.inkSoft },
  wayBack: {
    position: 'absolute',
    left: 12,
    borderRadius: corners.pill,
    backgroundColor: colors.nightGlass,
  },
});

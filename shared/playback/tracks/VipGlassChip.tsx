import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';

/** Marks tracks that only members hear in full. */
export const VipGlassChip = ({ id, style }: { id?: string; style?: StyleProp<ViewStyle> }) => (
  <View id={id} style={[styles.chip, style]}>
    <Text style={styles.text}>VIP</Text>
  </View>
);

const styles = StyleSheet.create(
  given({
    chip: {
      height: sized(15),
      minWidth: sized(26),
      paddingHorizontal: sized(5),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: sized(7.5),
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: 'rgba(170,132,58,0.55)',
      boxShadow: 'inset 0 1px 0 rgba(255,255,255,0.9)',
      ...verticalGradient(['#fffaf0', '#f6e8c9'], [0, 1]),
    },
    text: {
      fontSize: sized(9),
      lineHeight: sized(12),
      fontWeight: '700',
      letterSpacing: sized(0.5),
      color: '#7a5918',
      includeFontPadding: false,
    },
  }),
);

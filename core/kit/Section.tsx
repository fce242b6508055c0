import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { space } from './theme';

interface SectionProps {
  title: string;
  /** Something to press at the heading's right end. */
  action?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A part of a page under its heading, which starts where the content starts. */
export const Section = ({ title, action, children, style }: SectionProps) => (
  <View style={[styles.section, style]}>
    <View style={styles.top}>
      <Text look="heading" role="heading" style={styles.title}>
        {title}
      </Text>
      {action}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', gap: space[16] },
  top: { flexDirection: 'row', alignItems: 'center', gap: space[12] },
  title: { flex: 1 },
});

import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { ScrollView } from '@/core/kit/ScrollView';
import { colors } from '@/core/kit/theme';
import { DOTS, dotGroupOf } from './scoreRules';

/**
 * Dots that show which page of a score is open. At most ten are drawn; arrows say that there are
 * more.
 */
export function Dots({ count, current }: { count: number; current: number }) {
  const strip = useRef<ScrollViewInstance>(null);
  const [group, setGroup] = useState(0);
  const width = Math.min(DOTS, count) * sizes.step;
  const shown = dotGroupOf(current);

  useEffect(() => {
    strip.current?.scrollTo({ x: shown * DOTS * sizes.step, animated: true });
  }, [shown]);

  return (
    <View style={styles.row}>
      <Arrow name="back" isShown={group > 0} />
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        onScroll={({ nativeEvent }) =>
          setGroup(Math.floor(nativeEvent.contentOffset.x / width + 0.5))
        }
        // Whole groups, so that a short last one can be turned to.
        contentContainerStyle={{ width: (dotGroupOf(count - 1) + 1) * width }}
        style={{ width, flexGrow: 0 }}
      >
        {Array.from({ length: count }, (_, index) => (
          <View key={index} style={[styles.dot, index === current && styles.current]} />
        ))}
      </ScrollView>
      <Arrow name="forward" isShown={group < dotGroupOf(count - 1)} />
    </View>
  );
}

const Arrow = ({ name, isShown }: { name: 'back' | 'forward'; isShown: boolean }) => (
  <View style={styles.arrow}>
    {isShown && <Icon name={name} size={sizes.arrow} color={colors.inkFaint} />}
  </View>
);

const sizes = given({ dot: 8, step: 14, arrow: 12 });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4 },
  arrow: { width: sizes.arrow, height: sizes.arrow },
  dot: {
    width: sizes.dot,
    height: sizes.dot,
    margin: (sizes.step - sizes.dot) / 2,
    borderRadius: sizes.dot / 2,
    backgroundColor: given('rgba(0,0,0,0.2)'),
  },
  current: { backgroundColor: given('#666666') },
});

import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { horizontalGradient } from '@/core/kit/gradient';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { levels } from '@/core/kit/theme';

interface BookCoverProps {
  source: string;
  width: number;
  height: number;
}

/** A cover drawn like a real book, with the bend of the binding at the left. */
export const BookCover = ({ source, width, height }: BookCoverProps) => (
  <View style={[styles.book, { width, height }]}>
    <ReloadableImage source={source} style={styles.cover} />
    <View style={[styles.binding, { width: width * 0.09 }]} />
  </View>
);

const binding = given([
  'rgba(0,0,0,0.22)',
  'rgba(255,255,255,0.28)',
  'rgba(0,0,0,0.14)',
  'rgba(0,0,0,0)',
]);

const styles = StyleSheet.create({
  book: {
    ...levels.picture,
    borderTopLeftRadius: 2,
    borderBottomLeftRadius: 2,
    overflow: 'hidden',
  },
  cover: { width: '100%', height: '100%' },
  binding: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    ...horizontalGradient(binding, [0, 0.3, 0.6, 1]),
  },
});

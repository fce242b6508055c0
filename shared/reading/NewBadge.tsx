import { StyleSheet } from 'react-native';
import newBadge from '@/assets/pictures/badges/new.svg';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { useTexts, type Texts } from '@/core/state/language';

const texts = { isNew: ['新内容', '新內容', 'New'] } satisfies Texts;

export interface NewBadgeProps {
  size: number;
  /**
   * Where the badge is: on the upper right corner, a little within or beyond it, or at the end of a
   * row.
   */
  place?: 'corner' | 'within' | 'beyond' | 'row';
}

export const NewBadge = ({ size, place = 'corner' }: NewBadgeProps) => (
  <Image
    source={newBadge}
    label={useTexts(texts).isNew}
    style={[styles[place], { width: size, height: size }]}
  />
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0 },
  within: given({ position: 'absolute', top: 8, right: 8 }),
  beyond: { position: 'absolute', top: -6, right: -6 },
  // Moved down, as the words are in the upper half of the picture.
  row: { alignSelf: 'center', transform: [{ translateY: '25%' }] },
});

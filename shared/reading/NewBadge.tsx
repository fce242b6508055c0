import { StyleSheet } from 'react-native';
import newBadge from '@/assets/pictures/badges/new.svg';
import { Image } from '@/core/kit/Image';
import { useTexts, type Texts } from '@/core/state/language';

const texts = { isNew: ['新内容', '新內容', 'New'] } satisfies Texts;

/** Hangs from the upper right corner of what is new. */
export const NewBadge = ({ size }: { size: number }) => (
  <Image
    source={newBadge}
    label={useTexts(texts).isNew}
    style={[styles.badge, { width: size, height: size }]}
  />
);

const styles = StyleSheet.create({ badge: { position: 'absolute', top: 0, right: 0 } });

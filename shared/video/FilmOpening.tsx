import { View } from 'react-native';
import { given } from '@/core/kit/given';
import { PressedPicture } from './PressedPicture';
import { usePlayerHeight } from './usePlayerHeight';

interface ScreenProps {
  height: number;
}

/** The place of a page's player, before there is one. */
export const EmptyScreen = ({ height }: ScreenProps) => (
  <View style={{ height, backgroundColor: black }}>
    <PressedPicture />
  </View>
);

/** What the page of a film or a series opens with. */
export const FilmOpening = () => <EmptyScreen height={usePlayerHeight()} />;

const black = given('black');

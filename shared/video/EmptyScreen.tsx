import { View } from 'react-native';
import { given } from '@/core/kit/given';
import { PressedPicture } from './PressedPicture';

/** The place of a page's player, before there is one. */
export const EmptyScreen = ({ height }: { height: number }) => (
  <View style={{ height, backgroundColor: black }}>
    <PressedPicture />
  </View>
);

const black = given('black');

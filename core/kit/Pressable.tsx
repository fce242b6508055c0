import type { ComponentProps } from 'react';
import { Pressable as PlatformPressable } from 'react-native';
import { usePress, type Switch } from './usePress';

/** The framework's, for fingers that tap twice: see `usePress`. */
export function Pressable(props: ComponentProps<typeof PlatformPressable> & Switch) {
  'use no memo'; // As in `usePress`.
  return <PlatformPressable {...props} onPress={usePress(props)} />;
}

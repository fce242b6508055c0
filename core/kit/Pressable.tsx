import type { ComponentProps } from 'react';
import { Pressable as PlatformPressable } from 'react-native';
import { usePress } from './usePress';

/** The framework's, for fingers that tap twice: see `usePress`. */
export function Pressable(props: ComponentProps<typeof PlatformPressable>) {
  'use no memo'; // As in `usePress`.
  return <PlatformPressable {...props} onPress={usePress(props)} />;
}

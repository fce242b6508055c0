import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import type { Ref } from 'react';

type Props = ScrollViewProps & { ref?: Ref<ScrollViewInstance> };

/**
 * Browsers sort out nested scrolling by themselves, so the plain scroll view will do. But switched
 * off, that would keep fingers from scrolling the page around it, too.
 */
export const GestureScrollView = ({ scrollEnabled = true, ...props }: Props) => (
  <ScrollView {...props} style={[props.style, !scrollEnabled && { overflow: 'hidden' }]} />
);

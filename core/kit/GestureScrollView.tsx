import { useState, type Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

type Props = ScrollViewProps & { ref?: Ref<ScrollViewInstance> };

/**
 * A row that scrolls on a page that can itself be swiped aside. It takes the finger only when it
 * holds more than it shows.
 */
export function GestureScrollView({ scrollEnabled = true, ...props }: Props) {
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  return (
    <ScrollView
      {...props}
      scrollEnabled={scrollEnabled && contentWidth > width}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onContentSizeChange={setContentWidth}
    />
  );
}

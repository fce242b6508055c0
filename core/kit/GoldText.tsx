import MaskedView from '@react-native-masked-view/masked-view';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { goldShades } from './goldShades';
import { horizontalGradient } from './gradient';
import { Text, type TextProps } from './Text';

/** The package's own type is that of an older React. */
const Mask = MaskedView as unknown as ComponentType<{
  maskElement: ReactElement;
  children: ReactNode;
}>;

/** Words of what is for members, on dark grounds. */
export function GoldText(props: TextProps) {
  return (
    <Mask maskElement={<Text {...props} />}>
      <View style={horizontalGradient(goldShades, [0, 0.5, 1])}>
        {/* Screen readers pass by what has no opacity. */}
        <Text {...props} style={[props.style, { color: 'transparent' }]} />
      </View>
    </Mask>
  );
}

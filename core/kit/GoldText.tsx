import MaskedView from '@react-native-masked-view/masked-view';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { goldShades } from './goldShades';
import { horizontalGradient } from './gradient';
import { Text, type TextProps } from './Text';

/** The package's own type was made for an older React. */
const Mask = MaskedView as unknown as ComponentType<{
  maskElement: ReactElement;
  children: ReactNode;
}>;

/** Golden words on dark grounds, for what only members get. */
export function GoldText(props: TextProps) {
  return (
    <Mask maskElement={<Text {...props} />}>
      <View style={horizontalGradient(goldShades, [0, 0.5, 1])}>
        {/* Invisible words of the same size, as screen readers skip the mask above. */}
        <Text {...props} style={[props.style, { color: 'transparent' }]} />
      </View>
    </Mask>
  );
}

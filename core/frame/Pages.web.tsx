import { View, type ViewProps } from 'react-native';
import { useRouteTable } from '@/core/navigation/open';

/** The same for browsers, whose part of it is loaded after the first page. */
export function Pages({ children, ...props }: ViewProps) {
  const { Presses } = useRouteTable();
  return (
    <View {...props}>
      {children}
      {Presses && <Presses />}
    </View>
  );
}

import { View } from 'react-native';
import { TableStack } from '@/core/navigation/TableStack';
import { routes } from '@/pad/routes';
import { BottomBarComponent } from './BottomBarComponent';

/** The sections, the pages that cover them, and the mini player over them all. */
export function RootStackNavigatorComponent() {
  return (
    <View style={{ flex: 1 }}>
      <TableStack stack={routes.root} />
      <BottomBarComponent />
    </View>
  );
}

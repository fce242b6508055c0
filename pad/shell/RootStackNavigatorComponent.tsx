import { View } from 'react-native';
import { RootStack } from '@/core/frame/TableStack';
import { BottomBarComponent } from './BottomBarComponent';

/** The sections, the pages that cover them, and the mini player over them all. */
export function RootStackNavigatorComponent() {
  return (
    <View style={{ flex: 1 }}>
      <RootStack />
      <BottomBarComponent />
    </View>
  );
}

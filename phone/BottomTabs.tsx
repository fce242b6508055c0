import { Pressable, View } from 'react-native';
import { createTabs } from '@/core/navigation/createTabs';
import { getRouteTable } from '@/core/navigation/open';
import { TabStack } from '@/core/navigation/TableStack';
import { Text } from '@/core/kit/Text';

const Tabs = createTabs();

export default function BottomTabs() {
  return (
    <Tabs.Navigator
      bar={({ tabs, focusedIndex, onPress }) => (
        <View style={{ flexDirection: 'row', height: 60 }}>
          {tabs.map((tab, index) => (
            <Pressable key={tab} role="tab" onPress={() => onPress(index)} style={{ flex: 1 }}>
              <Text style={{ fontWeight: index === focusedIndex ? 'bold' : 'normal' }}>{tab}</Text>
            </Pressable>
          ))}
        </View>
      )}
    >
      {Object.keys(getRouteTable().tabs).map((tab) => (
        <Tabs.Screen key={tab} name={tab} component={TabStack} />
      ))}
    </Tabs.Navigator>
  );
}

import { View } from 'react-native';
import { TopTabBarInsetContext, useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { createPagerTopTabNavigator } from '@/core/kit/tabs/createPagerTopTabNavigator';
import { InnerPage, useInnerPages } from '@/core/navigation';

const Tabs = createPagerTopTabNavigator();

export default function InstructionTabs() {
  const { pages } = useInnerPages();
  return (
    <View style={{ flex: 1, paddingTop: useTopTabBarInset() }}>
      <TopTabBarInsetContext value={0}>
        <Tabs.Navigator
          backBehavior="none"
          tabBarItemStyle={{ height: 45 }}
          tabBarIndicatorStyle={{ height: 2, width: 28 }}
          tabBarLabelStyle={{ fontSize: 15, color: 'black' }}
        >
          {pages.map(({ name, title }) => (
            <Tabs.Screen key={name} name={name} component={InnerPage} options={{ title }} />
          ))}
        </Tabs.Navigator>
      </TopTabBarInsetContext>
    </View>
  );
}

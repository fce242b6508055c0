import { View } from 'react-native';
import { TopTabBarInsetContext, useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { createPagerTopTabNavigator } from '@/core/kit/tabs/createPagerTopTabNavigator';
import { InnerPage, useInnerPages } from '@/core/navigation';

const Tabs = createPagerTopTabNavigator();

/** The pages about the company; the top bar has their titles, see `AboutUsMainTopTabs`. */
export default function AboutUsTabs() {
  const { pages } = useInnerPages();
  return (
    <View style={{ flex: 1, paddingTop: useTopTabBarInset() }}>
      <TopTabBarInsetContext value={0}>
        <Tabs.Navigator backBehavior="none" tabBarShown={false} lazy swipeEnabled>
          {pages.map(({ name, title }) => (
            <Tabs.Screen key={name} name={name} component={InnerPage} options={{ title }} />
          ))}
        </Tabs.Navigator>
      </TopTabBarInsetContext>
    </View>
  );
}

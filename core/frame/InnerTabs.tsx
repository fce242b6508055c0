import type { ComponentProps } from 'react';
import { createPagerTopTabNavigator } from '@/core/kit/tabs/createPagerTopTabNavigator';
import { InnerPage, useInnerPages } from '@/core/navigation/InnerPage';

const Tabs = createPagerTopTabNavigator();

type InnerTabsProps = Omit<ComponentProps<typeof Tabs.Navigator>, 'children'>;

/** The pages that this page holds, side by side under a bar of tabs. */
export function InnerTabs(props: InnerTabsProps) {
  const { firstPage, pages } = useInnerPages();
  return (
    <Tabs.Navigator initialRouteName={firstPage} {...props}>
      {pages.map(({ name, title }) => (
        <Tabs.Screen key={name} name={name} component={InnerPage} options={{ title }} />
      ))}
    </Tabs.Navigator>
  );
}

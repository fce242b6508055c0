import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TopTabBarInsetContext, useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { InnerTabs } from '@/core/frame/InnerTabs';

/** Pages side by side, all of them clear of the sections' floating bar. */
export const TabsBelowBar = (props: ComponentProps<typeof InnerTabs>) => (
  <View style={{ flex: 1, paddingTop: useTopTabBarInset() }}>
    <TopTabBarInsetContext value={0}>
      <InnerTabs backBehavior="none" {...props} />
    </TopTabBarInsetContext>
  </View>
);

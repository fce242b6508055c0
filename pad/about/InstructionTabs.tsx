import { colors, looks, space } from '@/core/kit/theme';
import { TabsBelowBar } from './TabsBelowBar';

export default function InstructionTabs() {
  return (
    <TabsBelowBar
      tabBarItemsStyle={{ justifyContent: 'center' }}
      tabBarItemStyle={{ flex: 0, height: 45, paddingHorizontal: space[24] }}
      tabBarIndicatorStyle={{ height: 2, width: 28 }}
      tabBarLabelStyle={{ ...looks.body, color: colors.ink }}
    />
  );
}

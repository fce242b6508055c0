import { colors, looks } from '@/core/kit/theme';
import { TabsBelowBar } from './TabsBelowBar';

export default function InstructionTabs() {
  return (
    <TabsBelowBar
      tabBarItemStyle={{ height: 45 }}
      tabBarIndicatorStyle={{ height: 2, width: 28 }}
      tabBarLabelStyle={{ ...looks.body, color: colors.ink }}
    />
  );
}

import { AccessibilityInfo } from 'react-native';
import {
  ReducedMotionConfig,
  ReduceMotion,
  useReducedMotion as useSettingAtStart,
} from 'react-native-reanimated';
import { createStore, useStore } from '../store';

/** The setting, once it has changed while the app runs. */
const changed = createStore<boolean | undefined>(undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', changed.set);

/** Whether the listener asks the system to move as little as possible. */
export function useReducedMotion(): boolean {
  const atStart = useSettingAtStart();
  return useStore(changed) ?? atStart;
}

/** Lets all animations follow the setting, which they read only once by themselves. */
export function ReducedMotionFollower() {
  const isReduced = useStore(changed);
  if (isReduced === undefined) return null;
  return <ReducedMotionConfig mode={isReduced ? ReduceMotion.Always : ReduceMotion.Never} />;
}

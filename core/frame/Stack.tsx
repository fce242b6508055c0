import {
  CardStyleInterpolators,
  createStackNavigator,
  TransitionPresets,
  type StackCardInterpolationProps,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { Animated } from 'react-native';
import type { Presentation } from '@/core/navigation/table';

const stiffSpring = {
  animation: 'spring',
  config: {
    stiffness: 1000,
    damping: 500,
    mass: 1,
    overshootClamping: true,
    restDisplacementThreshold: 10,
    restSpeedThreshold: 10,
  },
} as const;

const forModalPresentationIOS = ({ current, layouts, inverted }: StackCardInterpolationProps) => {
  const offset = current.progress.interpolate({
    inputRange: [0, 1],
    outputRange: [layouts.screen.height, 0],
    extrapolate: 'clamp',
  });
  return { cardStyle: { transform: [{ translateY: Animated.multiply(offset, inverted) }] } };
};

const push: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  gestureEnabled: true,
  gestureDirection: 'horizontal',
};

const presentations: Record<Presentation, StackNavigationOptions> = {
  none: { animation: 'none' },
  push,
  pushFromEdge: { ...push, gestureResponseDistance: 16 },
  modal: {
    gestureDirection: 'horizontal',
    transitionSpec: { open: stiffSpring, close: stiffSpring },
    cardStyleInterpolator: forModalPresentationIOS,
  },
  exploreApp: {
    ...TransitionPresets.ModalSlideFromBottomIOS,
    transitionSpec: { open: stiffSpring, close: stiffSpring },
    gestureEnabled: true,
    gestureResponseDistance: 80,
  },
  overlay: {
    presentation: 'transparentModal',
    cardStyle: { backgroundColor: 'transparent' },
    cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
    gestureEnabled: false,
  },
};

export const createStack = createStackNavigator;

/** Headers are drawn with the page, see `ScreenFrame`. */
export const optionsFor = (presentation: Presentation): StackNavigationOptions => ({
  headerShown: false,
  ...presentations[presentation],
});

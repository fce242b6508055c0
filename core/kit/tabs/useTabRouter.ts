import {
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type NavigatorTypeBagBase,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
} from '@react-navigation/native';
import { useState, type ComponentType } from 'react';
import { withinSection } from '@/core/navigation/sectionHistory';

type State = TabNavigationState<ParamListBase>;

/** A press on a tab, which the pressed screen may prevent. */
type Events = {
  tabPress: { data: { isAlreadyFocused: boolean } | undefined; canPreventDefault: true };
};

/** What every navigator on the tab router takes. */
export type TabRouterProps<Options extends object> = Omit<TabRouterOptions, 'id'> &
  Pick<
    DefaultNavigatorOptions<ParamListBase, undefined, State, Options, Events, unknown>,
    'children' | 'screenOptions' | 'screenListeners'
  >;

/** The types of a navigator made with `createNavigatorFactory`. */
export interface TabTypeBag<Options extends object, Props> extends NavigatorTypeBagBase {
  ParamList: ParamListBase;
  State: State;
  ScreenOptions: Options;
  EventMap: Events;
  NavigationList: {
    [name: string]: NavigationProp<ParamListBase, string, undefined, State, Options, Events>;
  };
  Navigator: ComponentType<Props>;
}

const createRouter = withinSection(TabRouter);

/** The tab router, with presses that tell the pressed screen before they focus it. */
export function useTabRouter<Options extends object>(props: TabRouterProps<Options>) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    Options,
    Events
  >(createRouter, props);

  const focusedKey = state.routes[state.index]!.key;
  const [visited, setVisited] = useState<readonly string[]>([focusedKey]);
  if (!visited.includes(focusedKey)) setVisited([...visited, focusedKey]);

  function focus(index: number) {
    const route = state.routes[index];
    if (!route) return;
    const event = navigation.emit({
      type: 'tabPress',
      target: route.key,
      data: { isAlreadyFocused: index === state.index },
      canPreventDefault: true,
    });
    if (!event.defaultPrevented) navigation.jumpTo(route.name);
  }

  return {
    state,
    descriptors,
    render,
    focus,
    /** The keys of the tabs that have been focused so far, which keep their pages. */
    visited,
  };
}

/*
 * A stack navigator that draws its routes as cards and keeps a closed page until its animation
 * ends. The router holds the routes; the component remembers the keys it drew last and compares
 * them with the new ones. From the difference it marks one page as entering or one as leaving. A
 * card reports through `onRest` that it has come to rest, which clears the mark and, for a leaving
 * page, removes it.
 */
import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Card } from './Card.web';
import type { Presentation } from './table';

interface StackOptions {
  presentation?: Presentation;
}

interface Page extends StackOptions {
  key: string;
  /**
   * Kept with the page because the router has no descriptor for a route once it is closed; a
   * leaving page is drawn from this.
   */
  element: ReactNode;
}

interface StackProps {
  initialRouteName?: string;
  children: ReactNode;
}

/** Pages on top of one another. The browser's own animations move them. */
function StackNavigator(props: StackProps) {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    StackOptions,
    Record<string, never>
  >(StackRouter, props);

  const pages: Page[] = state.routes.map(({ key }) => {
    const descriptor = descriptors[key]!;
    return { key, presentation: descriptor.options.presentation, element: descriptor.render() };
  });

  const [shown, setShown] = useState({ keys: pages.map((page) => page.key), pages });
  const [entering, setEntering] = useState<string>();
  const [leaving, setLeaving] = useState<Page>();
  const keys = pages.map((page) => page.key);
  const top = keys.at(-1);
  // State is set while drawing, so React starts over before it draws the cards, and no frame shows
  // the new pages without their phases. `setShown` must be among the calls: it makes this
  // condition false the next time and ends the loop.
  if (keys.join() !== shown.keys.join()) {
    const lastTop = shown.pages.at(-1);
    // From a,b to a,b,c the top c is new and enters. From a,b,c to a the top was there already, so
    // nothing enters and c leaves.
    setEntering(top && !shown.keys.includes(top) ? top : undefined);
    // The stack must have become shorter: when c replaces b in a,b, the length stays 2, so c
    // enters and b goes at once.
    setLeaving(
      lastTop && !keys.includes(lastTop.key) && keys.length < shown.keys.length
        ? lastTop
        : undefined,
    );
    setShown({ keys, pages });
  }

  // The leaving page comes last and so lies over the others. It keeps its key, so its card goes on
  // with its state instead of being built anew.
  const drawn = leaving ? [...pages, leaving] : pages;
  // Looks only at the next page above. An overlay or a leaving page doesn't cover, so what is
  // below shows through or comes back into view. The card's `isCovered` also waits until the page
  // above has finished entering, while `isBelow` holds from the start.
  const isCovered = (index: number) => {
    const above = drawn[index + 1];
    return above !== undefined && above.presentation !== 'overlay' && above.key !== leaving?.key;
  };

  return render(
    <View style={{ flex: 1, overflow: 'hidden' }}>
      {drawn.map((page, index) => (
        <Card
          key={page.key}
          presentation={page.presentation}
          phase={
            page.key === leaving?.key ? 'leaving' : page.key === entering ? 'entering' : 'resting'
          }
          isCovered={isCovered(index) && drawn[index + 1]?.key !== entering}
          isBelow={isCovered(index)}
          onRest={() =>
            page.key === leaving?.key ? setLeaving(undefined) : setEntering(undefined)
          }
        >
          {page.element}
        </Card>
      ))}
    </View>,
  );
}

export const createStack = createNavigatorFactory(StackNavigator);

export const optionsFor = (presentation: Presentation): StackOptions => ({ presentation });

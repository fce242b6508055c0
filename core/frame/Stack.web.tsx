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
import { withinSection } from '@/core/navigation/sectionHistory.web';
import type { Presentation } from '@/core/navigation/table';

interface StackOptions {
  presentation?: Presentation;
}

interface Page extends StackOptions {
  key: string;
  element: ReactNode;
}

interface StackProps {
  initialRouteName?: string;
  children: ReactNode;
}

const createRouter = withinSection(StackRouter);

/** Pages on top of one another. The browser's own animations move them. */
function StackNavigator(props: StackProps) {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    StackOptions,
    Record<string, never>
  >(createRouter, props);

  const pages: Page[] = state.routes.map(({ key }) => {
    const descriptor = descriptors[key]!;
    return { key, presentation: descriptor.options.presentation, element: descriptor.render() };
  });

  // The pages that were open when nothing moved. New pages get their final keys only after their
  // first drawing, so this may change only when a movement has ended.
  const [settled, setSettled] = useState(pages);
  const has = (list: Page[], page: Page | undefined) => list.some(({ key }) => key === page?.key);
  const top = pages.at(-1);
  const lastTop = settled.at(-1);
  const leaving = pages.length < settled.length && !has(pages, lastTop) ? lastTop : undefined;
  const entering = leaving || has(settled, top) ? undefined : top?.key;

  const drawn = leaving ? [...pages, leaving] : pages;

  return render(
    <View style={{ flex: 1, overflow: 'hidden' }}>
      {drawn.map((page, index) => {
        const above = drawn[index + 1];
        const isBelow = above !== undefined && above !== leaving;
        return (
          <Card
            key={page.key}
            presentation={page.presentation}
            phase={page === leaving ? 'leaving' : page.key === entering ? 'entering' : 'resting'}
            isCovered={isBelow && above.presentation !== 'overlay' && above.key !== entering}
            isBelow={isBelow}
            onRest={() => setSettled(pages)}
          >
            {page.element}
          </Card>
        );
      })}
    </View>,
  );
}

export const createStack = createNavigatorFactory(StackNavigator);

export const optionsFor = (presentation: Presentation): StackOptions => ({ presentation });

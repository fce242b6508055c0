// @vitest-environment happy-dom
import {
  BaseNavigationContainer,
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { act, cleanup, render, screen } from '@testing-library/react';
import { createElement, type ComponentType } from 'react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { askPage, useAnswer, useHandedOver, useUnanswered } from './handOver';
import { back, getRouteTable, navigationRef, openRoute, openWaiting, setRouteTable } from './open';
import { buildTable } from './table';

/**
 * A bare navigator that draws all routes of the stack, not just the top one, so the page that asks
 * stays mounted below the one that answers.
 */
const Stack = createNavigatorFactory(({ children }: { children: never }) => {
  const { state, descriptors, render: draw } = useNavigationBuilder(StackRouter, { children });
  return draw(
    state.routes.map(({ key }) => createElement('div', { key }, descriptors[key]!.render())),
  );
})();

const Checkout = () => null;
/**
 * The page that is asked. Its button shows the value handed over and answers with a fixed one when
 * pressed, so a test can see both directions.
 */
function Addresses() {
  useUnanswered();
  const answer = useAnswer<string>();
  const chosen = useHandedOver<string>();
  return createElement('button', { onClick: () => answer('Lane 7') }, chosen ?? 'none chosen');
}

/**
 * `Lane 3` is the value handed over, which the button shows as its text.
 */
const ask = () => askPage<string>('FullAddressSelect', undefined, 'Lane 3');

beforeEach(() => {
  const pages = { PayCheckout: Checkout, FullAddressSelect: Addresses };
  setRouteTable(
    buildTable({
      home: 'PayCheckout',
      tabs: {},
      rows: { PayCheckout: { in: ['top'] }, FullAddressSelect: { in: ['top'] } },
    }),
  );
  // The names must match the rows of the table above, since pages are opened by these names.
  const screens = Object.entries(pages).map(([name, component]) =>
    createElement(Stack.Screen, { key: name, name, component: component as ComponentType }),
  );
  const ref = navigationRef as unknown as React.Ref<NavigationContainerRef<ParamListBase>>;
  render(
    createElement(BaseNavigationContainer, {
      ref,
      children: createElement(Stack.Navigator, null as never, ...screens),
    }),
  );
  // Comes after the drawing: until the table is passed here, opened pages wait, as the last test
  // shows.
  openWaiting(getRouteTable());
});
afterEach(cleanup);

it('brings the answer of a page back to the one that asked, and closes it', async () => {
  let address: Promise<string | undefined>;
  // `void` keeps the promise from `act`, which would otherwise wait for it. It settles only after
  // the press in the next step.
  act(() => void (address = ask()));
  act(() => screen.getByText('Lane 3').click());
  expect(await address!).toBe('Lane 7');
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'PayCheckout' });
});

// The second question takes the page over, so the first resolves to undefined while the page is
// still open. Going back then closes it and settles the second.
it('answers nothing when the page closes, or opens for someone else', async () => {
  let first: Promise<string | undefined>;
  let second: Promise<string | undefined>;
  act(() => void (first = ask()));
  act(() => void (second = ask()));
  expect(await first!).toBeUndefined();
  act(back);
  expect(await second!).toBeUndefined();
});

it('hands nothing over that nobody gave', () => {
  act(() => void openRoute('FullAddressSelect'));
  // The query is the check itself, as `getByText` throws when nothing matches.
  screen.getByText('none chosen');
});

it('waits with a page until the navigators know all of them', () => {
  // The copy has the same content, so it is the new object, not yet passed to `openWaiting`, that
  // makes the page wait.
  setRouteTable({ ...getRouteTable() });
  act(() => void openRoute('FullAddressSelect'));
  expect(screen.queryByText('none chosen')).toBeNull();
  act(() => openWaiting(getRouteTable()));
  screen.getByText('none chosen');
});

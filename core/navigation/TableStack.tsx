/*
 * Turns a stack's list of route names into a navigator, with the first name as its start. Each
 * route gets the same component, which finds its row through the context set here. The route table
 * must be set before this is drawn.
 */
import { useRoute } from '@react-navigation/native';
import { getRouteTable } from './open';
import { ScreenFrame, StackTableContext } from './ScreenFrame';
import { createStack, optionsFor } from './Stack';
import { identify, rowFor, type Params, type StackTable } from './table';

/**
 * Created once, outside the components: a new navigator at each drawing would be another component
 * type, and React would throw away its pages.
 */
const Stack = createStack();

/** A stack with every page that its table names. */
export function TableStack({ stack }: { stack: StackTable }) {
  const table = getRouteTable();
  return (
    <StackTableContext value={stack}>
      <Stack.Navigator initialRouteName={stack.routes[0]}>
        {stack.routes.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={ScreenFrame}
            getId={({ params }) => identify(rowFor(table, stack, name), params as Params)}
            options={({ route }) =>
              optionsFor(rowFor(table, stack, name, route.params as Params).presentation ?? 'push')
            }
          />
        ))}
      </Stack.Navigator>
    </StackTableContext>
  );
}

/** The stack of the tab that it is drawn in. */
export function TabStack() {
  // The tab's route name is the key in `tabs`, so this works only within a route that has an entry
  // there.
  return <TableStack stack={getRouteTable().tabs[useRoute().name]!} />;
}

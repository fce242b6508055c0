import { useRoute } from '@react-navigation/native';
import { useRouteTable } from '@/core/navigation/open';
import { ScreenFrame, StackTableContext } from './ScreenFrame';
import { createStack, optionsFor } from './Stack';
import { identify, rowFor, type StackTable } from '@/core/navigation/table';

const Stack = createStack();

/** A stack with every page that its table names. */
function TableStack({ stack }: { stack: StackTable }) {
  const table = useRouteTable();
  return (
    <StackTableContext value={stack}>
      <Stack.Navigator initialRouteName={stack.routes[0]}>
        {stack.routes.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={ScreenFrame}
            getId={({ params }) => identify(rowFor(table, stack, name), params)}
            options={({ route }) =>
              optionsFor(rowFor(table, stack, name, route.params).presentation ?? 'push')
            }
          />
        ))}
      </Stack.Navigator>
    </StackTableContext>
  );
}

/** The pages above the tabs, and the tabs themselves. */
export const RootStack = () => <TableStack stack={useRouteTable().root} />;

/** The stack of the tab that it is drawn in. */
export const TabStack = () => <TableStack stack={useRouteTable().tabs[useRoute().name]!} />;

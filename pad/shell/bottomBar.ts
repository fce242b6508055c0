import type { RouteTable } from '@/core/navigation/table';
import { focusedRoute, getDeepestRouteName, type NavigationTree } from '@/core/navigation/tree';

/** Whether the page that shows has the mini player below it. */
export function showsBottomBar(table: RouteTable, tree: NavigationTree | undefined): boolean {
  const root = focusedRoute(tree);
  if (!root) return true;
  const barOf = (name = '') => table.rows[name]?.playerBar;
  return root.name === 'BottomTab'
    ? barOf(getDeepestRouteName(root.state)) !== 'hidden'
    : barOf(root.name) === 'shown';
}

import { Guard } from './Guard';
import { useRouteTable } from './open';
import type { PageRow } from './table';
import { useLazy } from './useLazy';

/** The screen that a row names. What goes wrong with it stays on its page. */
export function PageContent({ row }: { row: PageRow }) {
  const { Pending } = useRouteTable();
  return (
    <Guard fallback={(retry) => Pending && <Pending row={row} reason="broken" retry={retry} />}>
      <Content row={row} />
    </Guard>
  );
}

function Content({ row }: { row: PageRow }) {
  const { Pending } = useRouteTable();
  const { component: Loaded, hasFailed, retry } = useLazy(row.screen);
  const Screen = row.component ?? Loaded;
  if (Screen) return <Screen />;
  const reason = hasFailed ? 'failed' : row.screen ? 'loading' : 'unbuilt';
  return Pending ? <Pending row={row} reason={reason} retry={retry} /> : null;
}

import { useAppState } from '@/core/state';
import { Guard } from './Guard';
import { useRouteTable } from './open';
import type { InnerRow, Lazy } from './table';
import { useLazy } from './useLazy';

/** The screen that a row names. A fault of the screen stays on its page. */
export function PageContent({ row }: { row: InnerRow }) {
  const { Pending } = useRouteTable();
  return (
    <Guard fallback={(retry) => Pending && <Pending row={row} reason="broken" retry={retry} />}>
      <Content row={row} />
    </Guard>
  );
}

function Content({ row }: { row: InnerRow }) {
  const { Pending } = useRouteTable();
  const { component: Loaded, hasFailed, retry } = useLazy(row.screen as Lazy | undefined);
  const isSignedOut = useAppState((state) => state.my_profile.id < 0);
  const Screen = row.component ?? Loaded;
  if (row.isOwn && isSignedOut)
    return Pending && <Pending row={row} reason="signedOut" retry={retry} />;
  if (Screen) return <Screen />;
  const reason = hasFailed ? 'failed' : row.screen ? 'loading' : 'unbuilt';
  return Pending ? <Pending row={row} reason={reason} retry={retry} /> : null;
}

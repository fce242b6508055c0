import { Activity, useState, type ReactNode } from 'react';
import { useAppState } from '@/core/state';
import { Guard } from './Guard';
import { useRouteTable } from './open';
import type { InnerRow, Lazy, PendingProps } from './table';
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
  const pending = (reason: PendingProps['reason']) =>
    Pending && <Pending row={row} reason={reason} retry={retry} />;
  const reason = hasFailed ? 'failed' : row.screen ? 'loading' : 'unbuilt';
  const content = Screen ? <Screen /> : pending(reason);
  if (!row.isOwn) return content;
  return (
    <>
      <OwnContent>{content}</OwnContent>
      {isSignedOut && pending('signedOut')}
    </>
  );
}

/**
 * Hides what is a user's own from everybody else. What somebody was writing when the session ended
 * waits there for the same user.
 */
function OwnContent({ children }: { children: ReactNode }) {
  const userId = useAppState((state) => state.my_profile.id);
  const [ownerId, setOwnerId] = useState(userId);
  if (userId >= 0 && userId !== ownerId) setOwnerId(userId);
  if (ownerId < 0) return null;
  return (
    <Activity key={ownerId} mode={userId < 0 ? 'hidden' : 'visible'}>
      {children}
    </Activity>
  );
}

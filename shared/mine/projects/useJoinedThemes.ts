import { useList } from '@/core/loading';
import { id, needed, record, text, type Read } from '@/core/loading/read';
import { getLayout, useAppState } from '@/core/state';

const readApplication = record({ theme: needed(record({ theme_id: id(), title: text() })) });
export type ApplicationRecord = Read<typeof readApplication>;

const APPROVED = 2;

/** The creation themes whose staff has taken the listener in. */
export function useJoinedThemes() {
  const username = useAppState((state) => state.my_profile.user.username);
  const limit = getLayout() === 'phone' ? 100 : 10;
  return useList({
    request: username
      ? {
          path: ['application'],
          query: { username, application_status: APPROVED, limit },
          isAnonymous: true,
        }
      : undefined,
    read: readApplication,
    idOf: ({ theme }) => theme.theme_id,
    isCached: true,
  });
}

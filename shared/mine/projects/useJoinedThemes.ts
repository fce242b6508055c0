import { useList } from '@/core/loading';
import { getLayout, useAppState } from '@/core/state';
import { idOfJoined, readJoinedTheme } from '@/shared/profiles/records';

const APPROVED = 2;

/** The creation projects that have accepted the listener. */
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
    read: readJoinedTheme,
    idOf: idOfJoined,
    isCached: true,
  });
}

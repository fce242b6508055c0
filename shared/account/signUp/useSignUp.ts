import { useRef } from 'react';
import { useOwnPage } from '@/core/navigation';
import { getState } from '@/core/state';
import { openSession, signUp, type NewAccount } from '../requests';

/**
 * Creates an account. Once an answer was lost the account may be there, and the server refuses to
 * create it again: so it is tried whether its password opens it.
 */
export function useSignUp() {
  const page = useOwnPage();
  /** The address whose account may be there. */
  const lost = useRef<string>(undefined);

  return async (account: NewAccount): ReturnType<typeof signUp> => {
    const userId = getState().my_profile.id;
    const answer = await signUp(account);
    if (answer.outcome === 'unknown') lost.current = account.email;
    const mayExist = answer.outcome !== 'signedUp' && account.email === lost.current;
    // Who has gone on meanwhile isn't signed in from behind.
    if (!mayExist || !page.isOpen()) return answer;
    // By the address, as that is surely the listener's own.
    const { outcome, ...opened } = await openSession(account.email, account.password, userId);
    return outcome === 'signedIn' ? { ...opened, outcome: 'signedUp' } : answer;
  };
}

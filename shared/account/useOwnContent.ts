import { useEffect, useState } from 'react';
import type { LoadStatus } from '@/core/loading';
import { checkLoginStatus } from '@/shared/startup/signInCheck';

interface Load {
  status: LoadStatus;
  isOutdated: boolean;
}

/**
 * Content that only its owner gets. When nothing comes, the server may have ended the session, so it
 * is asked about that before the page says that there is nothing. The page of a listener whose
 * session has ended asks to sign in.
 */
export function useOwnContent<Content extends Load>(load: Content, isEmpty: boolean): Content {
  const { status, isOutdated } = load;
  const isNothing = status === 'missing' || (status === 'loaded' && isEmpty);
  const isDoubtful = isNothing || status === 'failed' || isOutdated;
  const [isSure, setSure] = useState(false);
  // What is emptied by hand is empty at once.
  if (!isSure && status === 'loaded' && !isEmpty) setSure(true);
  useEffect(() => {
    if (isDoubtful) void checkLoginStatus().then(() => setSure(true));
  }, [isDoubtful]);
  return isNothing && !isSure ? { ...load, status: 'loading' } : load;
}

import { NavigationRouteContext, StackActions } from '@react-navigation/native';
import { use } from 'react';
import { back, navigationRef } from './open';
import { placeOf } from './placeOf';

/**
 * The page that the calling component is part of, as it stands at the moment of each question: after
 * a wait it may be covered or gone. What belongs to no page counts as open and shown.
 */
export function useOwnPage() {
  const key = use(NavigationRouteContext)?.key;
  const find = () =>
    key !== undefined && navigationRef.isReady()
      ? placeOf(key, navigationRef.getRootState())
      : undefined;

  return {
    isOpen: () => key === undefined || find() !== undefined,
    isShown: () => key === undefined || Boolean(find()?.isShown),
    /** Closes this page alone, also from under others; nothing when it has gone already. */
    close() {
      const place = find();
      if (!place?.stack) return;
      const { stack, isShown } = place;
      if (stack.position > 0) {
        navigationRef.dispatch({ ...StackActions.pop(), target: stack.key, source: stack.page });
      } else if (isShown) back();
    },
  };
}

import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, type ReactNode } from 'react';
import { SpokenLanguage } from '@/core/state/language';
import { ChannelContext } from './channel';
import { navigationRef } from './open';
import { placeOf } from './placeOf';
import { RowContext } from './row';
import { useRootState } from './useRootState';

/*
 * Popups, sheets and menus are drawn over the whole window, but belong to a page.
 */

/**
 * Whether the page that the calling component is part of shows. Components outside of pages count
 * as shown.
 */
export function useOwnPageShows(): boolean {
  const key = use(NavigationRouteContext)?.key;
  const root = useRootState();
  return key === undefined || Boolean(placeOf(key, root)?.isShown);
}

/**
 * Gives layers in front of the screens what their page knows: its parameters, language and what it
 * published.
 */
export function usePageAlong() {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const row = use(RowContext);
  const channel = use(ChannelContext);
  const language = use(SpokenLanguage);
  return (children: ReactNode) => (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>
        <RowContext value={row}>
          <ChannelContext value={channel}>
            <SpokenLanguage value={language}>{children}</SpokenLanguage>
          </ChannelContext>
        </RowContext>
      </NavigationRouteContext>
    </NavigationContext>
  );
}

/** Calls back once, when the page that shows now is left in any way. */
function whenPageLeft(call: () => void): () => void {
  const shown = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const key = (shown as { key: string } | undefined)?.key;
  if (key === undefined) return () => {};
  const stop = navigationRef.addListener('state', () => {
    if (placeOf(key, navigationRef.getRootState())?.isShown) return;
    stop();
    call();
  });
  return stop;
}

/** Closes something that is open when the page below it is left. */
export function useClosesWithPage(isOpen: boolean, onClose: (() => void) | undefined) {
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => (isOpen ? whenPageLeft(() => close()) : undefined), [isOpen]);
}

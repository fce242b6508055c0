import { openNamedRoute, openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import type { ContentNavigation, IpContentRecord, IpRecord } from './records';
import { isListed, isNamedPage, isOpen } from './rules';

/**
 * Opens a page by the name that a server gave it. When that isn't possible, the listener is asked
 * to update the app.
 */
export function openNamed(name: string, params?: object) {
  if (!openNamedRoute(name, params)) openRoute('NeedAppUpgrade');
}

/** Opens what an entry stands for: a page of the app, or the story's own by `openStory`. */
export function goToIpDetail(ip: IpRecord, openStory: (id: number) => void) {
  if (!isNamedPage(ip)) openStory(ip.influential_property_id);
  else if (isListed(ip, getState())) openNamed(ip.screen_name ?? '');
}

/** Opens the page of a content, if it has one that may be opened now. */
export function goToContent(
  content: IpContentRecord,
  open: (navigation: ContentNavigation) => void,
) {
  if (content.navigation && isOpen(content, getState())) open(content.navigation);
}

import { openNamedRoute, openRoute } from '@/core/navigation';
import { getLayout, getState } from '@/core/state';
import { openContent, openNamedContent } from '@/shared/content/openContent';
import type { IpContentRecord, IpRecord } from './records';
import { isListed, isNamedPage, isOpen, pageNameOf } from './rules';

/** Opens a page by the name that a server gave it; what can't be opened so asks for a newer app. */
function openNamed(name: string) {
  if (!openNamedRoute(name)) openRoute('NeedAppUpgrade');
}

/** Opens what an entry stands for: a story, or a page of the app. */
export function openIp(ip: IpRecord) {
  if (!isNamedPage(ip)) openContent('story', ip);
  else if (isListed(ip, getState())) openNamed(ip.screen_name ?? '');
}

/** The first book of a compilation, under the compilation's own name where it has none. */
function openFirstBook({ content_object, title, title_cht, title_eng }: IpContentRecord) {
  const [book] = content_object?.books ?? [];
  if (!book) return;
  openContent('book', {
    book_id: book.book_id,
    title: book.title || title,
    title_cht: book.title_cht || title_cht,
    title_eng: book.title_eng || title_eng,
  });
}

/** Opens what is linked to a story, if it leads anywhere and may be opened now. */
export function openLinked(content: IpContentRecord) {
  if (!isOpen(content, getState())) return;
  const { content_type: type, object_id, content_object, title, title_cht, title_eng } = content;
  if (type === 'miniprogram') openNamed(pageNameOf(content));
  else if (type === 'game') openRoute('GameHall');
  else if (type === 'bookcomp') openFirstBook(content);
  else {
    const { orientation, short_video_comp_id, comp_id } = content_object ?? {};
    const seriesId = getLayout() === 'tablet' && (short_video_comp_id || comp_id);
    const id = (type === 'shortvideocomp' && seriesId) || object_id;
    openNamedContent(type, { id, orientation, title, title_cht, title_eng });
  }
}

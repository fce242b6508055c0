import { pageNamed } from '@/shared/content/pages';

/**
 * Turns a link of the mobile site into the address of the app's page that it means. It is needed
 * where the app itself answers at the site's address; other addresses stay as they are.
 */
export function fromSite(address: string): string {
  const [path = '', queryText = ''] = address.split('?');
  const [folder, first, second, third] = path.split('/').filter(Boolean);
  const query = new URLSearchParams(queryText);
  if (folder === 'our_works') {
    return `/${first === 'music_package' ? first : 'album'}/${second}`;
  }
  if (folder === 'short_video_comp' && !third) return `/${folder}/${first}/landscape/0`;
  // A track has no page of its own, so its link names the one on which it was heard.
  if (folder === 'audio') {
    const source = query.get('source') ?? '';
    // The id of a disc starts with that of its album.
    return `/${pageNamed(source) ?? source}?id=${query.get('source_id')?.split('_')[0]}`;
  }
  // The query of a shared link, which always has a `uid`, only tells who shared it.
  return query.has('uid') ? path : address;
}

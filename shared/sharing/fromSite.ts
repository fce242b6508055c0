/** The pages of sources that aren't pages themselves. */
const holders: Record<string, string> = {
  AlbumDisk: 'Album',
  AlbumMaster: 'Album',
  audio_drama: 'AudioDrama',
  audio_drama_comp: 'AudioDrama',
};

/**
 * Shared links lead to the mobile site. Where the app itself answers at that address, this is the
 * page of the app that a link means; other addresses stay as they are.
 */
export function fromSite(address: string): string {
  const [path = '', queryText = ''] = address.split('?');
  const [folder, first, second, third] = path.split('/').filter(Boolean);
  const query = new URLSearchParams(queryText);
  if (folder === 'our_works') {
    return `/${first === 'music_package' ? first : 'album'}/${second}`;
  }
  if (folder === 'short_video_comp' && !third) return `/${folder}/${first}/landscape/0`;
  // A track has no page of its own; its link names the one that it was heard on.
  if (folder === 'audio') {
    const source = query.get('source') ?? '';
    // A disc's id names its album first.
    return `/${holders[source] ?? source}?id=${query.get('source_id')?.split('_')[0]}`;
  }
  // The rest of a shared link only tells who shared it.
  return query.has('uid') ? path : address;
}

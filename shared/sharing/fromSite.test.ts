/*
 * Runs links of the mobile site, shared or copied, through `fromSite` and compares the app's
 * addresses that come out.
 */
import { expect, it } from 'vitest';
import { fromSite } from './fromSite';

// An episode without a third part gets `landscape/0`, while `portrait/2` stays. A disc's `12_3` is
// cut to album 12. Other queries go only if they have a `uid`, so `videoType` survives.
it.each([
  ['/our_works/ost_albums/12', '/album/12'],
  ['/our_works/request_albums/12?from=app&type=album&id=12&time=9&uid=-1', '/album/12'],
  ['/our_works/music_package/7', '/music_package/7'],
  ['/music_package/7?from=pad&system=ios&id=7&time=9&uid=3', '/music_package/7'],
  ['/short_video_comp/5/8', '/short_video_comp/5/landscape/0'],
  ['/short_video_comp/5/portrait/2', '/short_video_comp/5/portrait/2'],
  ['/audio/7?source=MusicPackage&source_id=3', '/MusicPackage?id=3'],
  ['/audio/7?source=AlbumDisk&source_id=12_3', '/Album?id=12'],
  ['/audio/7?source=audio_drama_comp&source_id=3', '/AudioDrama?id=3'],
  ['/music_video/7?videoType=short', '/music_video/7?videoType=short'],
  ['/app/album/12?in=WorkTab', '/app/album/12?in=WorkTab'],
  ['/app', '/app'],
])('%s means %s', (address, page) => {
  expect(fromSite(address)).toBe(page);
});

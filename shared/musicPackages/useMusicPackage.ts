/*
 * Serves the page of one music package: it loads the record, builds the favourite state on the
 * same load, and publishes both after a render. Playing hands over the whole list together with a
 * reload made from the record's own id. Until a record is there, neither playing nor publishing
 * does anything.
 */
import { useEffect, useState } from 'react';
import { usePublish } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { useFavorite } from '@/shared/favorites/useFavorite';
import { playForMembers } from '@/shared/membership/playForMembers';
import { useMemberRecord } from '@/shared/membership/useMemberRecord';
import { readMusicPackage } from './records';
import { musicPackageRequest, reloadMusicPackage } from './requests';
import { listMusicPackage } from './rules';

/** A music package's page: the record, its star, its play buttons, and what it tells its header. */
export function useMusicPackage(id: string | number) {
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const publish = usePublish();
  const isPhone = getLayout() === 'phone';

  const load = useMemberRecord({
    request: musicPackageRequest(id),
    read: readMusicPackage,
  });
  const musicPackage = load.record;
  const { isFavorite, changeFavorite } = useFavorite(load, {
    kind: 'musicPackage',
    // On a phone the spread adds the two other titles; elsewhere isPhone is false, and spreading
    // false adds nothing.
    note: ({ music_package_id, title, title_cht, title_eng, tolvane_image_url }) => [
      music_package_id,
      { title, ...(isPhone && { title_cht, title_eng }), tolvane_image_url },
    ],
    askToSignIn: () => setAsksToSignIn(true),
  });

  /** Plays the package from one of its audios, or all of it from the start. */
  async function play(position?: number) {
    if (!musicPackage) return;
    // With play(3), position is 3 and anew is false; play() leaves position undefined, so anew is
    // true. Position 0 counts as given, because the test is against undefined.
    await playForMembers({
      source: 'MusicPackage',
      sourceId: musicPackage.music_package_id,
      list: listMusicPackage(musicPackage),
      reload: reloadMusicPackage(musicPackage.music_package_id),
      position,
      anew: position === undefined,
    });
  }

  // Without a dependency list this runs after each render, so what is published carries the latest
  // changeFavorite and not one from an earlier render.
  useEffect(() => {
    if (musicPackage) publish({ musicPackage, isFavorite, changeFavorite });
  });

  const closeSignIn = () => setAsksToSignIn(false);
  return { load, play, asksToSignIn, closeSignIn };
}

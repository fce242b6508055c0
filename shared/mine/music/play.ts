import { showAlert } from '@/core/kit/overlay';
import { openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import { textsNow } from '@/core/state/language';
import { playFrom } from '@/shared/playback/play';
import { listFavoriteMusic, type FavoriteMusicRecord } from './records';
import { reloadFavorites } from './requests';
import { vipTexts } from './texts';

/** Tells the listener that this music takes a membership, and offers it. */
export async function showVipUnlockAlert(message: 'allAudiosIsVip' | 'audioIsVip') {
  const t = textsNow(vipTexts);
  const unlock = { text: t.gotoUnlockVipText, bold: true };
  const buttons = [t.cancelText, unlock];
  const pressed = await showAlert({ title: t.title, message: t[message], buttons });
  if (pressed === 1) openRoute('SubscribeVip');
}

/** The favourites that a list has loaded, and how many there are in all. */
interface Favorites {
  items: readonly FavoriteMusicRecord[];
  total: number;
}

const play = ({ items, total }: Favorites, position?: number) =>
  playFrom({
    source: 'MyMusic',
    sourceId: 0,
    list: listFavoriteMusic(items),
    hasMore: total > items.length,
    position,
    reload: reloadFavorites(getState().my_profile.user.username, total),
  });

export async function playAllAudios(favorites: Favorites) {
  if (favorites.items.length === 0) return;
  if ((await play(favorites)) === 'locked') void showVipUnlockAlert('allAudiosIsVip');
}

/** Plays one favourite, and the others after it. */
export async function playAudio(
  favorites: Favorites,
  position: number,
  onLocked: () => void = () => openRoute('SubscribeVip'),
) {
  if ((await play(favorites, position)) === 'locked') onLocked();
}

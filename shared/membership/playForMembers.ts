import { findFocusedRoute } from '@react-navigation/native';
import { info } from '@/core/device/info';
import { showAlert } from '@/core/kit/overlay';
import { navigationRef, openRoute } from '@/core/navigation';
import { textsNow, type Texts } from '@/core/state/language';
import { playFrom, type PlayOutcome, type PlayWish } from '@/shared/playback/play';

const tipTexts = {
  title: ['温馨提示', '溫馨提示'],
  message: ['开通会员，享听精美曲目~', '開通會員，享聽精美曲目~'],
  close: ['好的', '好的'],
  open: ['前往开通', '前往開通'],
} satisfies Texts;

type VipPage = 'CorvalaVIP' | 'SubscribeVip';

/** Tells tablet users that only members can hear this, and offers the membership. */
export async function showVipUnlockTip(vipPage: VipPage = 'CorvalaVIP') {
  const { title, message, close, open } = textsNow(tipTexts);
  const pressed = await showAlert({ title, message, buttons: [close, { text: open, bold: true }] });
  if (pressed === 1) openRoute(vipPage);
}

/** The page that shows, also when the phone’s player lies above it. */
function shownPage() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const routes = root?.routes.filter(({ name }) => name !== 'MusicSpace') ?? [];
  return findFocusedRoute({ routes })?.key;
}

/**
 * Plays music. When that takes a membership, `offer` says so, unless the listener has gone on to
 * another page meanwhile.
 */
export async function playOrOffer(wish: PlayWish, offer: () => void): Promise<PlayOutcome> {
  const page = shownPage();
  const outcome = await playFrom(wish);
  if (outcome === 'locked' && shownPage() === page) offer();
  return outcome;
}

/** Plays music. When that takes a membership, phones open its page and tablets ask first. */
export const playForMembers = (wish: PlayWish, vipPage?: VipPage) =>
  playOrOffer(wish, () => {
    if (info.layout === 'phone') openRoute('SubscribeVip');
    else void showVipUnlockTip(vipPage);
  });

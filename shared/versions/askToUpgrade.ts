import { info } from '@/core/device/info';
import { showAlert } from '@/core/kit/overlay';
import { colors } from '@/core/kit/theme';
import { getState } from '@/core/state';
import { localized, textsNow } from '@/core/state/language';
import type { VersionCheckReply } from './records';
import { offerTexts } from './texts';
import { upgradeApp } from './upgrade';

const isPhone = info.layout === 'phone';

/**
 * Offers a newer version where the listener has asked for it. Unlike the offer at the start, this
 * never forces an upgrade.
 */
export async function askToUpgrade({ alert, download_url }: VersionCheckReply, title?: string) {
  const t = textsNow(offerTexts);
  const { current_language } = getState();
  const word = (name: 'cancel_text' | 'confirm_text', otherwise: string) =>
    isPhone ? otherwise : localized(alert, name, current_language) || otherwise;
  const color = isPhone ? undefined : alert?.confirm_button_color || colors.leafInk;
  const pressed = await showAlert({
    title,
    message: localized(alert, 'message', current_language) || t.message,
    buttons: [
      word('cancel_text', t.later),
      { text: word('confirm_text', t.upgrade), bold: true, color },
    ],
    closesOutside: !isPhone,
  });
  if (pressed === 1) void upgradeApp(download_url ?? '', current_language);
}

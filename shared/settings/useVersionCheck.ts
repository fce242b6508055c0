import { useAct } from '@/core/acting';
import { info } from '@/core/device/info';
import { showAlert } from '@/core/kit/overlay';
import { getState } from '@/core/state';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { UpgradeTexts } from '@/shared/versions/records';
import { offerTexts } from '@/shared/versions/texts';
import { requestVersionCheck } from '@/shared/versions/requests';
import { upgradeApp } from '@/shared/versions/upgrade';
import { texts } from './texts';

/**
 * Looks for a newer version when the listener asks for it. Unlike the check at the start, this
 * never forces an upgrade.
 */
export function useVersionCheck() {
  const t = useTexts(texts);
  const offered = useTexts(offerTexts);
  const language = useLanguage();
  const { isBusy, run } = useAct();
  const isPhone = info.layout === 'phone';
  const title = isPhone ? t.alertTitle : undefined;

  function offer(alert: UpgradeTexts | undefined) {
    const word = (name: 'cancel_text' | 'confirm_text', otherwise: string) =>
      isPhone ? otherwise : localized(alert, name, language) || otherwise;
    const color = isPhone ? undefined : alert?.confirm_button_color;
    return showAlert({
      title,
      message: localized(alert, 'message', language) || offered.message,
      buttons: [
        word('cancel_text', offered.later),
        { text: word('confirm_text', offered.upgrade), bold: true, color },
      ],
    });
  }

  async function check() {
    const answer = await run(async () => (await requestVersionCheck()) ?? 'unreachable');
    if (!answer) return;
    if (answer === 'unreachable') void showAlert({ message: t.unreachable });
    else if (!answer.has_new_version) {
      void showAlert({ title, message: t.notNewVersion, buttons: [t.ok] });
    } else if ((await offer(answer.alert)) === 1) {
      void upgradeApp(answer.download_url ?? '', getState().current_language);
    }
  }

  return { isChecking: isBusy, check };
}

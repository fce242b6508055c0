import { useAct } from '@/core/acting';
import { info } from '@/core/device/info';
import { showAlert } from '@/core/kit/overlay';
import { useTexts } from '@/core/state/language';
import { askToUpgrade } from '@/shared/versions/askToUpgrade';
import { requestVersionCheck } from '@/shared/versions/requests';
import { texts } from './texts';

const isPhone = info.layout === 'phone';

/** Looks for a newer version when the listener asks for it. */
export function useVersionCheck() {
  const t = useTexts(texts);
  const { isBusy, run } = useAct();
  const title = isPhone ? t.alertTitle : undefined;

  async function check() {
    const answer = await run(async () => (await requestVersionCheck()) ?? 'unreachable');
    if (!answer) return;
    if (answer === 'unreachable') void showAlert({ message: t.unreachable });
    else if (answer.has_new_version) void askToUpgrade(answer, title);
    else {
      const message = t.notNewVersion;
      void showAlert({ title, message, buttons: [t.ok], closesOutside: !isPhone });
    }
  }

  return { isChecking: isBusy, check };
}

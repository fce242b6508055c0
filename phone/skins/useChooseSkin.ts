import { whileLoading } from '@/core/acting';
import { given } from '@/core/kit/given';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { showAlert, showToast } from '@/core/kit/overlay';
import { useOwnPage } from '@/core/navigation';
import { getState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { offerMembership } from '@/shared/membership/offerMembership';
import type { AppThemeRecord } from '@/shared/skins/records';
import { preApplyTheme } from '@/shared/skins/rules';
import { applySkin, removeSkin } from '@/shared/skins/skin';
import { texts } from '@/shared/skins/texts';

const DIM = given('rgba(0,0,0,0.2)');

/** Applies a skin or takes it off, and then closes the page. */
export function useChooseSkin() {
  const t = useTexts(texts);
  const closePage = useOwnPage().close;
  const tell = (message: string) => showAlert({ title: t.alert, message, buttons: [t.ok] });

  function finish(message: string) {
    showToast(message, 1200);
    closePage();
  }

  async function applyTheme(skin: AppThemeRecord) {
    const showPart = (setText: (text: string) => void) => (part: number) =>
      setText(`${t.applying} ${Math.round(100 * part)}%`);
    const outcome = await whileLoading(
      t.applying,
      (setText) => applySkin(skin, showPart(setText)),
      DIM,
    );
    if (outcome === 'applied') finish(t.applied);
    else if (outcome === 'failed') void tell(t.failed);
  }

  async function cancelApplyTheme() {
    const pause = new Promise((resolve) => setTimeout(resolve, 500));
    await whileLoading(t.removing, () => Promise.all([removeSkin(), pause]), DIM);
    finish(t.removed);
  }

  function choose(skin: AppThemeRecord) {
    const { my_profile, version } = getState();
    const choice = preApplyTheme(skin, my_profile, version);
    switch (choice.kind) {
      case 'signIn':
        return askForLogin({
          title: t.alert,
          message: t.signInMessage,
          notNow: t.notNow,
          signIn: t.signIn,
        });
      case 'tooNew':
        return tell(t.tooNew.replace('{version}', choice.version));
      case 'upgrade':
        return tell(t.upgrade);
      case 'becomeVip':
        return offerMembership();
      case 'apply':
        return applyTheme(skin);
    }
  }

  return { choose, cancelApplyTheme };
}

import { useAct, whileLoading } from '@/core/acting';
import { info } from '@/core/device/info';
import { opener } from '@/core/device/opener';
import { photos } from '@/core/device/photos';
import { showAlert, showToast } from '@/core/kit/overlay';
import { useTexts, type TextRow } from '@/core/state/language';
import { changeAvatar } from './requests';
import { avatarTexts } from './texts';

interface AvatarOptions {
  isToldOfSuccess: boolean;
  texts?: Record<keyof typeof avatarTexts, TextRow>;
}

/** Lets the listener choose a photo, cut a square out of it and make that the avatar. */
export function useAvatar({ isToldOfSuccess, texts = avatarTexts }: AvatarOptions) {
  const t = useTexts(texts);
  const { run } = useAct();

  async function askForPermission() {
    const buttons = [t.notNow, t.toSettings];
    const pressed = await showAlert({ message: t.forbidden, buttons, closesOutside: true });
    if (pressed === 1) void opener.openSettings();
  }

  return async function choose() {
    const chosen = await run(() => photos.pickSquare(t));
    if (!chosen) return;
    if ('missing' in chosen) {
      if (chosen.missing === 'forbidden' && info.os === 'ios') void askForPermission();
      return;
    }
    const outcome = await run(() => whileLoading(t.uploading, () => changeAvatar(chosen.picture)));
    if (outcome === 'changed') {
      if (isToldOfSuccess) showToast(t.changed, 1200);
    } else if (outcome) void showAlert({ message: t[outcome] });
  };
}

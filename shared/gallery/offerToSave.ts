import { photos } from '@/core/device/photos';
import { showActionSheet, showAlert } from '@/core/kit/overlay';
import { textsNow, type Texts } from '@/core/state/language';

const texts = {
  saved: ['保存成功', '保存成功', 'Saved successfully'],
  cancel: ['取消', '取消', 'Cancel'],
  saveToLocal: ['保存图片', '保存圖片', 'Save Image'],
} satisfies Texts;

/** What a long press on a picture in full size offers. */
export async function offerToSave(image: string) {
  const t = textsNow(texts);
  const answer = await showActionSheet({ items: [t.saveToLocal], cancelText: t.cancel });
  if (answer !== 0) return;
  // The listener who has just refused access to the photos needs no explanation.
  const isSaved = await photos.save(image).then(
    () => true,
    () => false,
  );
  if (isSaved) await showAlert({ message: t.saved });
}

import { showAlert } from '@/core/kit/overlay';
import { colors } from '@/core/kit/theme';
import { textsNow } from '@/core/state/language';
import { chatTexts } from './texts';

/** Asks before a conversation is lost for good. */
export async function agreesToClear(question: { title: string; message: string }) {
  const { cancel, confirmClear } = textsNow(chatTexts);
  const clear = { text: confirmClear, color: colors.seal, bold: true };
  return (await showAlert({ ...question, buttons: [cancel, clear] })) === 1;
}

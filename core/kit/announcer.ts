import { textsNow, type TextRow, type Texts } from '@/core/state/language';
import { showAlert } from './overlay';

type Spoken = Texts & Record<'title' | 'ok', TextRow>;

/**
 * Speaks after a press: gives the texts in the language of that moment, and can show one as an
 * alert.
 */
export function announcer<Rows extends Spoken>(rows: Rows) {
  const words = () => textsNow(rows);
  return {
    words,
    say(message: string) {
      const { title, ok } = textsNow<Spoken>(rows);
      return showAlert({ title, message, buttons: [ok] });
    },
  };
}

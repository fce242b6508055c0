import { textsNow, type TextRow, type Texts } from '@/core/state/language';
import { showAlert } from './overlay';

type Spoken = Texts & Record<'title' | 'ok', TextRow>;

/** For what is said after a press: the words in the language of that moment, and an alert for one. */
export function speaker<Rows extends Spoken>(rows: Rows) {
  const words = () => textsNow(rows);
  return {
    words,
    say(message: string) {
      const { title, ok } = textsNow<Spoken>(rows);
      return showAlert({ title, message, buttons: [ok] });
    },
  };
}

import { useLayoutEffect, useRef, useState } from 'react';
import { useAct } from '@/core/acting';
import { showAlert, showToast } from '@/core/kit/overlay';
import { useOwnPage } from '@/core/navigation';
import { endSession } from '@/core/session';
import { getState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { postingTexts } from './texts';
import type { MessageBoardModel } from './useMessageBoard';

/** Sends what was typed on a board, once however often it is pressed, and says why it couldn't. */
export function usePosting(
  board: Pick<MessageBoardModel, 'submit'>,
  /** Says nothing for a refusal without a reason, for as long as the text is in view. */
  isQuiet = false,
) {
  const t = useTexts(postingTexts);
  const { run, isBusy } = useAct();
  const page = useOwnPage();
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  // The text may go out of view while it is on its way.
  const isQuietNow = useRef(isQuiet);
  useLayoutEffect(() => {
    isQuietNow.current = isQuiet;
  }, [isQuiet]);

  /** Tells a writer who has left the page meanwhile, wherever that is, when the message is lost. */
  async function send() {
    const writerId = getState().my_profile.id;
    const outcome = await board.submit();
    const isUnseen = !page.isOpen() && getState().my_profile.id === writerId;
    if (isUnseen && outcome !== 'posted') showToast(t.notPosted);
    return outcome;
  }

  /** Posts the message, and tells whether it stands on the board. */
  async function post(): Promise<boolean> {
    const outcome = await run(send);
    switch (outcome) {
      case 'posted':
        return true;
      case 'guest':
        setAsksToSignIn(true);
        break;
      case 'empty':
        void showAlert({ message: t.empty });
        break;
      case 'notLogin':
        endSession(getState().my_profile.id);
        void showAlert({ message: t.notLogin });
        break;
      case 'refused':
        if (!isQuietNow.current) showToast(t.notPosted);
        break;
      case 'neverSent':
      case 'unknown':
        showToast(t.notPosted);
    }
    return false;
  }

  return { post, isBusy, asksToSignIn, setAsksToSignIn };
}

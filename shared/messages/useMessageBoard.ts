import { useEffect, useEffectEvent, useState } from 'react';
import { listen } from '@/core/events';
import { useList } from '@/core/loading';
import { takeOut } from '@/core/loading/takeOut';
import { isSignedIn } from '@/core/session';
import { getState, useAppState } from '@/core/state';
import { readMessage, type Board, type MessageRecord } from './records';
import { boardRequest, deleteMessage, findPosted, idOf, postMessage } from './requests';

/**
 * The messages under some content; nothing is loaded while that is undefined. A closed board shows
 * only what is posted while it is open.
 */
export function useMessageBoard(
  board: Board,
  contentId: string | number | undefined,
  isClosed = false,
) {
  const list = useList({
    request: contentId === undefined || isClosed ? undefined : boardRequest(board, contentId),
    read: readMessage,
    idOf: (message) => idOf(board, message),
  });
  const { retry, more, loadMore, refresh } = list;
  const [posted, setPosted] = useState<MessageRecord[]>([]);
  const status = isClosed ? 'loaded' : list.status;
  const messages = isClosed ? posted : list.items;
  const change = isClosed ? setPosted : list.change;
  const { text, setText } = useDraft(`${board.resource} ${contentId}`);

  const goOn = useEffectEvent(loadMore);
  const bringsMore = more === 'waiting' && !board.isPaged;
  useEffect(() => {
    if (bringsMore) goOn();
  }, [bringsMore, messages]);

  const renew = useEffectEvent(() => void refresh());
  useEffect(() => listen('onChangeShielded', () => renew()), []);

  const keyOf = (message: MessageRecord) => String(idOf(board, message));
  const without = (list: MessageRecord[], gone: MessageRecord) =>
    list.filter((message) => keyOf(message) !== keyOf(gone));

  /**
   * Sends what was typed, which stays until the server has kept it. `guest`: sign in first;
   * `notLogin`: the server doesn't know the listener any more.
   */
  async function submit() {
    if (board.skipsEmpty && text === '') return 'skipped';
    if (!isSignedIn()) return 'guest';
    if (contentId === undefined) return 'refused';
    const { outcome, message: answered } = await postMessage(board, contentId, text);
    // The message may have been kept although the answer was lost, so it is looked for on the
    // board.
    const isInDoubt = outcome === 'unknown' && list.status === 'loaded';
    const message = isInDoubt ? await findPosted(board, contentId, text, messages) : answered;
    if (message) {
      setText('', text);
      change((shown) => [message, ...without(shown, message)]);
      return 'posted';
    }
    if (outcome === 'unknown') void refresh();
    return outcome;
  }

  /** Deletes a message, which stays unless the outcome is `gone`. */
  async function remove(message: MessageRecord) {
    if (!board.removesAtOnce) {
      const outcome = await deleteMessage(board, message);
      if (outcome === 'gone') change((shown) => without(shown, message));
      return outcome;
    }
    const settle = takeOut({ items: messages, change }, keyOf, message);
    const outcome = await deleteMessage(board, message);
    settle(outcome === 'gone');
    return outcome;
  }

  return {
    messages,
    status,
    retry,
    refresh,
    more,
    loadMore,
    keyOf,
    text,
    setText,
    submit,
    remove,
    removesAtOnce: board.removesAtOnce === true,
  };
}

const emptyDraft = { text: '', authorId: -1 };

/**
 * The text being typed, one for each content that a board turns to. It stays when a guest signs in,
 * or when a listener who was signed out comes back, but no other user gets to see it.
 */
function useDraft(subject: string) {
  const userId = useAppState((state) => state.my_profile.id);
  const [drafts, setDrafts] = useState<Readonly<Record<string, typeof emptyDraft>>>({});
  const draft = drafts[subject] ?? emptyDraft;
  const isForeign = userId > -1 && draft.authorId > -1 && draft.authorId !== userId;
  return {
    text: isForeign ? '' : draft.text,
    /** With `only`, the text changes only if it is still that one. */
    setText(text: string, only?: string) {
      const authorId = getState().my_profile.id;
      setDrafts((held) =>
        only === undefined || held[subject]?.text === only
          ? { ...held, [subject]: { text, authorId } }
          : held,
      );
    },
  };
}

export type MessageBoardModel = ReturnType<typeof useMessageBoard>;

import { useEffect, useEffectEvent, useState } from 'react';
import { useList } from '@/core/loading';
import { isSignedIn } from '@/core/session';
import { readMessage, type Board, type MessageRecord } from './records';
import { boardRequest, deleteMessage, idOf, postMessage } from './requests';

/** All messages under some content; none are loaded without it. */
export function useMessageBoard(board: Board, contentId: string | number | undefined) {
  const {
    items: messages,
    more,
    loadMore,
    change,
    refresh,
  } = useList({
    request: contentId === undefined ? undefined : boardRequest(board, contentId),
    read: readMessage,
    idOf: (message) => idOf(board, message),
  });
  const [text, setText] = useState('');

  const goOn = useEffectEvent(loadMore);
  useEffect(() => {
    if (more === 'waiting') goOn();
  }, [more, messages]);

  const keyOf = (message: MessageRecord) => String(idOf(board, message));
  const without = (list: MessageRecord[], gone: MessageRecord[]) => {
    const keys = new Set(gone.map(keyOf));
    return list.filter((message) => !keys.has(keyOf(message)));
  };

  /** The typed text stays until the server has kept it. */
  async function submit() {
    if (!isSignedIn()) return 'signedOut';
    if (contentId === undefined) return 'refused';
    const { outcome, message } = await postMessage(board, contentId, text);
    if (message) {
      setText((typed) => (typed === text ? '' : typed));
      change((shown) => [message, ...without(shown, [message])]);
    }
    // It may have been kept all the same.
    if (outcome === 'unknown') void refresh();
    return outcome;
  }

  async function remove(message: MessageRecord): Promise<boolean> {
    const isDone = await deleteMessage(board, message);
    if (isDone) change((shown) => without(shown, [message]));
    return isDone;
  }

  return { messages, keyOf, text, setText, submit, remove };
}

export type MessageBoardModel = ReturnType<typeof useMessageBoard>;

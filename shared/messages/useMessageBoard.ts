import { useRef, useState } from 'react';
import { isSignedIn } from '@/core/session';
import type { Board, MessageRecord } from './records';
import { deleteMessage, idOf, loadMessages, postMessage } from './requests';

export type PostOutcome = 'posted' | 'signedOut' | 'refused';

/** The messages under some content. The page calls `load` when it wants them. */
export function useMessageBoard(board: Board, contentId: string | number) {
  const [messages, setMessages] = useState<MessageRecord[]>([]);
  const [text, setText] = useState('');
  const loads = useRef(0);

  const keyOf = (message: MessageRecord) => String(idOf(board, message));
  const without = (list: MessageRecord[], gone: MessageRecord[]) => {
    const keys = new Set(gone.map(keyOf));
    return list.filter((message) => !keys.has(keyOf(message)));
  };

  /** Brings the whole board; a newer load takes the place of one that still runs. */
  function load() {
    const current = ++loads.current;
    return loadMessages(board, contentId, (page, isFirst) => {
      if (current !== loads.current) return false;
      setMessages((shown) => (isFirst ? page : [...shown, ...without(page, shown)]));
      return true;
    });
  }

  /** The typed text stays until the server has kept it. */
  async function submit(): Promise<PostOutcome> {
    if (!isSignedIn()) return 'signedOut';
    const message = await postMessage(board, contentId, text);
    if (!message) return 'refused';
    setText((typed) => (typed === text ? '' : typed));
    setMessages((shown) => [message, ...without(shown, [message])]);
    return 'posted';
  }

  async function remove(message: MessageRecord): Promise<boolean> {
    const isDone = await deleteMessage(board, message);
    if (isDone) setMessages((shown) => without(shown, [message]));
    return isDone;
  }

  return { messages, keyOf, text, setText, load, submit, remove };
}

export type MessageBoardModel = ReturnType<typeof useMessageBoard>;

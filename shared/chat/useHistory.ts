import { useEffect, useRef, useState } from 'react';
import { conversationOf, joined, type Message, type Mode } from './messages';

/** A user's conversation, as it is kept on the device. The user stays the same while it shows. */
export function useHistory(userId: number, mode: Mode) {
  const [kept] = useState(() => conversationOf(userId, mode));
  const [messages, setMessages] = useState<Message[]>([]);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [isSaved, setSaved] = useState(true);
  const [attempt, setAttempt] = useState(0);
  /** Messages that the device hasn't kept yet. */
  const unsaved = useRef<Message[]>([]);

  useEffect(() => {
    let isWanted = true;
    kept.get().then(
      (before) => {
        if (!isWanted) return;
        setMessages(before);
        setStatus('ready');
      },
      () => isWanted && setStatus('failed'),
    );
    return () => {
      isWanted = false;
    };
  }, [kept, attempt]);

  /** Adds a message to the end, also while the earlier ones can't be read. */
  async function add(message: Message) {
    setMessages((before) => joined(before, [message]));
    unsaved.current.push(message);
    const waiting = [...unsaved.current];
    try {
      const all = await kept.change((before) => joined(before, waiting));
      unsaved.current = unsaved.current.filter((one) => !waiting.includes(one));
      setMessages(joined(all, unsaved.current));
      setStatus('ready');
      setSaved(true);
    } catch {
      setSaved(false);
    }
  }

  async function clear() {
    try {
      await kept.remove();
      unsaved.current = [];
      setMessages([]);
      setStatus('ready');
      setSaved(true);
      return true;
    } catch {
      setSaved(false);
      return false;
    }
  }

  function reload() {
    setStatus('loading');
    setAttempt((times) => times + 1);
  }

  return { messages, status, isSaved, add, clear, reload };
}

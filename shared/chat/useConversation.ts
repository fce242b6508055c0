import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { newMessage, type Message, type Mode } from './messages';
import { useHistory } from './useHistory';

interface Asking {
  /** Ends the answer; what has come until then may be kept. */
  signal: AbortSignal;
  /** Called with the whole answer so far. */
  onContent(content: string): void;
}

/** What came of a question: an answer to keep, or what to tell about it. */
export interface Answer<Notice> {
  said?: Pick<Message, 'content' | 'works'>;
  notice?: Notice;
}

interface Options<Notice> {
  userId: number;
  mode: Mode;
  /** Whether the listener sees this conversation; what is under way ends when that changes. */
  isActive: boolean;
  /** Answers what the listener said last. */
  ask(messages: readonly Message[], asking: Asking): Promise<Answer<Notice>>;
}

/**
 * A conversation with Yinyin. What the listener says is kept before anything is asked, so that a
 * question without an answer can be asked again, also on another day.
 */
export function useConversation<Notice>({ userId, mode, isActive, ask }: Options<Notice>) {
  const history = useHistory(userId, mode);
  const { messages, status } = history;
  /** The answer that is coming, as far as it has come. */
  const [coming, setComing] = useState<string>();
  const [notice, setNotice] = useState<Notice>();
  const [isClearing, setClearing] = useState(false);
  const running = useRef<AbortController>(undefined);

  async function answer(to: readonly Message[]) {
    const question = new AbortController();
    running.current = question;
    setNotice(undefined);
    setComing('');
    const { said, notice: told } = await ask(to, { signal: question.signal, onContent: setComing });
    if (running.current !== question) return;
    running.current = undefined;
    setComing(undefined);
    setNotice(told);
    if (said) void history.add(newMessage({ role: 'assistant', ...said }));
  }

  /** Ends the answer, and keeps what has come of it. */
  const stop = () => running.current?.abort();

  /** Forgets the answer. */
  function drop() {
    const question = running.current;
    running.current = undefined;
    question?.abort();
    setComing(undefined);
  }

  const leave = useEffectEvent(stop);
  useEffect(() => {
    if (!isActive) leave();
  }, [isActive]);
  useEffect(
    () => () => {
      const question = running.current;
      running.current = undefined;
      question?.abort();
    },
    [],
  );

  const isReady = status !== 'loading' && !isClearing;
  return {
    ...history,
    coming,
    notice,
    isReady,
    isAnswered: messages.at(-1)?.role !== 'user',
    stop,
    send(words: string) {
      const question = newMessage({ role: 'user', content: words.trim() });
      void history.add(question);
      void answer([...messages, question]);
    },
    retry: () => void answer(messages),
    async clear() {
      setClearing(true);
      drop();
      const isCleared = await history.clear();
      if (isCleared) setNotice(undefined);
      setClearing(false);
      return isCleared;
    },
  };
}

export type Conversation<Notice> = ReturnType<typeof useConversation<Notice>>;

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getState } from '@/core/state';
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
  /** Whether a notice may no longer be true when the listener comes back from elsewhere. */
  passes?(notice: Notice): boolean;
}

/**
 * A conversation with Yinyin. What the listener says is kept before anything is asked, so that a
 * question without an answer can be asked again, also on another day.
 */
export function useConversation<Notice>(options: Options<Notice>) {
  const { userId, mode, isActive, ask, passes } = options;
  const history = useHistory(userId, mode);
  const { messages, status } = history;
  /** The answer as far as it has come; it stays to be read when its end never comes. */
  const [coming, setComing] = useState<Message>();
  const [isAnswering, setAnswering] = useState(false);
  const [notice, setNotice] = useState<Notice>();
  const [isClearing, setClearing] = useState(false);
  /** The last answer, if nobody stopped it; screen readers say it. */
  const [answered, setAnswered] = useState<Message>();
  const running = useRef<AbortController>(undefined);

  async function answer(to: readonly Message[]) {
    const question = new AbortController();
    const reply = newMessage({ role: 'assistant', content: '' }, mode);
    running.current = question;
    setNotice(undefined);
    setAnswered(undefined);
    setAnswering(true);
    setComing(reply);
    const { said, notice: told } = await ask(to, {
      signal: question.signal,
      onContent: (content) => setComing({ ...reply, content }),
    });
    if (running.current !== question) return;
    running.current = undefined;
    setAnswering(false);
    setNotice(told);
    if (!said) return;
    setComing(undefined);
    const message = { ...reply, ...said };
    if (!question.signal.aborted) setAnswered(message);
    void history.add(message);
  }

  /** Ends the answer, and keeps what has come of it. */
  const stop = () => running.current?.abort();

  /** Forgets the answer. */
  function drop() {
    const question = running.current;
    running.current = undefined;
    question?.abort();
    setAnswering(false);
    setComing(undefined);
  }

  if (!isActive && notice && passes?.(notice)) setNotice(undefined);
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
    answered,
    isAnswering,
    notice,
    isReady,
    isAnswered: messages.at(-1)?.role !== 'user',
    stop,
    send(words: string) {
      if (running.current) return;
      const question = newMessage({ role: 'user', content: words.trim() }, mode);
      // What had come of an answer before the line broke stays, as the talk goes on from there.
      const said = coming?.content.trim() ? [coming, question] : [question];
      for (const message of said) void history.add(message);
      void answer([...messages, ...said]);
    },
    retry() {
      if (!running.current) void answer(messages);
    },
    async clear() {
      if (getState().my_profile.id !== userId) return false;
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

import { characterOf } from '../../content/characters';
import { DAY } from '../../dates';
import type { Call } from '../../http/router';
import { seededRandom } from '../../random';
import type { Piece } from '../../sound';
import type { Character } from '../../sound/moods';
import { countIds, keep, type State, type User } from '../../state';
import { libraries, type Library } from './libraries';

export interface Task {
  id: number;
  library: Library;
  /** What the listener wrote. */
  text: string;
  /** When it was asked for, in ms. */
  since: number;
}

/** Time that each piece in the queue takes, and that of the composing itself. */
const TURN_MS = 5000;
const COMPOSING_MS = 6000;

/** A musician's word for a short piece of each character. */
const forms: Record<Character, readonly [chs: string, eng: string]> = {
  sleep: ['夜曲', 'Nocturne'],
  lullaby: ['摇篮曲', 'Lullaby'],
  calm: ['小品', 'Miniature'],
  wistful: ['叙事曲', 'Ballad'],
  bright: ['随想曲', 'Caprice'],
  lively: ['舞曲', 'Dance'],
  sport: ['进行曲', 'March'],
};

/** What the first listener has composed before. */
const earlier = [
  [1, '雨停了，屋檐还在数数'],
  [2, '……'],
  [4, '凌晨两点，冰箱和我都醒着'],
] as const;

const tasksOfUser = keep((user: User) =>
  user.username === 'listener'
    ? earlier.map(([id, text], index): Task => ({
        id: earlier.length - index,
        library: libraries.find((one) => one.id === id)!,
        text,
        since: Date.now() - (index + 1) * DAY,
      }))
    : [],
);

/** A user's tasks, the newest first. */
export const tasksOf = (user: User) => tasksOfUser(user);

const nextId = countIds(earlier.length);

export function addTask(state: State, user: User, library: Library, text: string): Task {
  const task = { id: nextId(state), library, text, since: Date.now() };
  tasksOf(user).unshift(task);
  return task;
}

export const findTask = (state: State, id: number) =>
  state.users.flatMap(tasksOf).find((task) => task.id === id);

const characterFor = ({ text, library }: Task) =>
  characterOf([text, text, text], library.character);

/** The piece is named after the beginning of what was written. */
function nameOf(task: Task) {
  const [chs, eng] = forms[characterFor(task)];
  const [words = ''] = task.text.match(/[\p{L}\p{N}][\p{L}\p{N} ’']*/u) ?? [];
  return /\p{Script=Han}/u.test(words)
    ? `${words.trim().slice(0, 10)} · ${chs}`
    : `${words.trim().split(' ').slice(0, 5).join(' ')} · ${eng}`;
}

export function pieceOf(task: Task): Piece {
  const key = `composition ${task.id} ${task.text}`;
  return { key, seconds: seededRandom(key).whole(48, 96), character: characterFor(task) };
}

/** How far a task is at this moment: it waits, is composed, and then stands or has failed. */
function progressOf({ since, library, text }: Task) {
  const begins = since + library.queue * TURN_MS;
  const left = begins - Date.now();
  if (left > 0) return { task_status: 0, before_count: Math.ceil(left / TURN_MS) };
  const isComposing = -left < COMPOSING_MS;
  // Nothing can be made of dots and dashes.
  const hasWords = /[\p{L}\p{N}]/u.test(text);
  return { task_status: isComposing ? 1 : hasWords ? 3 : 2, before_count: 0 };
}

export function taskRecord(task: Task, { origin }: Pick<Call, 'origin'>) {
  const progress = progressOf(task);
  const isDone = progress.task_status === 3;
  return {
    task_id: task.id,
    input_text: task.text,
    ...progress,
    audio_name: isDone ? nameOf(task) : '',
    mp3_url: isDone ? `${origin}/media/compositions/${task.id}.wav` : '',
    duration: isDone ? pieceOf(task).seconds : 0,
  };
}

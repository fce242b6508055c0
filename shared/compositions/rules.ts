import { statuses, type ClipStorageRecord, type CompositionTaskRecord } from './records';

export const isUnfinished = ({ task_status }: CompositionTaskRecord) =>
  task_status < statuses.failed;

/** Time that each piece in the queue takes, in seconds. */
const TURN = 5;

/** The units of the estimate, in the reader's language. */
export interface TimeUnits {
  hour: string;
  minute: string;
  second: string;
}

/** Estimates how long a piece waits for those before it. */
export function restTime(beforeCount: number, { hour, minute, second }: TimeUnits): string {
  const seconds = Math.ceil(beforeCount * TURN);
  if (seconds <= 60) return seconds + second;
  const minutes = Math.floor(seconds / 60);
  if (minutes <= 60) return minutes + minute;
  return Math.floor(minutes / 60) + hour + (minutes % 60) + minute;
}

export const storageLabel = ({ storage_name, compose_style }: ClipStorageRecord) =>
  compose_style ? `${storage_name} (${compose_style})` : storage_name;

/**
 * Brings unfinished tasks up to date. They move before the others; one that has just been finished
 * does so the next time.
 */
export function withProgress(
  tasks: readonly CompositionTaskRecord[],
  progress: readonly CompositionTaskRecord[],
): CompositionTaskRecord[] {
  const latest = new Map(progress.map((task) => [task.task_id, task]));
  const updated = tasks.filter(isUnfinished).map((task) => {
    const now = latest.get(task.task_id);
    if (!now) return task;
    const { task_status, audio_name, mp3_url, duration, before_count } = now;
    return { ...task, task_status, audio_name, mp3_url, duration, before_count };
  });
  return [...updated, ...tasks.filter((task) => !isUnfinished(task))];
}

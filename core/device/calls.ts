import type { Player } from './player/types';

/**
 * The record of calls to services that a browser can't offer. In builds with developer tools a
 * test reads it as `corvalaDevice.calls` and chooses what the service answers next.
 */
interface ServiceCall {
  service: string;
  operation: string;
  args: unknown[];
}

interface DeviceTools {
  player?: Player;
  calls: ServiceCall[];
  /**
   * The next call of this operation answers with `value`; several answers are given in order.
   * What merely is so, such as `isInstalled`, stays until another answer is set.
   */
  answer(service: string, operation: string, value: unknown): void;
  /** Takes the place of the device's clock, in milliseconds since the epoch. */
  now?(): number;
  /** Decides what is left to chance: a number from 0 up to 1. */
  random?(): number;
}

declare global {
  var corvalaDevice: DeviceTools | undefined;
}

export const hasDevTools: boolean =
  process.env.EXPO_PUBLIC_CORVALA_DEVTOOLS === '1' || process.env.NODE_ENV === 'development';

const answers = new Map<string, unknown[]>();

const tools: DeviceTools = {
  calls: [],
  answer(service, operation, value) {
    const key = `${service}.${operation}`;
    answers.set(key, [...(answers.get(key) ?? []), value]);
  },
};

// What a test has set before the start stays.
if (hasDevTools) globalThis.corvalaDevice = { ...globalThis.corvalaDevice, ...tools };

/** Notes the call and gives the answer that a test has set for it, else `otherwise`. */
export async function recordCall<T>(
  service: string,
  operation: string,
  args: unknown[],
  otherwise: T,
): Promise<T> {
  if (!hasDevTools) return otherwise;
  tools.calls.push({ service, operation, args });
  const waiting = answers.get(`${service}.${operation}`);
  if (!waiting?.length) return otherwise;
  const isState = /^(is|has)[A-Z]/.test(operation);
  return (isState && waiting.length === 1 ? waiting[0] : waiting.shift()) as T;
}

import type { UpgradeTexts, VersionCheckReply, VersionTip } from './records';

const MOST_TIPS = 2;
const BETWEEN_TIPS_MS = 48 * 60 * 60 * 1000;

export const noTip = (version: string): VersionTip => ({ version, times: 0, lastTime: -1 });

export type Upgrade =
  | { kind: 'none' }
  | { kind: 'forced'; texts: UpgradeTexts }
  /** `tip` is the record to keep, which counts this offer. */
  | { kind: 'offered'; texts: UpgradeTexts; tip: VersionTip };

const none: Upgrade = { kind: 'none' };

/** Decides what to tell the listener of a newer version. `tip` is the record of earlier offers. */
export function decideUpgrade(reply: VersionCheckReply, tip: VersionTip, now: number): Upgrade {
  const { has_new_version, must_update, show_notify, alert, latest_version = '' } = reply;
  // Without a message nobody would know what the alert asks for.
  if (!has_new_version || !alert?.message) return none;
  if (must_update) return { kind: 'forced', texts: alert };
  if (!show_notify) return none;

  const { times, lastTime } = tip.version === latest_version ? tip : noTip(latest_version);
  if (times >= MOST_TIPS || now - lastTime <= BETWEEN_TIPS_MS) return none;
  const counted = { version: latest_version, times: times + 1, lastTime: now };
  return { kind: 'offered', texts: alert, tip: counted };
}

/** The three numbers of a version; NaN for each that is missing. */
function numbersOf(version: string) {
  const parts = version.split('.');
  return [0, 1, 2].map((index) => parseInt(parts[index] ?? '0', 10));
}

/** 1 when the second version is newer than the first, 0 when they are equal, else -1. */
export function compareVersion(first: string, second: string): -1 | 0 | 1 {
  const newer = numbersOf(second);
  for (const [index, number] of numbersOf(first).entries()) {
    if (newer[index]! > number) return 1;
    if (newer[index] !== number) return -1;
  }
  return 0;
}

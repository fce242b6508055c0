import { request } from '@/core/server/request';
import { dispatch } from '@/core/state';
import { resetMyProfile } from '@/core/state/actions';
import { isSignedIn } from '@/core/session';

const idFields = {
  animation: 'animation_id',
  article: 'article_id',
  musicVideo: 'music_video_id',
} as const;

export type ReportedKind = keyof typeof idFields;

export type ReportOutcome = 'taken' | 'signedOut' | 'gone' | 'refused' | 'unreachable';

const codes: Record<number, ReportOutcome> = { 81105: 'signedOut', 81402: 'gone' };

/** The record's id, once the record is there. */
export const reportedId = (kind: ReportedKind, record: object | undefined) =>
  (record as Record<string, number> | undefined)?.[idFields[kind]];

/** Reports something to the platform. A session that has ended there ends here too. */
export async function tipOff(kind: ReportedKind, id: number): Promise<ReportOutcome> {
  const reply = await request<{ tip_off_id?: number; code?: number } | null>({
    method: 'POST',
    path: ['tip_off'],
    body: { [idFields[kind]]: id },
  });
  if (!reply.answered) return 'unreachable';
  if (reply.data?.tip_off_id) return 'taken';
  const outcome = codes[reply.data?.code ?? 0] ?? 'refused';
  if (outcome === 'signedOut' && isSignedIn()) dispatch(resetMyProfile());
  return outcome;
}

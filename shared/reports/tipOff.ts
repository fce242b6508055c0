import { act } from '@/core/acting/act';
import { endSession } from '@/core/session';
import { getState } from '@/core/state';

const idFields = {
  animation: 'animation_id',
  article: 'article_id',
  musicVideo: 'music_video_id',
} as const;

export type ReportedKind = keyof typeof idFields;

/** Id of the record to report; undefined while the record loads. */
export const reportedId = (kind: ReportedKind, record: object | undefined) =>
  (record as Record<string, number> | undefined)?.[idFields[kind]];

/**
 * Reports something to the platform. If the platform doesn't know the session any more, the
 * listener is signed out.
 */
export async function tipOff(kind: ReportedKind, id: number) {
  const userId = getState().my_profile.id;
  const { outcome } = await act(
    {
      path: ['tip_off'],
      body: { [idFields[kind]]: id },
      success: (reply) => Boolean(reply.tip_off_id),
    },
    { success: 'taken', notLogin: 81105, 81402: 'gone' },
  );
  if (outcome === 'notLogin') endSession(userId);
  return outcome;
}

import { act } from '@/core/acting/act';
import type { Fields } from '@/core/loading/read';
import { readApplication } from './records';

const isApplication = ({ id, code }: Fields) => typeof id === 'number' && code === undefined;

/** Applies for a position as the musician who is signed in. */
export async function applyIn(proposal_id: number) {
  const { outcome, reply } = await act(
    { path: ['application', 'apply_in'], body: { proposal_id }, success: isApplication },
    {
      success: 'applied',
      61102: 'notMusician',
      notLogin: 61104,
      61201: 'badRequest',
      61202: 'positionGone',
      61301: 'alreadyApplied',
    },
  );
  return { outcome, application: outcome === 'applied' ? readApplication(reply) : undefined };
}

interface Applicant {
  proposal_id: number;
  musician_username: string;
}

export async function approveApplication(body: Applicant) {
  const { outcome } = await act(
    { path: ['application', 'approve_in'], body, success: isApplication },
    {
      success: 'done',
      62102: 'mayNotApprove',
      notLogin: 62104,
      62201: 'badRequest',
      62202: 'positionGone',
      62301: 'badContent',
      62302: 'musicianGone',
      62401: 'noApplication',
      62402: 'notWaiting',
    },
  );
  return outcome;
}

export async function denyApplication(body: Applicant) {
  const { outcome } = await act(
    { path: ['application', 'deny_in'], body, success: 'code' },
    {
      success: 'done',
      63102: 'mayNotDeny',
      notLogin: 63104,
      63201: 'badRequest',
      63202: 'positionGone',
      63301: 'badContent',
      63302: 'musicianGone',
      63401: 'noApplication',
      63402: 'notWaiting',
    },
  );
  return outcome;
}

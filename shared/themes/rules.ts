import type { ApplicationRecord, ProposalRecord, ThemeRecord } from './records';

/** Values of `application_status`. */
export const WAITING = 1;
const APPROVED = 2;

const usernameOf = ({ user_profile }: ApplicationRecord) => user_profile.user.username;

/** Changes one position, wherever it stands by now. */
const changePosition = (
  theme: ThemeRecord,
  proposalId: number,
  to: (position: ProposalRecord) => ProposalRecord,
): ThemeRecord => ({
  ...theme,
  proposals: theme.proposals.map((one) => (one.proposal_id === proposalId ? to(one) : one)),
});

/** The theme after its reader has applied for a position. */
export const withOwnApplication = (
  theme: ThemeRecord,
  proposalId: number,
  application: ApplicationRecord,
) =>
  changePosition(theme, proposalId, (position) => ({
    ...position,
    application_status_for_logged_in_user: WAITING,
    applications: [
      ...position.applications.filter((one) => usernameOf(one) !== usernameOf(application)),
      application,
    ],
  }));

/** The theme after staff has decided on somebody's application: the denied ones go. */
export const withDecision = (
  theme: ThemeRecord,
  proposalId: number,
  username: string,
  decision: 'approve' | 'deny',
) =>
  changePosition(theme, proposalId, (position) => ({
    ...position,
    applications: position.applications.flatMap((one) => {
      if (usernameOf(one) !== username) return [one];
      return decision === 'approve' ? [{ ...one, application_status: APPROVED }] : [];
    }),
  }));

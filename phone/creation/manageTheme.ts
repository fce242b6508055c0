/*
 * Sends a staff member's changes of a theme to the server and reports each as a value instead of
 * applying it. Each function sends one request through act and returns either a function that
 * turns the present theme into the changed one, or a code. The caller applies that function to its
 * own copy, so nothing is altered before the server has agreed.
 */
import { act } from '@/core/acting/act';
import type { Fields } from '@/core/loading/read';
import { succeeded } from '@/core/server/request';
import {
  readProposal,
  readTheme,
  WAITS_FOR_REVIEW,
  type ProposalRecord,
  type ThemeRecord,
} from '@/shared/themes/records';

/**
 * Takes the theme as it is when the change is applied, so other edits made during the request are
 * kept where a change spreads it.
 */
type Change = (theme: ThemeRecord) => ThemeRecord;

/** What the theme becomes when the server has done it, or else the code of its refusal. */
export type Managed = { change: Change } | { code: number };

/**
 * The HTTP status alone is not enough: a successful status whose body carries code 500 still
 * counts as refused, while a missing code or 200 passes.
 */
const isDone = ({ code }: Fields, status: number) =>
  succeeded(status) && (code === undefined || code === 200);

/** Lets a theme through, or takes that back. */
export async function setApproved(
  { theme_id }: ThemeRecord,
  isApproved: boolean,
): Promise<Managed> {
  const { outcome, code } = await act(
    {
      path: ['theme_status', isApproved ? 'approve' : 'repeal_approved', theme_id],
      success: isDone,
    },
    { success: 'done' },
  );
  // Taking an approval back returns the theme to waiting rather than to a refused state.
  const theme_status = isApproved ? 'approved' : WAITS_FOR_REVIEW;
  return outcome === 'done' ? { change: (theme) => ({ ...theme, theme_status }) } : { code };
}

export async function updateTheme(
  { theme_id }: ThemeRecord,
  body: Partial<Pick<ThemeRecord, 'theme_type' | 'only_visible_to_labourer'>>,
): Promise<Managed> {
  const { outcome, code, reply } = await act(
    { method: 'PATCH', path: ['theme', theme_id], body, success: isDone },
    { success: 'done' },
  );
  // The reply replaces the whole theme; one that can't be read counts as not done.
  const theme = outcome === 'done' ? readTheme(reply) : undefined;
  return theme ? { change: () => theme } : { code };
}

/** Adds a position at a place among the theme's others. */
export async function appendProposal(
  { theme_id }: ThemeRecord,
  proposal_type_id: number,
  sort_index: number,
): Promise<Managed> {
  const { outcome, code, reply } = await act(
    {
      path: ['proposal'],
      body: { proposal_type_id, sort_index, theme_id },
      success: (answer, status) => succeeded(status) && answer.code === undefined,
    },
    { success: 'done' },
  );
  const added = outcome === 'done' ? readProposal(reply) : undefined;
  if (!added) return { code };
  return {
    // Copies the list instead of mutating it: adding at 1 to [a, b] gives [a, added, b].
    change: (theme) => ({ ...theme, proposals: theme.proposals.toSpliced(sort_index, 0, added) }),
  };
}

export async function removeProposal({ proposal_id }: ProposalRecord): Promise<Managed> {
  const { outcome } = await act(
    { method: 'DELETE', path: ['proposal', proposal_id], success: 'status' },
    { success: 'done' },
  );
  // No code is read here; 0 stands for a failure without one.
  if (outcome !== 'done') return { code: 0 };
  return {
    change: (theme) => ({
      ...theme,
      proposals: theme.proposals.filter((one) => one.proposal_id !== proposal_id),
    }),
  };
}

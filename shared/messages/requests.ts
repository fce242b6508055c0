import { act } from '@/core/acting/act';
import { loadPage } from '@/core/loading/ask';
import type { Request } from '@/core/server/request';
import { getLayout, getState } from '@/core/state';
import { readMessage, type Board, type MessageRecord } from './records';

type Id = string | number;

export const idOf = ({ idField }: Board, message: MessageRecord) =>
  (message as unknown as Record<string, Id>)[idField]!;

export const boardRequest = ({ resource, filter, pageSize }: Board, contentId: Id): Request => ({
  path: [resource],
  query: {
    [filter]: contentId,
    limit: typeof pageSize === 'object' ? pageSize[getLayout()] : pageSize,
  },
});

/** Turns an id that came with an address into a number, as the server stores it. */
const toStored = (id: Id) => (/^\d+$/.test(String(id)) ? Number(id) : id);

/** Leaves a message. `posted` comes with the record that the server made of it. */
export async function postMessage(board: Board, contentId: Id, context: string) {
  const { outcome, code, reply } = await act(
    {
      path: [board.resource],
      body: {
        context,
        [board.contentField]: toStored(contentId),
        ...(!board.isUnsigned && { profile_id: getState().my_profile.id }),
      },
      success: (reply) => reply[board.idField] !== undefined && readMessage(reply) !== undefined,
    },
    { success: 'posted', notLogin: 81105, 91004: 'empty' },
  );
  if (outcome === 'refused') console.warn(`${board.resource}: refused with code ${code}`);
  return outcome === 'posted' ? { outcome, message: readMessage(reply) } : { outcome };
}

/**
 * Finds a message whose answer got lost: one of the listener's own with this text that wasn't there
 * before.
 */
export async function findPosted(
  board: Board,
  contentId: Id,
  context: string,
  before: readonly MessageRecord[],
): Promise<MessageRecord | undefined> {
  const page = await loadPage(boardRequest(board, contentId), readMessage);
  const known = new Set(before.map((message) => idOf(board, message)));
  return page?.items.find(
    (message) =>
      message.profile.id === getState().my_profile.id &&
      message.context.trim() === context.trim() &&
      !known.has(idOf(board, message)),
  );
}

/** Deletes a message; `gone` also when it was gone already. */
export async function deleteMessage(board: Board, message: MessageRecord) {
  const { outcome } = await act(
    {
      method: 'DELETE',
      path: [board.resource, idOf(board, message)],
      introduction: board.deletesBare?.includes(getLayout()) ? 'none' : 'app',
      success: 'status',
    },
    { success: 'gone', 404: 'gone', notLogin: 81105 },
  );
  return outcome;
}

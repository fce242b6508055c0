import { act } from '@/core/acting/act';
import type { Request } from '@/core/server/request';
import { getState } from '@/core/state';
import { readMessage, type Board, type MessageRecord } from './records';

type Id = string | number;

export const idOf = ({ idField }: Board, message: MessageRecord) =>
  (message as unknown as Record<string, Id>)[idField]!;

export const boardRequest = ({ resource, filter, pageSize }: Board, contentId: Id): Request => ({
  path: [resource],
  query: { [filter]: contentId, limit: pageSize },
});

/** An id that came with an address is a text; the server keeps numbers. */
const toStored = (id: Id) => (/^\d+$/.test(String(id)) ? Number(id) : id);

/** Leaves a message. `posted` comes with the record that the server made of it. */
export async function postMessage(board: Board, contentId: Id, context: string) {
  const { outcome, reply } = await act(
    {
      path: [board.resource],
      body: {
        context,
        [board.contentField]: toStored(contentId),
        profile_id: getState().my_profile.id,
      },
      success: (reply) => reply[board.idField] !== undefined && readMessage(reply) !== undefined,
    },
    { success: 'posted', 81105: 'signedOut' },
  );
  return outcome === 'posted' ? { outcome, message: readMessage(reply) } : { outcome };
}

export async function deleteMessage(board: Board, message: MessageRecord): Promise<boolean> {
  const { outcome } = await act(
    { method: 'DELETE', path: [board.resource, idOf(board, message)], success: 'status' },
    { success: 'gone' },
  );
  return outcome === 'gone';
}

import { request, requestStatus, succeeded, type Request } from '@/core/server/request';
import { getState } from '@/core/state';
import type { Board, MessageRecord } from './records';

type Id = string | number;

export const idOf = ({ idField }: Board, message: MessageRecord) =>
  (message as unknown as Record<string, Id>)[idField]!;

export const boardRequest = ({ resource, filter, pageSize }: Board, contentId: Id): Request => ({
  path: [resource],
  query: { [filter]: contentId, limit: pageSize },
});

/** An id that came with an address is a text; the server keeps numbers. */
const toStored = (id: Id) => (/^\d+$/.test(String(id)) ? Number(id) : id);

/** Leaves a message; the record that the server made of it, or nothing if it refused. */
export async function postMessage(board: Board, contentId: Id, context: string) {
  const reply = await request<MessageRecord | null>({
    method: 'POST',
    path: [board.resource],
    body: {
      context,
      [board.contentField]: toStored(contentId),
      profile_id: getState().my_profile.id,
    },
  });
  const message = reply.answered && succeeded(reply.status) ? reply.data : null;
  return message?.profile && idOf(board, message) !== undefined ? message : undefined;
}

export async function deleteMessage(board: Board, message: MessageRecord): Promise<boolean> {
  const path = [board.resource, idOf(board, message)];
  return succeeded(await requestStatus({ method: 'DELETE', path }));
}

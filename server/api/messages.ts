import { profileRecord } from '../accounts/users';
import { page } from '../http/paging';
import { json, noContent } from '../http/reply';
import { route, type Call } from '../http/router';
import type { Message } from '../state';

function messageRecord(
  { id, userId, context, created, approved }: Message,
  { state, user, origin }: Call,
) {
  const author = state.users.find((one) => one.id === userId)!;
  return {
    message_id: id,
    context,
    creation_time: created,
    approved,
    profile: profileRecord(author, user, origin),
  };
}

/** What a reader sees of a board: waiting messages only their author and the staff. */
function visibleMessages({ state, user, query }: Call) {
  const albumId = Number(query.get('album__album_id'));
  return state.messages.filter(
    (message) =>
      message.albumId === albumId &&
      (message.approved || message.userId === user?.id || user?.identity === 3),
  );
}

export const messageRoutes = [
  route('GET', 'message', (call) =>
    page(call, visibleMessages(call), (message) => messageRecord(message, call)),
  ),
  route('POST', 'message', (call) => {
    const { state, user, body } = call;
    if (!user) return { code: 81105 };
    const context = String(body.context ?? '');
    if (context.trim() === '') return { code: 91004 };
    const message = {
      id: state.nextId++,
      albumId: Number(body.album_id),
      userId: user.id,
      context,
      created: new Date().toISOString().slice(0, 19),
      approved: user.identity === 3,
    };
    state.messages.unshift(message);
    return json(messageRecord(message, call), 201);
  }),
  route('DELETE', 'message/:id', ({ state, user, params }) => {
    const message = state.messages.find(({ id }) => id === Number(params.id));
    if (!user) return json({ code: 81105 }, 401);
    if (!message) return json({ error_message: 'No such message' }, 404);
    if (message.userId !== user.id && user.identity !== 3) {
      return json({ error_message: 'Not your message' }, 403);
    }
    state.messages = state.messages.filter((other) => other !== message);
    return noContent;
  }),
];

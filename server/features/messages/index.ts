import { profileRecord } from '../../accounts/users';
import { albums } from '../../content';
import { DAY, dateTime } from '../../dates';
import { page } from '../../http/paging';
import { json, noContent } from '../../http/reply';
import { forUser, route, typed, type Call } from '../../http/router';
import { keep, type State, type User } from '../../state';
import { firstMessages } from './firstMessages';

type Message = {
  id: number;
  albumId: number;
  author: User;
  context: string;
  created: string;
  approved: boolean;
};

const LONGEST_BOARD = 12;

/** Every album's board begins with a few messages; the longest has 25. */
const boards = keep(({ users }: State) => {
  const messages = albums.flatMap(({ id, released }) => {
    const count = id === LONGEST_BOARD ? 25 : id % 5;
    return Array.from({ length: count }, (_, index): Message => {
      const { context, userId } = firstMessages[(id * 3 + index) % firstMessages.length]!;
      return {
        id: id * 100 + index,
        albumId: id,
        author: users.find((user) => user.id === userId)!,
        context,
        created: dateTime(Date.parse(released) + (count - index) * 1.37 * DAY),
        approved: true,
      };
    });
  });
  return { messages };
});

function messageRecord(
  { id, author, context, created, approved }: Message,
  { user, origin }: Call,
) {
  return {
    message_id: id,
    context,
    creation_time: created,
    approved,
    profile: profileRecord(author, user, origin),
  };
}

/**
 * What a reader sees of a board: waiting messages only their author and the staff, and none by those
 * who removed their account.
 */
function visibleMessages({ state, user, query }: Call) {
  const albumId = Number(query.get('album__album_id'));
  return boards(state).messages.filter(
    (message) =>
      message.albumId === albumId &&
      state.users.includes(message.author) &&
      (message.approved || message.author === user || user?.identity === 3),
  );
}

export const messageRoutes = [
  route('GET', 'message', (call) =>
    page(call, visibleMessages(call), (message) => messageRecord(message, call)),
  ),
  route(
    'POST',
    'message',
    forUser({ code: 81105 }, (call) => {
      const { state, user, body } = call;
      const context = typed(call, 'context');
      if (context.trim() === '') return { code: 91004 };
      const message = {
        id: state.nextId++,
        albumId: Number(body.album_id),
        author: user,
        context,
        created: dateTime(),
        approved: user.identity === 3,
      };
      boards(state).messages.unshift(message);
      return json(messageRecord(message, call), 201);
    }),
  ),
  route(
    'DELETE',
    'message/:id',
    forUser(json({ code: 81105 }, 401), ({ state, user, params }) => {
      const board = boards(state);
      const message = board.messages.find(({ id }) => id === Number(params.id));
      if (!message) return json({ error_message: 'No such message' }, 404);
      if (message.author !== user && user.identity !== 3) {
        return json({ error_message: 'Not your message' }, 403);
      }
      board.messages = board.messages.filter((other) => other !== message);
      return noContent;
    }),
  ),
];

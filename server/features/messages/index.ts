import { STAFF } from '@/core/state/records';
import { profileRecord } from '../../accounts/users';
import { DAY, dateTime } from '../../dates';
import { page } from '../../http/paging';
import { json, noContent } from '../../http/reply';
import { forUser, route, typed, type Call } from '../../http/router';
import { keep, type State, type User } from '../../state';
import { kinds } from './kinds';

type Message = {
  id: number;
  author: User;
  context: string;
  created: string;
  approved: boolean;
};

/** The boards that were opened so far, by resource and content. */
const boards = keep((_: State) => new Map<string, Message[]>());

/** The board of a content. It starts with some messages. */
function boardOf(state: State, resource: string, content: string): Message[] {
  const key = `${resource}/${content}`;
  const known = boards(state).get(key);
  if (known) return known;
  const { lines, count = (id) => Number(id) % 5, since, nextId } = kinds[resource]!;
  const start = Date.parse(since?.(content) ?? '2026-03-01');
  const length = lines.length > 0 ? count(content) || 0 : 0;
  const board = Array.from({ length }, (_, index): Message => {
    const { context, userId } = lines[((Number(content) || 0) * 3 + index) % lines.length]!;
    return {
      id: nextId(state),
      author: state.users.find((user) => user.id === userId)!,
      context,
      created: dateTime(start + (length - index) * 1.37 * DAY),
      approved: true,
    };
  });
  boards(state).set(key, board);
  return board;
}

const messageRecord = (
  idField: string,
  { id, author, context, created, approved }: Message,
  { user, origin }: Call,
) => ({
  [idField]: id,
  context,
  creation_time: created,
  approved,
  profile: profileRecord(author, user, origin),
});

/**
 * What a reader sees of a board: waiting messages only their author and the staff, and none by those
 * who removed their account or whom the reader shields.
 */
const visibleTo = ({ state, user }: Call, board: Message[]) =>
  board.filter(
    ({ author, approved }) =>
      state.users.includes(author) &&
      !user?.shielded.has(author.id) &&
      (approved || author === user || user?.identity === STAFF),
  );

export const messageRoutes = Object.entries(kinds).flatMap(
  ([resource, { idField, filter, contentField, nextId }]) => [
    route('GET', resource, (call) => {
      const board = boardOf(call.state, resource, call.query.get(filter) ?? '');
      return page(call, visibleTo(call, board), (message) => messageRecord(idField, message, call));
    }),
    route(
      'POST',
      resource,
      forUser({ code: 81105 }, (call) => {
        const { state, user, body } = call;
        const context = typed(call, 'context');
        if (context.trim() === '') return { code: 91004 };
        const message = {
          id: nextId(state),
          author: user,
          context,
          created: dateTime(),
          approved: user.identity === STAFF,
        };
        boardOf(state, resource, String(body[contentField])).unshift(message);
        return json(messageRecord(idField, message, call), 201);
      }),
    ),
    route(
      'DELETE',
      `${resource}/:id`,
      forUser(json({ code: 81105 }, 401), ({ state, user, params }) => {
        const id = Number(params.id);
        for (const [key, board] of boards(state)) {
          const message = board.find((one) => one.id === id);
          if (!message || !key.startsWith(`${resource}/`)) continue;
          if (message.author !== user && user.identity !== STAFF) {
            return json({ error_message: 'Not your message' }, 403);
          }
          board.splice(board.indexOf(message), 1);
          return noContent;
        }
        return json({ error_message: 'No such message' }, 404);
      }),
    ),
  ],
);

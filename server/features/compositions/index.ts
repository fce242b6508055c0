import { page } from '../../http/paging';
import { serveRanges } from '../../http/ranges';
import { json, noContent, text } from '../../http/reply';
import { forUser, route, typed, type Call } from '../../http/router';
import { forSigned } from '../../http/signatures';
import { openAudio } from '../../sound';
import { plainTone } from '../../sound/recording';
import type { User } from '../../state';
import { libraries } from './libraries';
import { addTask, findTask, pieceOf, taskRecord, tasksOf } from './tasks';

type UserCall = Call & { user: User };

const signedOut = { code: 40001 };

const missing = () => json({ error_message: 'No such task' }, 404);

function compose(call: UserCall) {
  const { composition_clip_storage_id: id } = call.body;
  if (id === undefined || id === null || id === '') return { code: 40002 };
  const library = libraries.find((one) => one.id === id);
  if (!library) return { code: 40003 };
  const words = typed(call, 'input_text');
  if (words === '') return { code: 40004 };
  return taskRecord(addTask(call.state, call.user, library, words), call);
}

const own = ({ user, params }: UserCall) =>
  tasksOf(user).find((task) => task.id === Number(params.id));

function remove(call: UserCall) {
  const task = own(call);
  if (!task) return missing();
  tasksOf(call.user).splice(tasksOf(call.user).indexOf(task), 1);
  return noContent;
}

function query(call: UserCall) {
  const ids = Array.isArray(call.body.task_ids) ? call.body.task_ids : [];
  const asked = tasksOf(call.user).filter(({ id }) => ids.includes(id));
  return { code: 200, data: asked.map((task) => taskRecord(task, call)) };
}

/** Whoever has a piece's address may hear it, as long as it isn't deleted. */
function serve({ state, params, headers }: Call) {
  const [, id] = /^(\d+)\.wav$/.exec(params.file ?? '') ?? [];
  const task = findTask(state, Number(id));
  if (!task) return text('Not found', 404);
  const piece = pieceOf(task);
  const sound = openAudio(state.hasPlainSound ? { ...piece, key: plainTone } : piece);
  return serveRanges(sound, headers.range);
}

/** Music that a machine composes from the fragments of composers, and the words of listeners. */
export const compositionRoutes = [
  route('GET', 'zivramuse_composition_clip_storage', (call) =>
    page(call, libraries, ({ id, name, style }) => ({
      composition_clip_storage_id: id,
      storage_name: name,
      compose_style: style,
    })),
  ),
  route('GET', 'zivramuse_task', (call) =>
    page(call, call.user ? tasksOf(call.user) : [], (task) => taskRecord(task, call)),
  ),
  route('POST', 'zivramuse_task', forUser(signedOut, compose)),
  route('POST', 'zivramuse_task/query_status', forUser(signedOut, query)),
  route(
    'GET',
    'zivramuse_task/:id',
    forUser(signedOut, (call) => {
      const task = own(call);
      return task ? taskRecord(task, call) : missing();
    }),
  ),
  route('DELETE', 'zivramuse_task/:id', forUser(signedOut, remove)),
  route('GET', '/media/compositions/:file', forSigned(serve)),
];

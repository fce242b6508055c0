import { audioById } from '../content';
import { episodeById } from '../content/audioDramas';
import { demoById } from '../content/themes';
import { json } from '../http/reply';
import { route } from '../http/router';
import { keep, type State } from '../state';
import { findTask } from './compositions/tasks';

const playCounts = keep((_: State) => new Map<number, number>());

export const playRoutes = [
  route('PATCH', 'audio/add_play_count/:id', ({ state, params }) => {
    const id = Number(params.id);
    const isKnown = [audioById, episodeById, demoById].some((known) => known.has(id));
    if (!isKnown && !findTask(state, id)) return json({ error_message: 'No such audio' }, 404);
    const play_count = (playCounts(state).get(id) ?? 0) + 1;
    playCounts(state).set(id, play_count);
    return { success: true, play_count };
  }),
];

import { forUser, route } from '../http/router';

const REPORTABLE = ['animation_id', 'article_id', 'music_video_id'];
const LAST_ID = 999;

export const reportRoutes = [
  route(
    'POST',
    'tip_off',
    forUser({ code: 81105 }, ({ state, body }) => {
      const id = REPORTABLE.map((name) => body[name]).find((value) => value !== undefined);
      const exists = Number.isInteger(id) && Number(id) > 0 && Number(id) <= LAST_ID;
      return exists ? { tip_off_id: state.nextId++ } : { code: 81402 };
    }),
  ),
];

import { themes } from '../content/related';
import { named } from '../content/records';
import { page } from '../http/paging';
import { route } from '../http/router';

/** An application that the theme's staff has approved. */
const APPROVED = '2';

/** The creation themes that the known users take part in, by their places among all themes. */
const joined: Record<string, readonly number[]> = {
  listener: [4, 1, 8, 2, 11, 6, 3],
  musician: themes.map((_, index) => index),
  vip: [9, 5],
};

export const applicationRoutes = [
  route('GET', 'application', (call) => {
    const { query } = call;
    const status = query.get('application_status') ?? APPROVED;
    const places = status === APPROVED ? joined[query.get('username') ?? ''] : undefined;
    return page(call, places ?? [], (place) => ({
      application_id: place + 1,
      application_status: Number(APPROVED),
      theme: { theme_id: place + 1, ...named('title', themes[place]!) },
    }));
  }),
];

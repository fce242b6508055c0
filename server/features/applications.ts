import { themes } from '../content/related';
import type { Text } from '../content/types';
import { named } from '../content/records';
import { page } from '../http/paging';
import { route } from '../http/router';

/** An application that the theme's staff has approved. */
const APPROVED = '2';

/** Creation themes in which the known users take part, by their positions in the list of all. */
const joined: Record<string, readonly number[]> = {
  listener: [4, 1, 8, 2, 11, 6, 3],
  musician: themes.map((_, index) => index),
  vip: [9, 5],
};

/** Creation themes that users have asked for, by the same positions. */
const posted: Record<string, readonly number[]> = {
  listener: [1],
  musician: [0, 6, 10],
  staff: [5, 7, 12],
  vip: [3],
  tinglan: [0],
};

const proposals: Text[] = [
  ['作曲', '作曲', 'Composition'],
  ['作词', '作詞', 'Lyrics'],
  ['编曲', '編曲', 'Arrangement'],
  ['演唱', '演唱', 'Singing'],
  ['录音', '錄音', 'Recording'],
];

const themeRecord = (place: number) => ({
  theme_id: place + 1,
  theme_status: 'approved',
  ...named('title', themes[place]!),
});

export const applicationRoutes = [
  route('GET', 'application', (call) => {
    const { query } = call;
    const status = query.get('application_status') ?? APPROVED;
    const places = status === APPROVED ? joined[query.get('username') ?? ''] : undefined;
    return page(call, places ?? [], (place) => ({
      application_id: place + 1,
      application_status: Number(APPROVED),
      theme: themeRecord(place),
      proposal: named('proposal_type_text', proposals[place % proposals.length]!),
    }));
  }),
  route('GET', 'theme_approved_preview', (call) =>
    page(call, posted[call.query.get('username') ?? ''] ?? [], themeRecord),
  ),
];

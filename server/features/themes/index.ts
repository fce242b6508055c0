import { MUSICIAN } from '@/core/state/records';
import { page } from '../../http/paging';
import { json, noContent } from '../../http/reply';
import { route, type Answer, type Call } from '../../http/router';
import { userNamed } from '../../state';
import {
  APPROVED,
  applicationsOf,
  findPosition,
  isStaff,
  mayView,
  newId,
  themesOf,
  WAITING,
  type Theme,
} from './board';
import {
  applicationRecord,
  positionRecord,
  previewRecord,
  takenRecords,
  themeRecord,
  works,
} from './records';

const missing = () => json({ error_message: 'No such theme' }, 404);

const forStaff =
  (answer: Answer): Answer =>
  (call) =>
    isStaff(call.user) ? answer(call) : json({ code: 64102, error_message: 'Staff only' }, 403);

const withTheme =
  (answer: (theme: Theme, call: Call) => unknown): Answer =>
  (call) => {
    const theme = themesOf(call.state).find(({ id }) => id === Number(call.params.id));
    return theme ? answer(theme, call) : missing();
  };

/** The newest first. */
const previews = (call: Call, fits: (theme: Theme) => boolean) =>
  page(call, themesOf(call.state).filter(fits).reverse(), (theme) => previewRecord(theme, call));

const ofType = ({ query }: Call, { type }: Theme) =>
  !query.has('theme_type') || type === Number(query.get('theme_type'));

function apply(call: Call) {
  const { state, user, body } = call;
  if (!user) return { code: 61104 };
  if (user.identity !== MUSICIAN) return { code: 61102 };
  if (typeof body.proposal_id !== 'number') return { code: 61201 };
  const found = findPosition(state, body.proposal_id);
  if (!found) return { code: 61202 };
  const { applications } = found.position;
  if (applications.some(({ username }) => username === user.username)) return { code: 61301 };
  const application = { id: newId(state), username: user.username, status: WAITING } as const;
  applications.push(application);
  return applicationRecord({ ...application, user }, call);
}

/** Decides on an application; refusals have the same codes after the digits of the decision. */
const decide =
  (isYes: boolean): Answer =>
  (call) => {
    const refuse = (code: number) => ({ code: (isYes ? 62000 : 63000) + code });
    const { state, user, body } = call;
    const { proposal_id, musician_username: username } = body;
    if (!user) return refuse(104);
    if (!isStaff(user)) return refuse(102);
    if (typeof proposal_id !== 'number') return refuse(201);
    const found = findPosition(state, proposal_id);
    if (!found) return refuse(202);
    if (typeof username !== 'string') return refuse(301);
    if (!userNamed(state, username)) return refuse(302);
    const { position } = found;
    const application = position.applications.find((one) => one.username === username);
    if (!application) return refuse(401);
    if (application.status !== WAITING) return refuse(402);
    if (!isYes) {
      position.applications = position.applications.filter((one) => one !== application);
      return { code: 200 };
    }
    application.status = APPROVED;
    const answered = applicationsOf(state, position).find(({ id }) => id === application.id)!;
    return applicationRecord(answered, call);
  };

const setApproved = (isApproved: boolean) =>
  forStaff(
    withTheme((theme) => {
      theme.isApproved = isApproved;
      return { code: 200 };
    }),
  );

function addPosition(call: Call) {
  const { state, body } = call;
  const theme = themesOf(state).find(({ id }) => id === body.theme_id);
  const work = (Object.keys(works) as (keyof typeof works)[])[Number(body.proposal_type_id) - 1];
  if (!theme || !work) return { code: 64201 };
  const position = { id: 100_000 + newId(state), work, applications: [], replies: [] };
  theme.positions.splice(Number(body.sort_index) || 0, 0, position);
  return positionRecord(position, call);
}

function removePosition({ state, params }: Call) {
  const found = findPosition(state, Number(params.id));
  if (!found) return missing();
  const { theme, position } = found;
  if (position.applications.length > 0) return json({ code: 64301 }, 409);
  theme.positions = theme.positions.filter((one) => one !== position);
  return noContent;
}

export const themeRoutes = [
  route('GET', 'application', (call) => {
    const { query, state } = call;
    const username = query.get('username') ?? '';
    const isAsked = Number(query.get('application_status') ?? APPROVED) === APPROVED;
    const taken = isAsked ? themesOf(state).flatMap((one) => takenRecords(one, username)) : [];
    return page(call, taken, (record) => record);
  }),
  route('GET', 'theme_approved_preview', (call) => {
    const username = call.query.get('username');
    return previews(
      call,
      (theme) =>
        theme.isApproved &&
        mayView(theme, call.user) &&
        ofType(call, theme) &&
        (username === null || theme.entry.by === username),
    );
  }),
  route('GET', 'theme_approved_preview_only_can_view', (call) =>
    previews(call, (theme) => theme.isApproved && mayView(theme, call.user) && ofType(call, theme)),
  ),
  route(
    'GET',
    'theme_to_be_approved_preview',
    forStaff((call) => previews(call, ({ isApproved }) => !isApproved)),
  ),
  route('GET', 'theme/:id', withTheme(themeRecord)),
  route(
    'PATCH',
    'theme/:id',
    forStaff(
      withTheme((theme, call) => {
        const { theme_type: type, only_visible_to_labourer: isForMakers } = call.body;
        if (typeof type === 'number') theme.type = type;
        if (typeof isForMakers === 'boolean') theme.isForMakers = isForMakers;
        return themeRecord(theme, call);
      }),
    ),
  ),
  route('POST', 'theme_status/approve/:id', setApproved(true)),
  route('POST', 'theme_status/repeal_approved/:id', setApproved(false)),
  route('POST', 'application/apply_in', apply),
  route('POST', 'application/approve_in', decide(true)),
  route('POST', 'application/deny_in', decide(false)),
  route('GET', 'proposal_type', (call) =>
    page(call, Object.values(works), (text) => ({
      proposal_type_id: Object.values(works).indexOf(text) + 1,
      proposal_type_text: text[0],
    })),
  ),
  route('POST', 'proposal', forStaff(addPosition)),
  route('DELETE', 'proposal/:id', forStaff(removePosition)),
];

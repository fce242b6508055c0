import { inThree } from '../../content/reading';
import { audioRecord, named } from '../../content/records';
import type { Text } from '../../content/types';
import { audiosOf, type Reply, type Work } from '../../content/themes';
import type { Call } from '../../http/router';
import { pictureUrl } from '../../media';
import { userNamed, type User } from '../../state';
import { APPROVED, applicationsOf, type Application, type Position, type Theme } from './board';

/** The works for which people are looked for. */
export const works: Record<Work, Text> = {
  music: ['作曲', '作曲', 'Composition'],
  lyrics: ['作词', '作詞', 'Lyrics'],
  arrangement: ['编曲', '編曲', 'Arrangement'],
  singing: ['演唱', '演唱', 'Singing'],
  recording: ['录音', '錄音', 'Recording'],
  mixing: ['混音', '混音', 'Mixing'],
  sounds: ['声音设计', '聲音設計', 'Sound Design'],
};

/** Length of the text that lists show. */
const PREVIEW = 60;

/** What others see of a user beside something that the user wrote. */
const personRecord = (user: User | null, { origin }: Call) => ({
  nickname: user?.nickname ?? '',
  photo: user ? new URL(user.photo, origin).href : '',
  user: { username: user?.username ?? '' },
});

const pictures = (scenes: readonly string[] = [], key: string, { origin }: Call) =>
  scenes.map((about, index) => ({
    image_url: pictureUrl(origin, 'article', `${key}${index}`, { about }),
  }));

const titleRecord = ({ id, entry, isApproved }: Theme) => ({
  theme_id: id,
  theme_status: isApproved ? 'approved' : 'toApprove',
  ...named('title', inThree(entry.title)),
});

export const previewRecord = (theme: Theme, call: Call) => ({
  ...titleRecord(theme),
  theme_type: theme.type,
  text: theme.entry.text.replaceAll('\n', '').slice(0, PREVIEW),
  poster: personRecord(userNamed(call.state, theme.entry.by), call),
});

export const applicationRecord = (
  { id, status, user }: Application & { user: User },
  call: Call,
) => ({
  id,
  application_status: status,
  user_profile: personRecord(user, call),
});

const replyRecord = (reply: Reply, id: number, call: Call) => ({
  reply_id: id,
  images: pictures(reply.scenes, `reply${id}`, call),
  audios: audiosOf(reply).map((audio) => audioRecord(audio, call)),
  compressed_files: (reply.files ?? []).map((filename) => ({ filename })),
  text: reply.text,
  suggestions: (reply.suggestions ?? []).map(([username, text], index) => ({
    suggestion_id: id * 100 + index,
    user_profile: personRecord(userNamed(call.state, username), call),
    text,
  })),
});

/** Whether a user may still apply: 0, has applied: 1, or works on it already: 2. */
function statusFor({ applications }: Position, user: User | null) {
  const own = applications.find(({ username }) => username === user?.username);
  return own?.status ?? 0;
}

export const positionRecord = (position: Position, call: Call) => ({
  proposal_id: position.id,
  proposal_type: named('proposal_type_text', works[position.work]),
  applications: applicationsOf(call.state, position).map((one) => applicationRecord(one, call)),
  application_status_for_logged_in_user: statusFor(position, call.user),
  replies: position.replies.map((reply, index) =>
    replyRecord(reply, position.id * 100 + index, call),
  ),
});

export const themeRecord = (theme: Theme, call: Call) => ({
  ...previewRecord(theme, call),
  text: theme.entry.text,
  only_visible_to_labourer: theme.isForMakers,
  images: pictures(theme.entry.scenes, `theme${theme.id}`, call),
  audios: audiosOf(theme.entry).map((audio) => audioRecord(audio, call)),
  proposals: theme.positions.map((position) => positionRecord(position, call)),
});

/** The positions that a user fills, as profiles list them. */
export const takenRecords = (theme: Theme, username: string) =>
  theme.positions.flatMap(({ work, applications }) =>
    applications
      .filter((one) => one.username === username && one.status === APPROVED)
      .map(({ id }) => ({
        application_id: id,
        application_status: APPROVED,
        theme: titleRecord(theme),
        proposal: named('proposal_type_text', works[work]),
      })),
  );

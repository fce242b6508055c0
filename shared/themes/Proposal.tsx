import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { AudioRecord } from '@/shared/playback/records';
import { openProfile } from '@/shared/profiles/openProfile';
import { Archives, Audios, Pictures } from './Attachments';
import type { ApplicationRecord, ProposalRecord, ProposalReplyRecord } from './records';
import { WAITING } from './rules';
import { decidingTexts, texts } from './texts';
import { useThemeText } from './useThemeText';

interface ReplyActions {
  onPlay: (audio: AudioRecord) => void;
  onView: (images: string[], index: number) => void;
}

interface ProposalProps extends ReplyActions {
  proposal: ProposalRecord;
  /** Called when the reader applies; left out for those who can't. */
  onApply?: () => void;
  /** Called when staff wants to decide on an application. */
  onDecide?: (application: ApplicationRecord, decision: 'approve' | 'deny') => void;
  /** Something that staff can do with a position for which nobody has applied. */
  whenFree?: ReactNode;
}

/** A position to be filled: who would like to, and what was delivered for it. */
export function Proposal({ proposal, onApply, onDecide, whenFree, ...reply }: ProposalProps) {
  const { proposal_type, applications, replies } = proposal;
  const language = useLanguage();
  return (
    <View style={styles.proposal}>
      <View style={styles.people}>
        <Text
          look={language === 'ENG' ? 'note' : 'body'}
          role="heading"
          style={[styles.name, styles.whole]}
        >
          {localized(proposal_type, 'proposal_type_text', language)}
        </Text>
        {applications.map((application) => (
          <Applicant
            key={application.user_profile.user.username}
            application={application}
            onDecide={onDecide}
          />
        ))}
        {applications.length === 0 && whenFree}
        {onApply && (
          <ApplyControl status={proposal.application_status_for_logged_in_user} onApply={onApply} />
        )}
      </View>
      <View style={styles.replies}>
        {replies.map((one, index) => (
          <Reply key={one.reply_id} reply={one} isFirst={index === 0} {...reply} />
        ))}
      </View>
    </View>
  );
}

function Applicant({
  application,
  onDecide,
}: Pick<ProposalProps, 'onDecide'> & { application: ApplicationRecord }) {
  const t = useTexts(decidingTexts);
  const { user_profile: person, application_status } = application;
  return (
    <View style={styles.applicant}>
      <Pressable
        role="link"
        aria-label={person.nickname}
        onPress={() => openProfile(person)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <ReloadableImage source={person.photo} style={styles.photo} />
      </Pressable>
      <Text look="caption" ink="soft" style={styles.whole}>
        {person.nickname}
      </Text>
      {onDecide && application_status === WAITING && (
        <View style={styles.decisions}>
          <Button
            isSmall
            kind="quiet"
            label={t.approve}
            hint={person.nickname}
            onPress={() => onDecide(application, 'approve')}
          />
          <Button
            isSmall
            kind="destroy"
            label={t.deny}
            hint={person.nickname}
            onPress={() => onDecide(application, 'deny')}
          />
        </View>
      )}
    </View>
  );
}

function ApplyControl({ status, onApply }: { status: number; onApply: () => void }) {
  const t = useTexts(texts);
  if (status === 0) return <Button isSmall kind="quiet" label={t.apply} onPress={onApply} />;
  if (status !== WAITING) return null;
  return (
    <Text look="note" ink="faint">
      {t.applied}
    </Text>
  );
}

interface ReplyProps extends ReplyActions {
  reply: ProposalReplyRecord;
  isFirst: boolean;
}

function Reply({ reply, isFirst, onPlay, onView }: ReplyProps) {
  const convert = useThemeText();
  return (
    <View style={[styles.reply, !isFirst && styles.nextReply]}>
      <Pictures images={reply.images} size={replyPicture} onView={onView} />
      <Audios audios={reply.audios} onPlay={onPlay} />
      <Archives files={reply.compressed_files} />
      {reply.text !== '' && <Text look="reading">{convert(reply.text)}</Text>}
      {reply.suggestions.map((suggestion) => (
        <View key={suggestion.suggestion_id} style={styles.suggestion}>
          <Text look="note" style={styles.name}>
            {suggestion.user_profile.nickname}：
          </Text>
          <Text look="note" ink="soft">
            {convert(suggestion.text)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const sizes = given({ picture: [120.9, 100], photo: info.layout === 'phone' ? 40 : 50 });
const replyPicture = {
  width: sized(sizes.picture[0]!),
  aspectRatio: sizes.picture[0]! / sizes.picture[1]!,
};
const photo = sized(sizes.photo);

const styles = StyleSheet.create({
  proposal: {
    flexDirection: 'row',
    gap: space[16],
    paddingTop: space[24],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  people: { width: sized(given(85)), alignItems: 'flex-start', gap: space[12] },
  replies: { flex: 1, minWidth: 0 },
  name: { fontWeight: '600' },
  /** Breaks words that are longer than the column. */
  whole: { maxWidth: '100%' },
  applicant: { alignItems: 'flex-start', maxWidth: '100%', gap: space[4] },
  decisions: { gap: space[12], marginTop: space[8] },
  photo: { width: photo, height: photo, borderRadius: photo / 2, backgroundColor: colors.mist },
  reply: { gap: space[8] },
  nextReply: {
    marginTop: space[16],
    paddingTop: space[16],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  suggestion: { padding: space[12], borderRadius: corners.small, backgroundColor: colors.mist },
  pressed: { opacity: 0.6 },
});

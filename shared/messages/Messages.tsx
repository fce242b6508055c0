import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAct } from '@/core/acting';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { showToast } from '@/core/kit/overlay';
import { formatShortDate } from '@/core/kit/formatters';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useOwnPage } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { STAFF } from '@/core/state/records';
import { openProfile } from '@/shared/profiles/openProfile';
import type { MessageRecord } from './records';
import { deletingTexts } from './texts';
import type { MessageBoardModel } from './useMessageBoard';

interface MessagesProps {
  board: Pick<MessageBoardModel, 'messages' | 'keyOf' | 'remove' | 'removesAtOnce'>;
  /** `pending` marks messages that wait for review. */
  words: { pending: string; askTitle: string; keep: string };
}

/** The messages of a board, one below the other. Their authors and the staff can delete them. */
export function Messages({ board, words }: MessagesProps) {
  const t = useTexts(deletingTexts);
  const { run } = useAct();
  const { isShown } = useOwnPage();
  const [leaving, setLeaving] = useState<MessageRecord>();
  const close = () => setLeaving(undefined);

  function explain(outcome: Awaited<ReturnType<typeof board.remove>>) {
    if (outcome === 'gone') return;
    if (outcome !== 'notLogin') showToast(t.notDeleted);
    else if (isShown()) void askForLogin();
  }

  async function confirmDelete() {
    if (!leaving) return;
    const remove = () => board.remove(leaving);
    if (board.removesAtOnce) {
      close();
      explain(await remove());
      return;
    }
    const outcome = await run(remove);
    if (outcome === 'gone' || outcome === 'notLogin') close();
    if (outcome) explain(outcome);
  }

  return (
    <>
      {board.messages.map((message) => (
        <Message
          key={board.keyOf(message)}
          message={message}
          pending={words.pending}
          onDelete={() => setLeaving(message)}
        />
      ))}
      <ModalDialog
        visible={Boolean(leaving)}
        title={words.askTitle}
        message={t.ask}
        cancelText={words.keep}
        confirmText={t.confirm}
        confirmColor={colors.seal}
        onCancelPressed={close}
        onDismiss={close}
        onConfirmPressed={() => void confirmDelete()}
      />
    </>
  );
}

interface MessageProps {
  message: MessageRecord;
  pending: string;
  onDelete: () => void;
}

function Message({ message, pending, onDelete }: MessageProps) {
  const { profile, context, creation_time, approved } = message;
  const t = useTexts(deletingTexts);
  const mayDelete = useAppState(
    ({ my_profile: { id, identity } }) => id > -1 && (id === profile.id || identity === STAFF),
  );
  const openAuthor = () => openProfile(profile);
  return (
    <View style={styles.message}>
      <Pressable role="link" aria-label={profile.nickname} onPress={openAuthor}>
        <ReloadableImage source={profile.photo} style={styles.photo} />
      </Pressable>
      <View style={styles.words}>
        <View style={styles.heading}>
          <Text look="body" numberOfLines={1} onPress={openAuthor} style={styles.nickname}>
            {profile.nickname}
          </Text>
          {approved === false && (
            <Text look="caption" ink="brass" style={styles.pending}>
              {pending}
            </Text>
          )}
        </View>
        <Text look="caption" ink="faint">
          {formatShortDate(creation_time)}
        </Text>
        <Text look="body" style={styles.context}>
          {context}
        </Text>
        {mayDelete && (
          <Pressable
            role="button"
            onPress={onDelete}
            hitSlop={sized(10)}
            style={({ pressed }) => [styles.delete, pressed && styles.pressed]}
          >
            <Text look="note" ink="faint">
              {t.delete}
            </Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const photo = sized(40);

const styles = StyleSheet.create({
  message: {
    flexDirection: 'row',
    gap: space[12],
    paddingBottom: space[16],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  photo: { width: photo, height: photo, borderRadius: photo / 2, backgroundColor: colors.mist },
  words: { flex: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space[8],
  },
  nickname: { flexShrink: 1, fontWeight: '600' },
  pending: { flexShrink: 0 },
  context: { marginTop: space[4] },
  delete: { alignSelf: 'flex-start', marginTop: space[4] },
  pressed: { opacity: 0.5 },
});

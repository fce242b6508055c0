import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { useAct } from '@/core/acting';
import { info } from '@/core/device/info';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { showToast } from '@/core/kit/overlay';
import { formatShortDate } from '@/core/kit/formatters';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, looks, space, TOUCH } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import type { MessageRecord } from './records';
import { texts } from './texts';
import type { MessageBoardModel } from './useMessageBoard';

/** What listeners wrote under some content, with a line to write one's own. */
export function MessageBoard({ board }: { board: MessageBoardModel }) {
  const isVisible = useAppState((state) => state.message_part_visible);
  const t = useTexts(texts);
  const { run } = useAct();
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const [leaving, setLeaving] = useState<MessageRecord>();
  const [isWriting, setIsWriting] = useState(false);
  if (!isVisible) return null;

  async function submit() {
    const outcome = await run(board.submit);
    if (outcome === 'signedOut') setAsksToSignIn(true);
    else if (outcome && outcome !== 'posted') showToast(t.notPosted);
  }

  async function confirmDelete() {
    if (!leaving) return;
    const isDone = await run(() => board.remove(leaving));
    if (isDone) setLeaving(undefined);
    else if (isDone === false) showToast(t.notDeleted);
  }

  const needsRoomForKeyboard = info.os === 'android' && isWriting && board.messages.length === 0;
  return (
    <Section title={t.title}>
      <TextInput
        value={board.text}
        onChangeText={board.setText}
        onSubmitEditing={() => void submit()}
        onFocus={() => setIsWriting(true)}
        onBlur={() => setIsWriting(false)}
        placeholder={t.placeholder}
        placeholderTextColor={colors.inkFaint}
        aria-label={t.placeholder}
        returnKeyType="send"
        autoCorrect={false}
        allowFontScaling={false}
        submitBehavior="submit"
        style={[styles.input, isWriting && styles.writing]}
      />
      {board.messages.map((message) => (
        <Message
          key={board.keyOf(message)}
          message={message}
          onDelete={() => setLeaving(message)}
        />
      ))}
      {needsRoomForKeyboard && <View style={styles.keyboardRoom} />}

      <LoginDialog visible={asksToSignIn} onClose={() => setAsksToSignIn(false)} />
      <ModalDialog
        visible={Boolean(leaving)}
        message={t.askDelete}
        cancelText={t.cancel}
        confirmText={t.confirmDelete}
        confirmColor={colors.seal}
        onCancelPressed={() => setLeaving(undefined)}
        onDismiss={() => setLeaving(undefined)}
        onConfirmPressed={() => void confirmDelete()}
      />
    </Section>
  );
}

function Message({ message, onDelete }: { message: MessageRecord; onDelete: () => void }) {
  const { profile, context, creation_time, approved } = message;
  const t = useTexts(texts);
  const mayDelete = useAppState(
    ({ my_profile: { id, identity } }) => id > -1 && (id === profile.id || identity === 3),
  );
  const openAuthor = () => openRoute('Profile', { username: profile.user.username });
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
            <Text look="caption" ink="brass">
              {t.pending}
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
  input: {
    ...looks.body,
    lineHeight: undefined,
    height: sized(TOUCH),
    paddingHorizontal: space[16],
    borderRadius: corners.pill,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.paper,
    color: colors.ink,
    outlineWidth: 0,
  },
  writing: { borderColor: colors.leaf },
  message: {
    flexDirection: 'row',
    gap: space[12],
    paddingBottom: space[16],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  photo: { width: photo, height: photo, borderRadius: photo / 2 },
  words: { flex: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space[8],
  },
  nickname: { flexShrink: 1, fontWeight: '600' },
  context: { marginTop: space[4] },
  delete: { alignSelf: 'flex-start', marginTop: space[4] },
  pressed: { opacity: 0.5 },
  keyboardRoom: { height: 100 },
});

import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { info } from '@/core/device/info';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { showToast } from '@/core/kit/overlay';
import { formatShortDate } from '@/core/kit/formatters';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { SectionLabel } from '@/core/kit/SectionLabel';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, radii } from '@/core/kit/theme';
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
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const [leaving, setLeaving] = useState<MessageRecord>();
  const [isWriting, setIsWriting] = useState(false);
  if (!isVisible) return null;

  async function submit() {
    const outcome = await board.submit();
    if (outcome === 'signedOut') setAsksToSignIn(true);
    if (outcome === 'refused') showToast(t.notPosted);
  }

  async function confirmDelete() {
    if (!leaving) return;
    if (await board.remove(leaving)) setLeaving(undefined);
    else showToast(t.notDeleted);
  }

  const needsRoomForKeyboard = info.os === 'android' && isWriting && board.messages.length === 0;
  return (
    <View style={styles.board}>
      <SectionLabel text={t.title} style={styles.label} />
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
        confirmColor="#DD6B55"
        onCancelPressed={() => setLeaving(undefined)}
        onDismiss={() => setLeaving(undefined)}
        onConfirmPressed={() => void confirmDelete()}
      />
    </View>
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
          <Text numberOfLines={1} onPress={openAuthor} style={styles.nickname}>
            {profile.nickname}
          </Text>
          {approved === false && <Text style={styles.pending}>{t.pending}</Text>}
        </View>
        <Text style={styles.date}>{formatShortDate(creation_time)}</Text>
        <Text style={styles.context}>{context}</Text>
        {mayDelete && (
          <Pressable
            role="button"
            onPress={onDelete}
            hitSlop={sized(10)}
            style={({ pressed }) => [styles.delete, pressed && styles.pressed]}
          >
            <Text style={styles.deleteText}>{t.delete}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const isPhone = info.layout === 'phone';

const styles = StyleSheet.create({
  board: { alignSelf: 'stretch' },
  label: { marginBottom: sized(18) },
  input: {
    height: sized(44),
    paddingHorizontal: sized(18),
    borderRadius: sized(22),
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.paper,
    fontSize: sized(14.5),
    color: colors.ink,
    outlineWidth: 0,
  },
  writing: { borderColor: colors.leaf },
  message: {
    flexDirection: 'row',
    gap: sized(12),
    paddingVertical: sized(18),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    ...(!isPhone && {
      marginTop: 14,
      paddingHorizontal: 20,
      borderBottomWidth: 0,
      borderRadius: radii.card,
      backgroundColor: colors.paper,
      boxShadow: '0 1px 2px rgba(29,35,30,0.05), 0 2px 8px rgba(29,35,30,0.04)',
    }),
  },
  photo: { width: sized(40), height: sized(40), borderRadius: sized(20) },
  words: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  nickname: {
    flexShrink: 1,
    fontSize: sized(14),
    lineHeight: sized(20),
    fontWeight: '600',
    color: colors.ink,
  },
  pending: { marginLeft: sized(10), fontSize: sized(11.5), color: colors.brass },
  date: { fontSize: sized(11.5), lineHeight: sized(17), color: colors.inkFaint },
  context: {
    marginTop: sized(6),
    fontSize: sized(14.5),
    lineHeight: sized(22),
    color: colors.ink,
  },
  delete: { alignSelf: 'flex-start', marginTop: sized(6) },
  deleteText: { fontSize: sized(12), lineHeight: sized(18), color: colors.inkFaint },
  pressed: { opacity: 0.5 },
  keyboardRoom: { height: 100 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { LoginDialog, type LoginTexts } from '@/core/kit/LoginPrompt';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { colors, TOUCH } from '@/core/kit/theme';
import { isSignedIn } from '@/core/session';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { MessageInput } from './MessageInput';
import { Messages } from './Messages';
import { texts, type BoardTexts } from './texts';
import type { MessageBoardModel } from './useMessageBoard';
import { usePosting } from './usePosting';
import { WriteSheet } from './WriteSheet';

interface MessageBoardProps {
  board: MessageBoardModel;
  /** Where one writes: in a line above the messages, or on a sheet that slides up. */
  writesOn?: 'line' | 'sheet';
  /** Texts that differ from the usual ones. */
  texts?: BoardTexts;
  /** Opens the sign-in for guests, if that isn't the layout's usual one. */
  openLogin?: () => void;
  /** Texts with which guests are asked to sign in, if not the usual ones. */
  loginTexts?: LoginTexts;
}

/** What listeners wrote under some content, with a place to write one's own. */
export function MessageBoard({
  board,
  writesOn = 'line',
  texts: ownTexts,
  openLogin,
  loginTexts,
}: MessageBoardProps) {
  const isVisible = useAppState((state) => state.message_part_visible);
  const t = useTexts({ ...texts, ...ownTexts });
  const [isWriting, setIsWriting] = useState(false);
  const posting = usePosting(board, writesOn === 'sheet' && isWriting);
  if (!isVisible) return null;

  const write = () => (isSignedIn() ? setIsWriting(true) : posting.setAsksToSignIn(true));
  const needsRoomForKeyboard =
    info.os === 'android' && writesOn === 'line' && isWriting && board.messages.length === 0;
  return (
    <Section
      title={t.title}
      action={
        writesOn === 'sheet' && <Button isSmall icon="edit" label={t.write} onPress={write} />
      }
    >
      {writesOn === 'line' ? (
        <MessageInput
          board={board}
          placeholder={t.placeholder}
          onSend={() => void posting.post()}
          onFocus={() => setIsWriting(true)}
          onBlur={() => setIsWriting(false)}
          style={[styles.input, isWriting && styles.writing]}
        />
      ) : (
        <WriteSheet
          visible={isWriting}
          words={t}
          board={board}
          posting={posting}
          onClose={() => setIsWriting(false)}
        />
      )}
      <Messages board={board} words={t} />
      {needsRoomForKeyboard && <View style={styles.keyboardRoom} />}
      <LoginDialog
        visible={posting.asksToSignIn}
        onClose={() => posting.setAsksToSignIn(false)}
        openLogin={openLogin}
        texts={loginTexts}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  input: {
    height: sized(TOUCH),
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.paper,
  },
  writing: { borderColor: colors.leaf },
  keyboardRoom: { height: 100 },
});

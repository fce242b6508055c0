import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '@/core/kit/Card';
import { given } from '@/core/kit/given';
import { SpokenText, useReadOut } from '@/core/kit/LiveText';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { showAlert } from '@/core/kit/overlay';
import { PageLoading } from '@/core/kit/PageLoading';
import { Waiting } from '@/core/kit/page/states';
import { Text } from '@/core/kit/Text';
import { corners, levels, space } from '@/core/kit/theme';
import { getState } from '@/core/state';
import { textsNow, useTexts } from '@/core/state/language';
import { offerMembership } from '@/shared/membership/offerMembership';
import { asWhole, wordsOf } from './blocks';
import { Column, NARROW } from './Column';
import { Composer, SendButton } from './Composer';
import type { Refusal } from './frames';
import { Markdown } from './Markdown';
import { startYinyinReply } from './reply';
import { Heading, ListenerSays, Notice, Remark, YinyinSays } from './Said';
import { chatTexts } from './texts';
import { useConversation, type Conversation } from './useConversation';
import { useEvenly } from './useEvenly';
import { useLatestFirst } from './useLatestFirst';
import { useScrollAlong } from './useScrollAlong';
import { Yinyin } from './Yinyin';

type ChatNotice = Refusal | { outcome: 'stopped' };

/** Asks a guest to sign in, in Yinyin's words. */
export function askToSignIn() {
  const t = textsNow(chatTexts);
  const { loginTitle: title, loginNote: message, later: notNow, login: signIn } = t;
  void askForLogin({ title, message, notNow, signIn });
}

function textOf(notice: ChatNotice, t: ReturnType<typeof textsNow<typeof chatTexts>>) {
  if (notice.outcome === 'usedUp') {
    const { quota } = notice;
    if (!quota) return t.limit;
    return t.quota.replace('{normal}', String(quota.normal)).replace('{vip}', String(quota.vip));
  }
  return {
    notLogin: t.loginNote,
    noService: t.noService,
    failed: t.networkError,
    stopped: t.stopped,
  }[notice.outcome];
}

/** Says what the listener has to know at once. */
async function announce(notice: Refusal) {
  if (notice.outcome === 'notLogin') askToSignIn();
  if (notice.outcome !== 'usedUp') return;
  const t = textsNow(chatTexts);
  const buttons = getState().my_profile.is_vip ? [t.done] : [t.done, t.membership];
  const pressed = await showAlert({ title: t.title, message: textOf(notice, t), buttons });
  if (pressed === 1) offerMembership();
}

/** The free conversation with Yinyin, as long as one user has it. */
export const useChat = (userId: number, isActive: boolean) =>
  useConversation<ChatNotice>({
    userId,
    mode: 'chat',
    isActive,
    async ask(messages, asking) {
      const reply = await startYinyinReply(messages, asking);
      if (!('content' in reply)) {
        void announce(reply);
        return { notice: reply };
      }
      const content = reply.content.trim();
      return content ? { said: { content } } : { notice: { outcome: 'stopped' } };
    },
    // Meanwhile he may have signed in, or become a member.
    passes: ({ outcome }) => outcome !== 'failed' && outcome !== 'stopped',
  });

interface ChatProps {
  chat: Conversation<ChatNotice>;
  draft: string;
  onDraft: (text: string) => void;
}

export function Chat({ chat, draft, onDraft }: ChatProps) {
  const t = useTexts(chatTexts);
  const { messages, coming, answered, notice, isReady, isAnswering } = chat;
  const following = useScrollAlong(messages.length === 0);

  function send() {
    if (getState().my_profile.id < 0) return askToSignIn();
    Keyboard.dismiss();
    following.follow();
    chat.send(draft);
    onDraft('');
  }

  const canRetry = !isAnswering && !chat.isAnswered && (!notice || notice.outcome === 'failed');
  const latest = useLatestFirst(messages, isReady);
  // The heading comes with the first words, as nothing may move those that already stand.
  const hasFirst = latest.length > 0 && latest.length === messages.length;
  const said = coming && (isAnswering || coming.content.trim()) ? [...latest, coming] : latest;
  return (
    <>
      <Column following={following}>
        {!isReady && <Waiting />}
        {isReady && said.length === 0 && <Welcome />}
        {hasFirst && <Heading>{t.modeChat}</Heading>}
        {said.map((message) =>
          message.role === 'user' ? (
            <ListenerSays key={message.id}>{message.content}</ListenerSays>
          ) : (
            <YinyinSays key={message.id}>
              <Answer text={message.content} isWhole={message !== coming} />
            </YinyinSays>
          ),
        )}
        {isReady && (notice || canRetry) && (
          <Notice
            text={notice && textOf(notice, t)}
            retry={
              canRetry
                ? {
                    label: t.retryReply,
                    testID: 'yinyin-retry',
                    onPress() {
                      following.follow();
                      chat.retry();
                    },
                  }
                : undefined
            }
          />
        )}
        {(!chat.isSaved || chat.status === 'failed') && <Remark>{t.storageError}</Remark>}
      </Column>
      <SpokenText>{answered && wordsOf(answered.content)}</SpokenText>
      <Composer value={draft} onChangeText={onDraft} label={t.placeholder} testID="yinyin-input">
        <SendButton
          label={isAnswering ? t.stop : t.send}
          icon={isAnswering ? icons.stop : icons.send}
          isStop={isAnswering}
          testID="yinyin-send"
          isDisabled={!isReady || (!isAnswering && draft.trim() === '')}
          onPress={isAnswering ? chat.stop : send}
        />
      </Composer>
    </>
  );
}

/** What comes of an answer while it is on the page is written evenly, also once its end has come. */
function Answer({ text, isWhole }: { text: string; isWhole: boolean }) {
  const { thinking } = useTexts(chatTexts);
  const written = useEvenly(text);
  const shown = isWhole && written === text ? text : asWhole(written);
  const isEmpty = shown.trim() === '';
  useReadOut(isEmpty && thinking);
  if (!isEmpty) return <Markdown text={shown} />;
  return (
    <View aria-live="polite" style={styles.thinking}>
      <PageLoading label={thinking} />
    </View>
  );
}

/** In windows as wide as this, Yinyin lies beside her greeting. */
const WIDE = 600;

function Welcome() {
  const t = useTexts(chatTexts);
  const { width } = useWindowDimensions();
  const isNarrow = width < NARROW;
  const figure = isNarrow ? 104 : 176;
  return (
    <Card style={[styles.welcome, isNarrow && styles.narrow, width >= WIDE && styles.wide]}>
      <View style={styles.greeting}>
        <Text look="note" ink="leaf">
          {t.modeChat}
        </Text>
        <Text look={isNarrow ? 'title' : 'display'} role="heading">
          {t.hello}
        </Text>
        <Text look="body" ink="soft">
          {t.welcome}
        </Text>
      </View>
      <View style={styles.figure}>
        <View style={[styles.bubble, { marginRight: figure * 0.8 }]}>
          <Text look="note">{t.helloBubble}</Text>
        </View>
        <Yinyin width={figure} />
      </View>
    </Card>
  );
}

const icons = {
  send: { path: 'M12 19V5M5 12l7-7 7 7' },
  stop: { path: 'M8 8h8v8H8z', filled: true },
};

const styles = StyleSheet.create({
  thinking: { alignItems: 'flex-start' },
  welcome: { gap: space[24], padding: space[24], borderRadius: corners.sheet },
  narrow: { gap: 0, padding: space[16] },
  wide: { flexDirection: 'row', justifyContent: 'space-between' },
  greeting: { flexShrink: 1, gap: space[12] },
  figure: { alignItems: 'flex-end' },
  bubble: {
    ...levels.card,
    marginBottom: -space[16],
    paddingVertical: space[8],
    paddingHorizontal: space[12],
    borderRadius: given(16),
    borderBottomRightRadius: corners.small,
  },
});

import { Keyboard, StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { SpokenText } from '@/core/kit/LiveText';
import { Waiting } from '@/core/kit/page/states';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { getState } from '@/core/state';
import { textsNow, useTexts } from '@/core/state/language';
import { agreesToClear } from './agreesToClear';
import { askToSignIn } from './Chat';
import { Column } from './Column';
import { Composer, SendButton } from './Composer';
import { Matching } from './Matching';
import type { Message } from './messages';
import { fetchYinyinRecommendations } from './picks';
import { PlaylistCard } from './PlaylistCard';
import { ListenerSays, Notice, Remark, YinyinSays } from './Said';
import { chatTexts, musicTexts } from './texts';
import { useConversation, type Conversation } from './useConversation';
import { useLatestFirst } from './useLatestFirst';
import { usePlaylists } from './usePlaylists';
import { useScrollAlong } from './useScrollAlong';
import { Yinyin } from './Yinyin';

type MusicNotice = 'stopped' | 'unready' | 'failed';

/** The search for music with Yinyin, as long as one user has it. */
export const useMusic = (userId: number, isActive: boolean) =>
  useConversation<MusicNotice>({
    userId,
    mode: 'music',
    isActive,
    async ask(messages, { signal }) {
      const picks = await fetchYinyinRecommendations(messages, signal);
      const t = textsNow(musicTexts);
      if (picks.outcome === 'picked') {
        const { works, reply } = picks;
        if (works.length === 0) return { said: { content: t.empty } };
        return { said: { content: reply || t.ready, works } };
      }
      if (picks.outcome !== 'notLogin') return { notice: picks.outcome };
      askToSignIn();
      return { notice: 'failed' };
    },
  });

/** Forgets the picked music, once the listener has agreed; tells whether it has gone. */
export async function startAnew(music: Conversation<MusicNotice>) {
  if (music.status !== 'ready' || !music.isReady) return false;
  const { clearTitle: title, clearNote: message } = textsNow(musicTexts);
  return (await agreesToClear({ title, message })) && music.clear();
}

interface MusicProps {
  music: Conversation<MusicNotice>;
  isActive: boolean;
  draft: string;
  onDraft: (text: string) => void;
}

export function Music({ music, isActive, draft, onDraft }: MusicProps) {
  const t = useTexts(musicTexts);
  const { modeMusic, storageError } = useTexts(chatTexts);
  const playlists = usePlaylists(isActive);
  const { messages, answered, isAnswering: isPicking, notice } = music;
  const following = useScrollAlong(messages.length === 0);
  const isReady = music.isReady && music.status === 'ready';
  const said = useLatestFirst(messages, isReady);

  function send() {
    if (getState().my_profile.id < 0) return askToSignIn();
    Keyboard.dismiss();
    following.follow();
    music.send(draft);
    onDraft('');
  }

  const canRetry = !isPicking && !music.isAnswered && notice !== 'stopped';
  const isCalm = !isPicking && !notice && !canRetry && messages.length > 0;
  return (
    <>
      <Column following={following} testID="yinyin-picks-scroll">
        {music.status === 'failed' && (
          <Notice
            text={t.unread}
            retry={{ label: t.reload, onPress: music.reload, testID: 'yinyin-picks-reload' }}
          />
        )}
        {!music.isReady && <Waiting />}
        {isReady && messages.length === 0 && <Intro />}
        {said.map((message) =>
          message.role === 'user' ? (
            <ListenerSays key={message.id}>{message.content}</ListenerSays>
          ) : (
            <YinyinSays
              key={message.id}
              testID={`yinyin-picks-answer-${message.id}`}
              onLayout={({ nativeEvent: { layout } }) => {
                if (message.works && message === messages.at(-1)) {
                  following.reveal(layout.y - space[8]);
                }
              }}
            >
              <Picks message={message} playlists={playlists} />
            </YinyinSays>
          ),
        )}
        {isPicking && <Matching label={t.matching} isActive={isActive} />}
        {isReady && (notice || canRetry) && (
          <Notice
            testID="yinyin-picks-error"
            text={notice && t[notice]}
            retry={
              canRetry
                ? {
                    label: t.retry,
                    testID: 'yinyin-picks-retry',
                    onPress() {
                      following.follow();
                      music.retry();
                    },
                  }
                : undefined
            }
          />
        )}
        {isReady && isCalm && <Remark>{t.refine}</Remark>}
        {!music.isSaved && <Remark>{storageError}</Remark>}
      </Column>
      <SpokenText>{answered && asWords(answered)}</SpokenText>
      <Composer
        value={draft}
        onChangeText={onDraft}
        label={t.placeholder}
        hint={messages.length > 0 ? t.refineHint : t.placeholder}
        testID="yinyin-picks-input"
        rowID="yinyin-picks-composer"
      >
        <SendButton
          label={isPicking ? t.stop : modeMusic}
          isStop={isPicking}
          isDisabled={!isReady || (!isPicking && draft.trim() === '')}
          onPress={isPicking ? music.stop : send}
          testID="yinyin-picks-send"
        />
      </Composer>
    </>
  );
}

const asWords = ({ content, works = [] }: Message) =>
  [content, ...works.map(({ title }) => title)].join('\n');

type PicksProps = { message: Message; playlists: ReturnType<typeof usePlaylists> };

const Picks = ({ message, playlists }: PicksProps) => (
  <>
    <Text look="reading" selectable>
      {message.content}
    </Text>
    {message.works && <PlaylistCard message={message} playlists={playlists} />}
  </>
);

function Intro() {
  const t = useTexts(musicTexts);
  return (
    <View style={styles.intro}>
      <Yinyin width={given(156)} />
      <Text look="title" role="heading" style={styles.centred}>
        {t.intro}
      </Text>
      <Text look="body" ink="soft" style={[styles.centred, styles.note]}>
        {t.welcome}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space[12] },
  centred: { textAlign: 'center' },
  note: { maxWidth: given(330) },
});

import { useEffect, useState } from 'react';
import {
  Keyboard,
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { settings } from '@/core/device/settings';
import { formatShortDate } from '@/core/kit/formatters';
import { IconButton } from '@/core/kit/IconButton';
import { KeyboardRoom } from '@/core/kit/KeyboardRoom';
import { Motion } from '@/core/kit/Motion';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { useBottomInset } from '@/core/kit/safeArea';
import { ScrollView } from '@/core/kit/ScrollView';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, looks, space, TOUCH } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { useAppState } from '@/core/state';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { Messages } from '@/shared/messages/Messages';
import { boards } from '@/shared/messages/records';
import { texts as boardTexts } from '@/shared/messages/texts';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { usePosting } from '@/shared/messages/usePosting';
import type { MusicVideoRecord } from '../records';
import { portraitTexts } from '../texts';

interface CommentSheetProps {
  video: MusicVideoRecord | undefined;
  isActive: boolean;
  isOpen: boolean;
  onClose: () => void;
  askToSignIn: () => void;
}

/** As the page has it: further messages come as one scrolls, and a deleted one goes at once. */
const board = { ...boards.musicVideo, isPaged: true, removesAtOnce: true };

/** What people say of a video, over most of the page while the video goes on above. */
export function CommentSheet({ video, isActive, isOpen, onClose, askToSignIn }: CommentSheetProps) {
  const t = useTexts({ ...boardTexts, ...portraitTexts });
  const hasBoard = useAppState((state) => state.message_part_visible);
  // A video that was only swept by needs no messages.
  const [wasActive, setWasActive] = useState(isActive);
  if (isActive && !wasActive) setWasActive(true);
  const isWanted = (hasBoard && wasActive) || isOpen;
  const messages = useMessageBoard(board, isWanted ? video?.music_video_id : undefined);
  const { post } = usePosting(messages);
  const photo = useAppState(({ my_profile }) => (my_profile.id > -1 ? my_profile.photo : ''));
  const bottom = useBottomInset();

  useEffect(() => {
    if (!isOpen) Keyboard.dismiss();
  }, [isOpen]);
  function send() {
    if (messages.text === '') return;
    if (isSignedIn()) void post();
    else askToSignIn();
  }

  function loadAtEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (left < layoutMeasurement.height / 2 && messages.more === 'waiting') messages.loadMore();
  }

  if (!isOpen) return null;
  return (
    <Motion from={{ y: 500 }} to={{}} ms={100} aria-label={t.title} style={styles.sheet}>
      <View style={styles.top}>
        <Text look="heading" role="heading" style={styles.title}>
          {t.title}
        </Text>
        <IconButton icon="close" label={t.close} size={20} onPress={onClose} style={styles.close} />
      </View>
      <KeyboardRoom>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={100}
          onScroll={loadAtEnd}
          contentContainerStyle={styles.list}
        >
          {video && <Entry video={video} />}
          <Messages board={messages} words={t} />
          {messages.messages.length === 0 && messages.status !== 'loading' && (
            <Text look="note" ink="faint" style={styles.empty}>
              {t.noMessages}
            </Text>
          )}
        </ScrollView>
        <View style={[styles.foot, { paddingBottom: bottom + space[8] }]}>
          <ReloadableImage source={photo || settings.defaultAvatarUrl} style={styles.photo} />
          <TextInput
            value={messages.text}
            onChangeText={messages.setText}
            onSubmitEditing={send}
            placeholder={t.placeholder}
            placeholderTextColor={colors.inkFaint}
            aria-label={t.placeholder}
            returnKeyType="send"
            autoCorrect={false}
            allowFontScaling={false}
            submitBehavior="submit"
            style={styles.input}
          />
        </View>
      </KeyboardRoom>
    </Motion>
  );
}

/** The video itself begins the list, as the word of whoever made it. */
function Entry({ video }: { video: MusicVideoRecord }) {
  const language = useLanguage();
  const [author] = video.authors;
  if (!author) return null;
  return (
    <Pressable
      role="link"
      onPress={() => openRoute('Profile', { username: author.user.username })}
      style={styles.entry}
    >
      <ReloadableImage source={author.photo} style={styles.photo} />
      <View style={styles.words}>
        <Text look="body" style={styles.name}>
          {author.nickname}
        </Text>
        <Text look="caption" ink="faint">
          {formatShortDate(video.creation_time)}
        </Text>
        <Text look="body">
          {(language === 'ENG' ? localized : exactText)(video, 'title', language)}
        </Text>
      </View>
    </Pressable>
  );
}

const photoSize = sized(40);

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: '28%',
    bottom: 0,
    backgroundColor: colors.paper,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    overflow: 'hidden',
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: sized(52),
  },
  title: { textAlign: 'center' },
  close: { position: 'absolute', right: space[4], width: sized(TOUCH), height: sized(TOUCH) },
  list: {
    width: '100%',
    maxWidth: 680 + 2 * space.edge,
    alignSelf: 'center',
    paddingHorizontal: space.edge,
    paddingBottom: space[40],
    gap: space[16],
  },
  entry: { flexDirection: 'row', gap: space[12] },
  words: { flex: 1 },
  name: { fontWeight: '600' },
  empty: { textAlign: 'center', paddingVertical: space[24] },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    paddingHorizontal: space.edge,
    paddingTop: space[8],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.paper,
  },
  photo: { width: photoSize, height: photoSize, borderRadius: photoSize / 2 },
  input: {
    ...looks.body,
    flex: 1,
    lineHeight: undefined,
    height: sized(40),
    paddingHorizontal: space[16],
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
    color: colors.ink,
    outlineWidth: 0,
  },
});

import { useEffect, type ReactNode } from 'react';
import {
  Keyboard,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { settings } from '@/core/device/settings';
import { IconButton } from '@/core/kit/IconButton';
import { KeyboardRoom } from '@/core/kit/KeyboardRoom';
import { Motion } from '@/core/kit/Motion';
import { Failed } from '@/core/kit/page/states';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { useBottomInset } from '@/core/kit/safeArea';
import { ScrollView } from '@/core/kit/ScrollView';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space, TOUCH } from '@/core/kit/theme';
import { useBackKey } from '@/core/kit/useBackKey';
import { useOwnPageShows } from '@/core/navigation/belonging';
import { isSignedIn } from '@/core/session';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { MessageInput } from './MessageInput';
import { Messages } from './Messages';
import { sheetTexts, texts } from './texts';
import type { MessageBoardModel } from './useMessageBoard';
import { usePosting } from './usePosting';

interface MessageSheetProps {
  board: MessageBoardModel;
  /** Shown above the messages, such as what they are about. */
  children?: ReactNode;
  /** Whether the question before a message is deleted has a title. */
  hasAskTitle?: boolean;
  onClose: () => void;
  askToSignIn: () => void;
}

/** A message board that covers most of the page, while the video above goes on. */
export function MessageSheet({
  board,
  children,
  hasAskTitle = true,
  onClose,
  askToSignIn,
}: MessageSheetProps) {
  const t = useTexts(hasAskTitle ? sheetTexts : texts);
  const { post } = usePosting(board);
  const photo = useAppState(({ my_profile }) => (my_profile.id > -1 ? my_profile.photo : ''));
  const bottom = useBottomInset();
  useBackKey(useOwnPageShows(), onClose);
  useEffect(() => () => Keyboard.dismiss(), []);

  function send() {
    if (board.text === '') return;
    if (isSignedIn()) void post();
    else askToSignIn();
  }

  function loadAtEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (left < layoutMeasurement.height / 2) board.loadMore();
  }

  return (
    <Motion from={{ y: 500 }} to={{}} ms={100} aria-label={t.title} style={styles.sheet}>
      <View style={styles.top}>
        <Text look="heading" role="heading" style={styles.title}>
          {t.title}
        </Text>
        <IconButton icon="close" label={t.close} size={20} onPress={onClose} style={styles.close} />
      </View>
      <KeyboardRoom hasFoot>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={100}
          onScroll={loadAtEnd}
          contentContainerStyle={styles.list}
        >
          {children}
          <Messages board={board} words={t} />
          {board.status === 'failed' && <Failed isList retry={board.retry} />}
          {board.messages.length === 0 && board.status === 'loaded' && (
            <Text look="note" ink="faint" style={styles.empty}>
              {t.none}
            </Text>
          )}
        </ScrollView>
        <View style={[styles.foot, { paddingBottom: bottom + space[8] }]}>
          <View style={styles.row}>
            <ReloadableImage source={photo || settings.defaultAvatarUrl} style={styles.photo} />
            <MessageInput
              board={board}
              placeholder={t.placeholder}
              onSend={send}
              style={styles.input}
            />
          </View>
        </View>
      </KeyboardRoom>
    </Motion>
  );
}

const photoSize = sized(40);

const column = {
  width: '100%',
  maxWidth: 680 + 2 * space.edge,
  alignSelf: 'center',
  paddingHorizontal: space.edge,
} as const;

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
    ...column,
    paddingBottom: space[40],
    gap: space[16],
  },
  empty: { textAlign: 'center', paddingVertical: space[24] },
  foot: {
    paddingTop: space[8],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.paper,
  },
  row: { ...column, flexDirection: 'row', alignItems: 'center', gap: space[12] },
  photo: { width: photoSize, height: photoSize, borderRadius: photoSize / 2 },
  input: { flex: 1, height: sized(40), backgroundColor: colors.mist },
});

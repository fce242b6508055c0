/*
 * Shows the comments on an upright video in a sheet, with the video's own words as the first
 * entry. The board's hook also runs while the sheet is closed, but it gets an id only once the
 * video was active or the sheet is open. Closing the sheet only stops the drawing; the hook and
 * its state stay as long as the component is mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatShortDate } from '@/core/kit/formatters';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { getLayout, useAppState } from '@/core/state';
import { localized, useLanguage } from '@/core/state/language';
import { MessageSheet } from '@/shared/messages/MessageSheet';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { openProfile } from '@/shared/profiles/openProfile';
import type { MusicVideoRecord } from '../records';

interface CommentSheetProps {
  video: MusicVideoRecord | undefined;
  isActive: boolean;
  isOpen: boolean;
  onClose: () => void;
  askToSignIn: () => void;
}

/** Loads further messages only while one scrolls, and removes deleted ones at once. */
const board = { ...boards.musicVideo, isPaged: true, removesAtOnce: true };

/** The comments on an upright video. */
export function CommentSheet({ video, isActive, isOpen, ...sheet }: CommentSheetProps) {
  const hasBoard = useAppState((state) => state.message_part_visible);
  // Loads nothing for videos that were only passed by.
  const [wasActive, setWasActive] = useState(isActive);
  // Setting state while rendering is fine here because the test ends it: React renders again at
  // once, and wasActive is then true. It doesn't go back to false, so a video that was swiped away
  // keeps its board.
  if (isActive && !wasActive) setWasActive(true);
  const isWanted = wasActive || isOpen;
  // Has to stay above the return for a closed sheet, since React needs the same hooks in the same
  // order at each render.
  const messages = useMessageBoard(board, isWanted ? video?.music_video_id : undefined, !hasBoard);
  if (!isOpen) return null;
  return (
    <MessageSheet {...sheet} board={messages} hasAskTitle={getLayout() === 'phone'}>
      {video && <Entry video={video} />}
    </MessageSheet>
  );
}

/** The video's own words, as the first entry of the list. */
function Entry({ video }: { video: MusicVideoRecord }) {
  const language = useLanguage();
  // Only the first author is shown. With an empty list the entry draws nothing, and the sheet
  // stands without it.
  const [author] = video.authors;
  if (!author) return null;
  return (
    <Pressable role="link" onPress={() => openProfile(author)} style={styles.entry}>
      <ReloadableImage source={author.photo} style={styles.photo} />
      <View style={styles.words}>
        <Text look="body" style={styles.name}>
          {author.nickname}
        </Text>
        <Text look="caption" ink="faint">
          {formatShortDate(video.creation_time)}
        </Text>
        <Text look="body">{localized(video, 'title', language)}</Text>
      </View>
    </Pressable>
  );
}

/**
 * Scaled once and shared, so the radius is exactly half the side and the photo is a circle.
 */
const photoSize = sized(40);

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: space[12] },
  words: { flex: 1 },
  name: { fontWeight: '600' },
  photo: { width: photoSize, height: photoSize, borderRadius: photoSize / 2 },
});

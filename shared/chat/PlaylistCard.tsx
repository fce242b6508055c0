import { Fragment } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import record from '@/assets/pictures/chat/record.svg';
import { Button } from '@/core/kit/Button';
import { Card } from '@/core/kit/Card';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { LiveText } from '@/core/kit/LiveText';
import { Text } from '@/core/kit/Text';
import { colors, corners, space, TOUCH } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import type { CatalogWork } from '@/shared/works/records';
import type { Message } from './messages';
import { belowFace } from './Said';
import { counted, playlistTexts } from './texts';
import { useIsHeard, type Playlists } from './usePlaylists';

interface PlaylistCardProps {
  message: Message;
  playlists: Playlists;
}

/** The music that Yinyin has picked, as a short playlist. */
export function PlaylistCard({ message, playlists }: PlaylistCardProps) {
  const t = useTexts(playlistTexts);
  const isPlaying = useAppState((state) => state.is_playing);
  const { id, works = [] } = message;
  const isPlayed = playlists.isPlayed(message);
  const loading = playlists.loading?.id === id ? playlists.loading : undefined;
  const notice = playlists.notice?.id === id ? playlists.notice : undefined;
  /** The notice below the button that was pressed, as the card may be higher than the window. */
  const noticeBelow = (index?: number) =>
    notice &&
    notice.text !== '' &&
    notice.index === index && (
      <LiveText look="note" ink="soft" style={styles.notice}>
        {notice.text}
      </LiveText>
    );
  const label = isPlayed ? (isPlaying ? t.pauseAll : t.resumeAll) : t.playAll;
  return (
    <Card style={styles.card} testID={`yinyin-playlist-${id}`}>
      <View style={styles.head}>
        <View style={styles.title}>
          <Text look="heading" role="heading">
            {t.title}
          </Text>
          <Text look="note" ink="faint">
            {counted(works.length, t.countOne, t.count)}
          </Text>
        </View>
        <Button
          kind="main"
          isSmall
          icon={isPlayed && isPlaying ? 'pause' : 'play'}
          label={loading ? t.loading : label}
          isBusy={loading !== undefined}
          progress={
            <>
              <ActivityIndicator size="small" color={colors.paper} />
              <Text look="note" ink="white" style={styles.name}>
                {t.loading}
              </Text>
            </>
          }
          // What was pressed keeps the keyboard's focus.
          isDisabled={loading?.index !== undefined}
          onPress={() => void playlists.play(message)}
          testID={`yinyin-play-all-${id}`}
          style={loading && styles.preparing}
        />
      </View>
      {noticeBelow()}
      {works.map((work, index) => (
        <Fragment key={work.id}>
          <Work
            work={work}
            isFirst={index === 0}
            isPlayed={isPlayed}
            isDisabled={loading !== undefined && loading.index !== index}
            isLoading={loading?.workId === work.id}
            onPress={() => void playlists.play(message, index)}
          />
          {noticeBelow(index)}
        </Fragment>
      ))}
    </Card>
  );
}

interface WorkProps {
  work: CatalogWork;
  isFirst: boolean;
  isPlayed: boolean;
  isDisabled: boolean;
  isLoading: boolean;
  onPress: () => void;
}

function Work({ work, isFirst, isPlayed, isDisabled, isLoading, onPress }: WorkProps) {
  const t = useTexts(playlistTexts);
  const isHeard = useIsHeard(work, isPlayed);
  const { title, artist, albumTitle, albumId, artwork, reason } = work;
  const button = {
    role: 'button',
    'aria-label': `${isHeard ? t.pause : t.play} ${title}`,
    disabled: isDisabled,
    onPress,
  } as const;
  return (
    <View style={[styles.work, !isFirst && styles.line, isHeard && styles.heard]}>
      <View style={styles.row}>
        <Pressable {...button} testID={`yinyin-choose-work-${work.id}`} style={styles.choose}>
          <ReloadableImage source={artwork} fallback={record} style={styles.cover} />
          <View style={styles.words}>
            <Text look="body" ink={isHeard ? 'leaf' : 'ink'} numberOfLines={2} style={styles.name}>
              {title}
            </Text>
            <Text look="note" ink="faint" numberOfLines={1}>
              {artist || 'Corvala'}
            </Text>
          </View>
        </Pressable>
        <Pressable {...button} testID={`yinyin-play-work-${work.id}`} style={styles.play}>
          {isLoading ? (
            <ActivityIndicator size="small" color={colors.leafInk} />
          ) : (
            <Icon
              name={isHeard ? 'pause' : 'play'}
              size={sized(18)}
              color={colors.leafInk}
              filled
            />
          )}
        </Pressable>
      </View>
      {reason && (
        <Text look="note" ink="soft" numberOfLines={2} style={styles.below}>
          {reason}
        </Text>
      )}
      <View style={[styles.below, styles.links]}>
        <Pressable
          role="link"
          aria-label={`${t.album} ${albumTitle || title}`}
          testID={`yinyin-album-${work.id}`}
          hitSlop={8}
          onPress={() => openRoute('Album', { id: Number(albumId) })}
          style={({ pressed }) => [styles.album, pressed && styles.pressed]}
        >
          <Text look="note" ink="leaf" numberOfLines={1} style={styles.albumTitle}>
            {albumTitle || t.album}
          </Text>
          <Icon name="forward" size={sized(14)} color={colors.leafInk} />
        </Pressable>
      </View>
    </View>
  );
}

const COVER = given(44);

const styles = StyleSheet.create({
  card: { ...belowFace, padding: 0, marginTop: space[8], overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space[12],
    padding: space[16],
  },
  title: { flexShrink: 1 },
  preparing: given({ opacity: 0.7 }),
  work: { paddingVertical: space[12], paddingLeft: space[16], paddingRight: space[8] },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  heard: { backgroundColor: colors.leafMist },
  row: { flexDirection: 'row', alignItems: 'center' },
  choose: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space[12] },
  cover: { width: sized(COVER), height: sized(COVER), borderRadius: corners.small },
  words: { flex: 1 },
  name: { fontWeight: '600' },
  play: { width: TOUCH, height: TOUCH, alignItems: 'center', justifyContent: 'center' },
  below: { marginTop: space[4], marginLeft: sized(COVER) + space[12], marginRight: space[8] },
  links: { flexDirection: 'row' },
  album: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  albumTitle: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
  notice: { paddingHorizontal: space[16], paddingVertical: space[12] },
});

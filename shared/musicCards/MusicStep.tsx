import { StyleSheet, TextInput, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Icon } from '@/core/kit/Icon';
import { PageLoading } from '@/core/kit/PageLoading';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { colors, corners, looks, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { labels } from './texts';
import type { CardTrack } from './tracks';
import type { useCardPreview } from './useCardPreview';
import type { useCardTracks } from './useCardTracks';

export type Preview = ReturnType<typeof useCardPreview>;

interface MusicStepProps {
  library: ReturnType<typeof useCardTracks>;
  selected?: CardTrack;
  preview: Preview;
  onSelect: (track: CardTrack) => void;
}

/** The song that goes with the card. */
export function MusicStep({ library, selected, preview, onSelect }: MusicStepProps) {
  const t = useTexts(labels);
  const { group, query, isLoading, hasFailed, hasMore } = library;
  const isEmpty = group.length === 0 && !isLoading && !hasFailed;
  return (
    <>
      <Text look="heading" role="heading">
        {t.music}
      </Text>
      <View style={styles.search}>
        <Icon name="search" size={16} color={colors.inkFaint} />
        <TextInput
          aria-label={t.search}
          allowFontScaling={false}
          value={query}
          onChangeText={library.search}
          placeholder={t.search}
          placeholderTextColor={colors.inkFaint}
          returnKeyType="search"
          clearButtonMode="while-editing"
          style={styles.input}
        />
      </View>
      <Text look="note" ink="leaf" numberOfLines={1}>
        {selected ? `${t.selected} · ${selected.title}` : ' '}
      </Text>
      <View style={styles.group}>
        {group.map((track) => (
          <TrackLine
            key={track.id}
            track={track}
            isSelected={track.id === selected?.id}
            preview={preview}
            onSelect={() => onSelect(track)}
          />
        ))}
        {isLoading && group.length === 0 && (
          <View style={styles.notice}>
            <PageLoading label={t.loading} />
          </View>
        )}
        {hasFailed && (
          <View style={styles.notice}>
            <Text look="note" ink="soft">
              {t.musicError}
            </Text>
            <Button label={t.retry} onPress={library.retry} />
          </View>
        )}
        {isEmpty && (
          <View style={styles.notice}>
            <Text look="body">{query ? t.noResults : t.noMusic}</Text>
            {!query && (
              <Text look="note" ink="faint">
                {t.noMusicNote}
              </Text>
            )}
          </View>
        )}
      </View>
      {hasMore && !hasFailed && (
        <Button
          label={isLoading ? t.loading : t.changeGroup}
          isBusy={isLoading}
          onPress={() => {
            void preview.stop();
            library.next();
          }}
        />
      )}
      <Text look="caption" ink="faint">
        {t.musicHint}
      </Text>
    </>
  );
}

const record = 'M2 12a10 10 0 1 0 20 0a10 10 0 1 0-20 0M8 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0M12 12h.01';

interface TrackLineProps {
  track: CardTrack;
  isSelected: boolean;
  preview: Preview;
  onSelect: () => void;
}

const TrackLine = ({ track, isSelected, preview, onSelect }: TrackLineProps) => (
  <View style={[styles.track, isSelected && styles.selected]}>
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={() => {
        void preview.stop();
        onSelect();
      }}
      style={styles.song}
    >
      <Icon path={record} size={20} color={colors.inkFaint} />
      <View style={styles.words}>
        <Text look="body" numberOfLines={1}>
          {track.title}
        </Text>
        <Text look="caption" ink="faint" numberOfLines={1}>
          {track.artist || 'Corvala'}
        </Text>
      </View>
    </Pressable>
    {isSelected && <Icon name="check" size={18} color={colors.leafInk} />}
    <PreviewButton
      track={track}
      preview={preview}
      onPress={() => {
        onSelect();
        preview.play(track);
      }}
    />
  </View>
);

interface PreviewButtonProps {
  track: CardTrack;
  preview: Preview;
  onPress: () => void;
}

/** Plays the beginning of a track, and stops it. */
export function PreviewButton({ track, preview, onPress }: PreviewButtonProps) {
  const t = useTexts(labels);
  const isPlaying = preview.playingId === track.id;
  return (
    <Pressable
      role="button"
      aria-label={`${isPlaying ? t.stop : t.listen} ${track.title}`}
      aria-busy={preview.loadingId === track.id}
      onPress={onPress}
      style={({ pressed }) => [styles.listen, pressed && styles.pressed]}
    >
      {preview.loadingId === track.id ? (
        <PageLoading light color={colors.leafInk} />
      ) : (
        <Icon name={isPlaying ? 'pause' : 'play'} size={18} color={colors.leafInk} filled />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    height: 48,
    paddingHorizontal: space[12],
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
  },
  input: {
    flex: 1,
    minWidth: 0,
    fontSize: looks.body.fontSize,
    color: colors.ink,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  group: { minHeight: 264, gap: space[8] },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space[12] },
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingLeft: space[12],
    borderRadius: corners.card,
  },
  selected: { backgroundColor: colors.leafMist },
  song: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space[12], minHeight: 44 },
  words: { flex: 1 },
  listen: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});

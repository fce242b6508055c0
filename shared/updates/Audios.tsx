import { StyleSheet, View } from 'react-native';
import { settings } from '@/core/device/settings';
import { Icon } from '@/core/kit/Icon';
import { IconButton } from '@/core/kit/IconButton';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { readPage } from '@/core/loading/ask';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { openContent, openNamedContent } from '@/shared/content/openContent';
import { openSeason } from '@/shared/content/openSeason';
import { playForMembers } from '@/shared/membership/playForMembers';
import { togglePlaying } from '@/shared/playback/controls';
import { reloadFrom } from '@/shared/playback/rebuild';
import { usePlaying } from '@/shared/playback/tracks/PlayRing';
import { readUpdate, type UpdateAudio, type UpdateRecord } from './records';
import { barColor, toList } from './rules';
import { texts } from './texts';

/** The server has no address for a single update. */
const feed = { path: ['update'], query: { limit: 100 } };
const readFeed = readPage(readUpdate);

/** The audios of an update. Any of them plays them all, from itself on. */
export function Audios({ update }: { update: UpdateRecord }) {
  if (update.audios.length === 0) return null;
  const { update_id: sourceId } = update;
  const play = (position: number) =>
    void playForMembers({
      source: 'Update',
      sourceId,
      list: toList(update, settings.emptyCoverUrl),
      reload: reloadFrom(feed, readFeed, ({ items }) =>
        items
          .filter((latest) => latest.update_id === sourceId)
          .flatMap((latest) => toList(latest, settings.emptyCoverUrl)),
      ),
      position,
    });
  return (
    <View style={styles.list}>
      {update.audios.map((audio, index) => {
        const Row = audio.source ? AudioBarWithSource : PlainAudio;
        return <Row key={audio.audio_id} audio={audio} onPlay={() => play(index)} />;
      })}
    </View>
  );
}

interface AudioProps {
  audio: UpdateAudio;
  onPlay: () => void;
}

/** Opens what an audio comes from. An album's page has its cover and title at once. */
function openSource(source: NonNullable<UpdateAudio['source']>) {
  const { source_type, source_id: id } = source;
  const album = {
    album_id: id,
    chinese_title: source.title,
    traditional_chinese_title: source.title_cht,
    english_title: source.title_eng,
    album_image_url: source.cover_image_url,
  };
  if (source_type === 'Album') openContent('album', album);
  else if (source_type === 'AudioDrama') void openSeason({ ...source, id });
  else openNamedContent(source_type, { ...source, id });
}

/** An audio with the content that it comes from, in that content's colour. */
function AudioBarWithSource({ audio, onPlay }: AudioProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  const { isPlaying } = usePlaying(audio.audio_id);
  const { color, isDark } = barColor(audio.background_color);
  const source = audio.source!;
  const name = localized(audio, 'filename_without_suffix', language);
  return (
    <View style={[styles.bar, { backgroundColor: color }]}>
      <Pressable
        role="button"
        aria-label={`${isPlaying ? t.pause : t.play} ${name}`}
        onPress={() => (isPlaying ? togglePlaying(true) : onPlay())}
        style={styles.side}
      >
        <ReloadableImage source={source.cover_image_url} style={styles.cover} />
        <View style={styles.sign}>
          <Icon name={isPlaying ? 'pause' : 'play'} size={sized(18)} color={colors.paper} filled />
        </View>
      </Pressable>
      <Pressable role="link" onPress={() => openSource(source)} style={styles.words}>
        <Text look="body" numberOfLines={1} ink={isDark ? 'white' : 'ink'}>
          {name}
        </Text>
        <Text look="caption" numberOfLines={1} ink={isDark ? 'white' : 'ink'}>
          {localized(source, 'title', language)}
        </Text>
      </Pressable>
    </View>
  );
}

function PlainAudio({ audio, onPlay }: AudioProps) {
  const { play } = useTexts(texts);
  const language = useLanguage();
  const name = localized(audio, 'filename_without_suffix', language);
  return (
    <View style={styles.plain}>
      <IconButton
        icon="addToPlaylist"
        label={`${play} ${name}`}
        size={18}
        onPress={onPlay}
        style={styles.ring}
      />
      <View style={styles.names}>
        <Text look="body" numberOfLines={1}>
          {name}
        </Text>
        <Text look="caption" ink="faint" numberOfLines={1}>
          {localized(audio, 'credits', language)}
        </Text>
      </View>
    </View>
  );
}

const side = sized(74);
const ring = sized(44);

const styles = StyleSheet.create({
  list: { gap: space[8] },
  bar: { flexDirection: 'row', borderRadius: corners.small, overflow: 'hidden' },
  side: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  cover: { position: 'absolute', top: 0, left: 0, width: side, height: side },
  sign: { padding: space[8], borderRadius: ring, backgroundColor: colors.veil },
  words: { flex: 1, justifyContent: 'center', paddingHorizontal: space[12] },
  plain: { flexDirection: 'row', alignItems: 'center', gap: space[12] },
  ring: {
    width: ring,
    height: ring,
    borderRadius: ring / 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.ink,
  },
  names: { flex: 1 },
});

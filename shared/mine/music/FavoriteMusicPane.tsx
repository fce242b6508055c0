import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { info } from '@/core/device/info';
import { CDCover } from '@/core/kit/CDCover';
import { given } from '@/core/kit/given';
import { described } from '@/core/kit/marked';
import { Quiet } from '@/core/kit/page/Quiet';
import { Pressable } from '@/core/kit/Pressable';
import { scale } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { usePlaying } from '@/shared/playback/tracks/PlayRing';
import { VipGlassChip } from '@/shared/playback/tracks/VipGlassChip';
import { Empty } from '../pane/Empty';
import { getMusicRowHeight, MUSIC_LIST_DIVIDER_HEIGHT } from '../pane/metrics';
import { Pane } from '../pane/Pane';
import { compactBodyHeight, musicPreview } from '../pane/thisTablet';
import { playAllAudios, playAudio } from './play';
import type { FavoriteMusicRecord } from './records';
import { texts } from './texts';
import type { useMyMusic } from './useMyMusic';

const isPhone = info.layout === 'phone';

interface MusicPaneProps {
  load: ReturnType<typeof useMyMusic>;
  /** On tablets: whether it stands beside the favourite albums, and is as high. */
  compact?: boolean;
}

export function FavoriteMusicPane({ load, compact = false }: MusicPaneProps) {
  const t = useTexts(texts);
  const { items } = load;
  const preview = compact ? musicPreview : 3;
  const rows = Math.min(items.length || preview, preview);
  return (
    <Pane
      words={t}
      load={load}
      preview={preview}
      previewHeight={compact ? compactBodyHeight : rows * (rowHeight + divider) - divider}
      quiet={Array.from({ length: preview }, (_, position) => (
        <Quiet
          key={position}
          style={[styles.row, position > 0 && styles.next]}
          picture={styles.disc}
          words={styles.words}
        />
      ))}
      onPlayAll={() => void playAllAudios(load)}
      onOpen={() => openRoute('MyMusic')}
      empty={
        <Empty
          picture={melody}
          text={t.empty}
          link={t.toWorks}
          onPress={() => openRoute('WorkTopTabs', { screen: 'SmartList' })}
        />
      }
    >
      {(shown) =>
        shown.map((favorite, position) => (
          <Row
            key={favorite.favorite_music_id}
            favorite={favorite}
            isFirst={position === 0}
            onPress={() => void playAudio(load, position)}
          />
        ))
      }
    </Pane>
  );
}

interface RowProps {
  favorite: FavoriteMusicRecord;
  isFirst: boolean;
  onPress: () => void;
}

function Row({ favorite: { audio, audio_source: source }, isFirst, onPress }: RowProps) {
  const language = useLanguage();
  const t = useTexts(texts);
  const { isCurrent } = usePlaying(audio.audio_id);
  const id = useId();
  const title = localized(audio, 'filename_without_suffix', language);
  const work = localized(source, 'title', language);
  const isVip = audio.is_vip_audio;
  return (
    <Pressable
      role="button"
      aria-label={`${t.play} ${title}`}
      {...described([work, isVip && 'VIP'], [`${id}work`, `${id}vip`])}
      onPress={onPress}
      style={({ pressed }) => [styles.row, !isFirst && styles.next, pressed && styles.pressed]}
    >
      <CDCover cover_uri={source.cover_image_url} />
      <View style={styles.words}>
        <Text look="body" ink={isCurrent ? 'leaf' : 'ink'} numberOfLines={1}>
          {title}
        </Text>
        <View style={styles.source}>
          {isVip && <VipGlassChip id={`${id}vip`} />}
          <Text id={`${id}work`} look="note" ink="faint" numberOfLines={1} style={styles.name}>
            {work}
          </Text>
        </View>
      </View>
    </Pressable>
  );
}

const rowHeight = given(isPhone ? scale(info.os === 'ios' ? 68 : 67.34) : getMusicRowHeight());
const divider = isPhone ? StyleSheet.hairlineWidth : MUSIC_LIST_DIVIDER_HEIGHT;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space[16], height: rowHeight },
  next: { height: rowHeight + divider, borderTopWidth: divider, borderColor: colors.line },
  disc: { width: sized(46), height: sized(46), borderRadius: corners.pill },
  pressed: { opacity: 0.6 },
  words: { flex: 1, gap: space[4] },
  source: { flexDirection: 'row', alignItems: 'center', gap: space[4] },
  name: { flexShrink: 1 },
});

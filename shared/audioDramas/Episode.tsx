import { StyleSheet, View } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { isPlayable } from '@/shared/playback/entries';
import { PlayRing, usePlaying } from '@/shared/playback/tracks/PlayRing';
import { VipGlassChip } from '@/shared/playback/tracks/VipGlassChip';
import { titleWithin } from '@/shared/shortVideos/rules';
import type { AudioDramaRecord, EpisodeRecord } from './records';
import { episodeTexts } from './texts';

interface EpisodeProps {
  episode: EpisodeRecord;
  season: AudioDramaRecord;
  /** Its place in the season. */
  position: number;
  onPress: () => void;
}

/** An episode in a season's list. */
export function Episode({ episode, season, position, onPress }: EpisodeProps) {
  const t = useTexts(episodeTexts);
  const language = useLanguage();
  const { isCurrent } = usePlaying(episode.audio_id);
  const { is_buy_audio, is_unlocked, is_vip_audio } = episode;
  const name = localized(episode, 'filename_without_suffix', language);
  const title = titleWithin(season, name) || String(position + 1);
  const lock = is_unlocked ? t.unlocked : t.locked;
  return (
    <FixedPressable
      aria-label={[title, is_buy_audio && lock, is_vip_audio && 'VIP'].filter(Boolean).join(' ')}
      onPress={onPress}
      style={({ pressed }) => [styles.row, position > 0 && styles.next, pressed && styles.pressed]}
    >
      <View style={!isPlayable(episode) && styles.closed}>
        <PlayRing audioId={episode.audio_id} size={28} />
      </View>
      <Text
        look="body"
        ink={isCurrent ? 'leaf' : 'ink'}
        numberOfLines={1}
        style={[styles.title, isCurrent && styles.current]}
      >
        {title}
      </Text>
      {is_buy_audio && (
        <Icon
          {...(is_unlocked ? { path: openLock } : { name: 'lock' })}
          size={sized(15)}
          color={colors.inkSoft}
          style={is_unlocked && styles.openLock}
        />
      )}
      {is_vip_audio && <VipGlassChip />}
    </FixedPressable>
  );
}

const openLock =
  'M5 11h14a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2M7 11V7a5 5 0 0 1 9.9-1';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    height: sized(TOUCH),
  },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  pressed: { opacity: 0.6 },
  closed: { opacity: 0.35 },
  title: { flex: 1 },
  current: { fontWeight: '600' },
  openLock: { opacity: 0.4 },
});

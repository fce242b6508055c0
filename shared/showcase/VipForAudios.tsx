import { StyleSheet, View } from 'react-native';
import { CDCover } from '@/core/kit/CDCover';
import { Section } from '@/core/kit/Section';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { VipGlassChip } from '@/shared/playback/tracks/VipGlassChip';
import { More, Nothing } from './notes';
import { idOfTrack, type TrackExample } from './records';
import { showcaseTexts } from './texts';

/** Tracks that members hear in full, with the albums they come from. */
export function VipForAudios({ audios }: { audios: readonly TrackExample[] }) {
  const t = useTexts(showcaseTexts);
  return (
    <Section title={t.audios}>
      {audios.length > 0 ? (
        <View>
          {audios.map((row, index) => (
            <Track key={idOfTrack(row)} row={row} isFirst={index === 0} />
          ))}
          <More />
        </View>
      ) : (
        <Nothing text={t.noAudios} />
      )}
    </Section>
  );
}

function Track({ row, isFirst }: { row: TrackExample; isFirst: boolean }) {
  const language = useLanguage();
  return (
    <View style={styles.row}>
      <CDCover cover_uri={row.cover_image_url} />
      <View style={[styles.words, !isFirst && styles.line]}>
        <Text look="body" numberOfLines={1}>
          {localized(row.audio, 'filename_without_suffix', language)}
        </Text>
        <View style={styles.source}>
          <VipGlassChip />
          <Text look="note" ink="faint" numberOfLines={1} style={styles.name}>
            {localized(row, 'source_title', language)}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space[16] },
  words: { flex: 1, gap: space[4], paddingVertical: space[12] },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  source: { flexDirection: 'row', alignItems: 'center', gap: space[8] },
  name: { flex: 1 },
});

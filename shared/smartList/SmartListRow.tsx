import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { useIsWaiting } from '@/core/device/player/hooks';
import { CDCover } from '@/core/kit/CDCover';
import { marked } from '@/core/kit/marked';
import { Quiet } from '@/core/kit/page/Quiet';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedTouchableOpacity, TouchableOpacity } from '@/core/kit/touchables';
import { localized, useLanguage } from '@/core/state/language';
import { VipGlassChip } from '@/shared/playback/tracks/VipGlassChip';
import { StopLoading } from '@/shared/playback/Waiting';
import type { SmartListRecord } from '@/shared/smartLabels/records';

interface SmartListRowProps {
  row: SmartListRecord;
  index: number;
  isMarked: boolean;
  onPress: (index: number) => void;
  /** Smaller, for a list within a card; tablets only. */
  compact?: boolean;
  hasDivider?: boolean;
}

const isPhone = info.layout === 'phone';
const isIos = info.os === 'ios';
const Touchable = isPhone ? FixedTouchableOpacity : TouchableOpacity;

/** The shape of an audio while the list loads. */
export const QuietAudio = ({ compact = false }: Pick<SmartListRowProps, 'compact'>) => (
  <Quiet
    style={[styles.row, compact && styles.compactRow]}
    picture={[styles.disc, compact && styles.compactDisc]}
    words={styles.words}
  />
);

/** An audio with the work that it comes from. A moving speaker lies on the one that plays. */
export const SmartListRow = memo(function SmartListRow({
  row,
  index,
  isMarked,
  onPress,
  compact = false,
  hasDivider = true,
}: SmartListRowProps) {
  const language = useLanguage();
  const isWaiting = useIsWaiting(isMarked);
  return (
    <Touchable
      accessibilityRole="button"
      {...marked(isMarked)}
      onPress={() => onPress(index)}
      style={[styles.row, compact && styles.compactRow, isMarked && !isPhone && styles.markedRow]}
    >
      <CDCover
        cover_uri={row.content_object?.cover_image_url ?? row.cover_image_url}
        playing={isMarked}
        compact={compact}
      />
      <View style={[styles.words, hasDivider && styles.divider]}>
        <Text look={compact ? 'note' : 'body'} numberOfLines={1}>
          {localized(row.audio, 'filename_without_suffix', language)}
        </Text>
        <View style={styles.source}>
          <Text look="caption" ink="faint" numberOfLines={1} style={styles.sourceTitle}>
            {localized(row, 'source_title', language)}
          </Text>
          {row.audio.is_vip_audio && <VipGlassChip />}
        </View>
      </View>
      {isWaiting && <StopLoading size={sized(compact ? 24 : 30)} />}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    height: isPhone ? sized(68) : isIos ? 72 : 69,
    borderRadius: corners.card,
  },
  compactRow: { height: isIos ? 56 : 54, paddingHorizontal: space[12] },
  disc: { width: sized(44), height: sized(44), borderRadius: corners.pill },
  compactDisc: { width: 36, height: 36 },
  markedRow: { backgroundColor: colors.leafMist },
  divider: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  words: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  // The chip stands before the work, but is read after it.
  source: {
    flexDirection: 'row-reverse',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: space[4],
  },
  sourceTitle: { flexShrink: 1 },
});

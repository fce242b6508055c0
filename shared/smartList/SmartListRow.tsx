import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { info } from '@/core/device/info';
import { CDCover } from '@/core/kit/CDCover';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { FixedTouchableOpacity } from '@/core/kit/touchables';
import { exactText, localized, useLanguage } from '@/core/state/language';
import { VipGlassChip } from '@/shared/playback/tracks/VipGlassChip';
import type { SmartListRecord } from '@/shared/smartLabels/records';

interface SmartListRowProps {
  row: SmartListRecord;
  index: number;
  isMarked: boolean;
  onPress: (index: number) => void;
  /** Tablets: within a card. */
  compact?: boolean;
  hasDivider?: boolean;
}

const isPhone = info.layout === 'phone';
const isIos = info.os === 'ios';
const Touchable = isPhone ? FixedTouchableOpacity : TouchableOpacity;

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
  const titleOf = language === 'CHT' ? exactText : localized;
  return (
    <Touchable
      accessibilityRole="button"
      aria-current={isMarked}
      onPress={() => onPress(index)}
      style={[styles.row, compact && styles.compactRow, isMarked && !isPhone && styles.markedRow]}
    >
      <CDCover
        cover_uri={row.content_object?.cover_image_url ?? row.cover_image_url}
        playing={isMarked}
        compact={compact}
      />
      <View style={[styles.words, hasDivider && styles.divider]}>
        <Text numberOfLines={1} style={[styles.title, compact && styles.compactTitle]}>
          {titleOf(row.audio, 'filename_without_suffix', language)}
        </Text>
        <View style={styles.source}>
          {row.audio.is_vip_audio && <VipGlassChip />}
          <Text numberOfLines={1} style={styles.sourceTitle}>
            {localized(row, 'source_title', language)}
          </Text>
        </View>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sized(14),
    height: isPhone ? sized(68) : isIos ? 72 : 69,
    paddingHorizontal: sized(isPhone ? 20 : 16),
  },
  compactRow: { height: isIos ? 56 : 54, gap: 12, paddingHorizontal: 14 },
  markedRow: { backgroundColor: colors.leafMist },
  divider: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  words: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', gap: sized(3) },
  title: { fontSize: sized(15), lineHeight: sized(21), color: colors.ink },
  compactTitle: { fontSize: 13.5, lineHeight: 19 },
  source: { flexDirection: 'row', alignItems: 'center', gap: sized(6) },
  sourceTitle: {
    flexShrink: 1,
    fontSize: sized(12),
    lineHeight: sized(17),
    color: colors.inkFaint,
  },
});

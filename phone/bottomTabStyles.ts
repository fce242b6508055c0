import { StyleSheet } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { screenScale } from '@/core/kit/scale';
import { colors } from '@/core/kit/theme';

/**
 * Scales a size like all others, but no further than the bar has room, as it is equally high on all
 * phones.
 */
const fit = (size: number) => size * Math.min(screenScale, 1.05);

const isIos = info.os === 'ios';
const iconSize = fit(isIos ? 25 : 24);

/** The tabs in their bar, by day and by night. */
export const tabStyles = StyleSheet.create({
  items: { flex: 1, flexDirection: 'row', width: '100%', maxWidth: 560 },
  item: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  icon: { width: iconSize, height: iconSize, marginTop: isIos ? 0 : fit(2.2) },
  picture: { width: iconSize, height: iconSize },
  label: {
    marginTop: fit(3),
    marginBottom: fit(isIos ? 5 : 10),
    ...given({ fontSize: fit(10), lineHeight: fit(13) }),
    color: colors.inkFaint,
  },
  focusedLabel: { color: colors.ink },
});

import encodeQR from 'qr';
import { View } from 'react-native';
import { Path, Svg } from '@/core/kit/svg';

interface QrCodeProps {
  text: string;
  size: number;
  label: string;
}

/** Draws each run of dark squares as one bar, a hair too high so that no seam shows. */
function drawRow(row: readonly boolean[], y: number): string {
  const dots = row.map((isDark) => (isDark ? '1' : '0')).join('');
  return [...dots.matchAll(/1+/g)]
    .map(({ index, 0: run }) => `M${index} ${y}h${run.length}v1.04H${index}z`)
    .join('');
}

/** A text as a QR code, without a margin. */
export function QrCode({ text, size, label }: QrCodeProps) {
  const rows = encodeQR(text, 'raw', { border: 0 });
  return (
    <View role="img" aria-label={label}>
      <Svg width={size} height={size} viewBox={`0 0 ${rows.length} ${rows.length}`}>
        <Path d={rows.map(drawRow).join('')} fill="#222" />
      </Svg>
    </View>
  );
}

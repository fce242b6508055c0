import encodeQR from 'qr';
import { View } from 'react-native';
import { given } from '@/core/kit/given';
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

/** The code's squares, without the margin that the encoder insists on. */
const encode = (text: string) =>
  encodeQR(text, 'raw', { border: 1 })
    .slice(1, -1)
    .map((row) => row.slice(1, -1));

/** A text as a QR code, without a margin. */
export function QrCode({ text, size, label }: QrCodeProps) {
  const rows = encode(text);
  return (
    <View accessible role="img" aria-label={label}>
      <Svg width={size} height={size} viewBox={`0 0 ${rows.length} ${rows.length}`}>
        <Path d={rows.map(drawRow).join('')} fill={given('#222')} />
      </Svg>
    </View>
  );
}

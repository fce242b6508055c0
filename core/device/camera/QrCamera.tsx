import { CameraView } from 'expo-camera';

import type { QrCameraProps } from './types';

/** What the back camera sees; reads the QR codes in it. */
export function QrCamera({ isActive, onScan, label, style }: QrCameraProps) {
  return (
    <CameraView
      style={style}
      accessibilityLabel={label}
      facing="back"
      active={isActive}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={isActive ? ({ data }) => onScan(data) : undefined}
    />
  );
}

import { CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { QrCameraProps } from './types';

/** What the back camera sees; reads the QR codes in it. */
export function QrCamera({ isActive, onScan, label, style }: QrCameraProps) {
  const camera = useRef<CameraView>(null);
  const goOn = useEffectEvent(() => void camera.current?.resumePreview());
  useEffect(() => {
    if (isActive) return;
    void camera.current?.pausePreview();
    return () => goOn();
  }, [isActive]);

  return (
    <CameraView
      ref={camera}
      style={style}
      accessibilityLabel={label}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={isActive ? ({ data }) => onScan(data) : undefined}
    />
  );
}

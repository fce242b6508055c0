import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadPart } from '@/core/loadPart';
import type { QrCameraProps } from './types';

const lookEvery = 200;
const chooser = {
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 14,
  padding: 24,
  color: '#fff',
  font: '15px system-ui, sans-serif',
  cursor: 'pointer',
} as const;
const cover = { width: '100%', height: '100%', objectFit: 'cover' } as const;

const loadReader = () => loadPart(() => import('./readCode'));

async function openCamera(): Promise<MediaStream | undefined> {
  try {
    return await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
  } catch {
    return undefined;
  }
}

async function readFile(file: File): Promise<string | undefined> {
  const [{ readCode }, picture] = await Promise.all([loadReader(), createImageBitmap(file)]);
  return readCode(picture, picture.width, picture.height);
}

/** What the camera sees; reads the QR codes in it, or those in a picture where there is none. */
export function QrCamera({ isActive, onScan, label, pictureLabel = label, style }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream | null>();
  const tell = useEffectEvent(onScan);

  useEffect(() => {
    let isOpen = true;
    const opening = openCamera();
    void opening.then((opened) => {
      if (isOpen) setStream(opened ?? null);
    });
    return () => {
      isOpen = false;
      void opening.then((opened) => opened?.getTracks().forEach((track) => track.stop()));
    };
  }, []);

  useEffect(() => {
    const view = video.current;
    if (!stream || !view || !isActive) return;
    view.srcObject = stream;
    void view.play().catch(() => {});
    let timer: ReturnType<typeof setTimeout>;
    let isLooking = true;
    void loadReader().then(({ readCode }) => {
      function look() {
        if (!isLooking || !view) return;
        const text = view.videoWidth > 0 && readCode(view, view.videoWidth, view.videoHeight);
        if (text) tell(text);
        timer = setTimeout(look, lookEvery);
      }
      look();
    });
    return () => {
      isLooking = false;
      clearTimeout(timer);
      view.pause();
    };
  }, [stream, isActive]);

  if (stream === undefined) return <View style={style} />;
  if (stream) {
    return (
      <View style={style}>
        <video ref={video} aria-label={label} muted playsInline style={cover} />
      </View>
    );
  }
  return (
    <View style={[style, styles.picture]}>
      <label style={{ ...chooser, visibility: isActive ? 'visible' : 'hidden' }}>
        <svg width={72} height={72} viewBox="0 0 24 24" fill="none" stroke="#fff" strokeWidth={1.2}>
          <rect x={3} y={4} width={18} height={16} rx={3} />
          <circle cx={8.5} cy={9.5} r={1.6} />
          <path d="m4 18 5-4.5 3 2.5 4-4 4.5 4.5" strokeLinecap="round" strokeLinejoin="round" />
        </svg>
        {pictureLabel}
        <input
          type="file"
          accept="image/*"
          aria-label={pictureLabel}
          disabled={!isActive}
          style={{ position: 'absolute', opacity: 0, width: 1, height: 1 }}
          onChange={({ currentTarget }) => {
            const file = currentTarget.files?.[0];
            currentTarget.value = '';
            if (!file) return;
            // A picture that has no code or can't be read is reported like a foreign code.
            readFile(file).then(
              (text) => onScan(text ?? ''),
              () => onScan(''),
            );
          }}
        />
      </label>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'center' },
});

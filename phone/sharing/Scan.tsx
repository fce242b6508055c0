import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { camera } from '@/core/device/camera';
import { QrCamera } from '@/core/device/camera/QrCamera';
import { useCameraPermission } from '@/core/device/camera/useCameraPermission';
import { opener } from '@/core/device/opener';
import { settings } from '@/core/device/settings';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { IconButton } from '@/core/kit/IconButton';
import { playUiSound } from '@/core/kit/playUiSound';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { LiveText } from '@/core/kit/LiveText';
import { colors, corners, space } from '@/core/kit/theme';
import { useLightStatusBar } from '@/core/kit/useLightStatusBar';
import { back, usePageFocus } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { openNamedContent } from '@/shared/content/openContent';
import { readScannedLink } from '@/shared/sharing/scan';
import { ScanLight } from './ScanLight';
import { ScanNotice } from './ScanNotice';
import { texts } from './scanTexts';

/** Duration of the page's opening, in ms. The system asks for the camera only afterwards. */
const OPENING_MS = 400;
const sites = [settings.webSite, settings.mobileSite];

function useScanner() {
  const [isUnknown, setUnknown] = useState(false);
  const [isActive, setActive] = useState(true);
  /** True once a code was accepted. The camera may report it several times before it stops. */
  const isTaken = useRef(false);

  return {
    isActive,
    isUnknown,
    onScan(text: string) {
      if (isTaken.current) return;
      isTaken.current = true;
      setActive(false);
      playUiSound('scan.mp3');
      const content = readScannedLink(text, sites);
      // The page replaces the scanner, in the tab from which that was opened. Opening can fail, as
      // even a link of ours may name something impossible, such as a number below zero.
      if (!content || !openNamedContent(content.name, { id: content.id })) setUnknown(true);
    },
    rescan() {
      isTaken.current = false;
      setActive(true);
      setUnknown(false);
    },
  };
}

/** Asks for the camera when the page is open, and again after each return to it. */
function useCamera() {
  const [exists, setExists] = useState<boolean>();
  const [isDenied, setDenied] = useState(false);
  const { isAllowed, request } = useCameraPermission();
  const isFocused = usePageFocus();
  const ask = useEffectEvent(() => void request().then((isGranted) => setDenied(!isGranted)));

  useEffect(() => void camera.hasBackCamera().then(setExists), []);
  useEffect(() => {
    if (!exists || isAllowed !== false || !isFocused) return;
    const timer = setTimeout(() => ask(), OPENING_MS);
    return () => clearTimeout(timer);
  }, [exists, isAllowed, isFocused]);

  return { exists, isAllowed, isDenied };
}

/** Reads the codes of shared albums, music packages and scores, and opens their pages. */
export default function Scan() {
  const t = useTexts(texts);
  const top = useTopInset();
  const { exists, isAllowed, isDenied } = useCamera();
  const { isActive, isUnknown, onScan, rescan } = useScanner();
  useLightStatusBar();

  return (
    <View style={styles.page}>
      {exists === false && <ScanNotice picture="noCamera" title={t.noCamera} tip={t.noCameraTip} />}
      {exists && isAllowed === false && (
        <ScanNotice
          picture="camera"
          title={t.permission}
          tip={isDenied ? t.deniedTip : t.permissionTip}
          button={isDenied ? t.openSettings : undefined}
          onPress={() => void opener.openSettings()}
        />
      )}
      {exists && isAllowed && (
        <>
          <QrCamera
            isActive={isActive}
            onScan={onScan}
            label={t.scan}
            pictureLabel={t.choosePicture}
            style={StyleSheet.absoluteFill}
          />
          <ScanLight />
          {isUnknown && (
            <View style={styles.unknown}>
              <LiveText look="heading" ink="white" role="alert" style={styles.unknownText}>
                {t.unknown}
              </LiveText>
              <Button label={t.rescan} onPress={rescan} />
            </View>
          )}
        </>
      )}
      <IconButton
        icon="back"
        label={t.back}
        color={colors.paper}
        strokeWidth={2}
        onPress={back}
        style={[styles.back, { top }]}
      />
    </View>
  );
}

const paint = given({ ground: 'black', shade: 'rgba(0,0,0,0.4)', words: 'rgba(0,0,0,0.6)' });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: paint.ground },
  back: { position: 'absolute', left: 2, padding: scale(10) },
  unknown: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[24],
    backgroundColor: paint.shade,
  },
  unknownText: {
    width: '66%',
    padding: space[12],
    borderRadius: corners.card,
    overflow: 'hidden',
    backgroundColor: paint.words,
    textAlign: 'center',
  },
});

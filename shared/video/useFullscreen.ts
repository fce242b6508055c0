import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { info } from '@/core/device/info';
import { navigationBar } from '@/core/device/navigationBar';
import { orientation } from '@/core/device/orientation';
import { useOrientation } from '@/core/device/orientation/useOrientation';
import { statusBar } from '@/core/device/statusBar';
import { emit } from '@/core/events';
import { usePublish } from '@/core/navigation';
import { useOwnPageShows } from '@/core/navigation/belonging';
import { useKeepAwake } from './useKeepAwake';

const isPhone = info.layout === 'phone';

/** Ends the turning: on phones all other pages are upright, tablets may be held either way. */
const endTurning = () => (isPhone ? orientation.lock('PORTRAIT') : orientation.unlock());

interface FullscreenOptions {
  /**
   * Whether the video is fullscreen only while the device is in landscape; otherwise the page just
   * makes room for it.
   */
  turns: boolean;
  onChange?: (isFullscreen: boolean) => void;
  /** Called when the back button ends fullscreen. */
  onBack?: () => void;
  /** Lets the back button leave the page at once, instead of ending fullscreen first. */
  leavesPage?: boolean;
}

/**
 * A page that gives the whole window to its video for a while. The header, the bars and the system's
 * own bar go, and the screen stays lit. Only the page in front has a say in any of these.
 */
export function useFullscreen({ turns, onChange, onBack, leavesPage = false }: FullscreenOptions) {
  const isShown = useOwnPageShows();
  const isLandscape = useOrientation() === 'LANDSCAPE';
  const [isEnlarged, setEnlarged] = useState(false);
  const isFullscreen = turns ? isLandscape && isShown : isEnlarged;
  const isInForce = isFullscreen && isShown;
  const publish = usePublish();
  const navigation = useNavigation();

  useKeepAwake(isInForce);
  useEffect(() => {
    if (!isInForce) return;
    publish({ isHeaderHidden: true });
    statusBar.setHidden(true);
    navigationBar.lieOn('film', true);
    emit('BottomBarDisplay', { display: false });
    return () => {
      publish({ isHeaderHidden: false });
      statusBar.setHidden(false);
      navigationBar.lieOn('film', false);
      emit('BottomBarDisplay', { display: true });
    };
  }, [isInForce, publish]);

  const tell = useEffectEvent((isNow: boolean) => onChange?.(isNow));
  useEffect(() => tell(isFullscreen), [isFullscreen]);

  function change(toFullscreen: boolean) {
    if (!turns) setEnlarged(toFullscreen);
    else void orientation.lock(toFullscreen ? 'LANDSCAPE' : 'PORTRAIT');
  }

  // Lets the phone's user turn the video by hand, but only while this page is in front.
  useEffect(() => {
    if (!turns || !isShown) return;
    if (isPhone) void orientation.letTurn();
    return () => void endTurning();
  }, [turns, isShown]);

  const leaveFullscreen = useEffectEvent(() => {
    change(false);
    onBack?.();
  });
  useEffect(() => {
    if (!isInForce || leavesPage) return;
    return navigation.addListener('beforeRemove', (event) => {
      event.preventDefault();
      leaveFullscreen();
    });
  }, [navigation, isInForce, leavesPage]);

  return { isFullscreen, isLandscape, change };
}

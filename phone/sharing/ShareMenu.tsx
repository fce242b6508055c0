import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import copyLink from '@/assets/pictures/services/copy-link.svg';
import moments from '@/assets/pictures/services/moments.svg';
import qq from '@/assets/pictures/services/qq.svg';
import qzone from '@/assets/pictures/services/qzone.svg';
import wechat from '@/assets/pictures/services/wechat.svg';
import { clipboard } from '@/core/device/clipboard';
import { listen } from '@/core/events';
import { Image } from '@/core/kit/Image';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { Popup } from '@/core/kit/Popup';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { ScreenToast } from '@/core/kit/ScreenToast';
import { Text } from '@/core/kit/Text';
import { shadows } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { findChannels, type Channel } from '@/shared/sharing/channels';
import { texts } from './texts';

const COPIED_MS = 360;
const pictures = { wechat, moments, qq, qzone, copy: copyLink };

interface ShareMenuProps {
  onClose: () => void;
  /** Called for signed-in listeners, once the menu has closed. */
  onShare: (channel: Channel) => void;
  /** What "copy" puts on the clipboard, for everyone. */
  link: () => string;
}

/** Hangs below the header's share button: the apps to share through, and the plain link. */
export default function ShareMenu({ onClose, onShare, link }: ShareMenuProps) {
  const words = useTexts(texts);
  const topInset = useTopInset();
  const [channels, setChannels] = useState<Channel[]>();
  const [isAsking, setAsking] = useState(false);
  const [toast, setToast] = useState('');
  const close = useEffectEvent(onClose);
  useEffect(() => void findChannels().then(setChannels), []);
  useEffect(() => listen('unlockVip', () => close()), []);

  function press(item: Channel | 'copy') {
    if (item === 'copy') {
      clipboard.write(link()).then(
        () => setToast(words.copied),
        (error: Error) => console.warn('clipboard:', error.name),
      );
    } else if (getState().my_profile.id === -1) {
      setAsking(true);
    } else {
      onClose();
      onShare(item);
    }
  }

  if (!channels) return null;
  return (
    <>
      <Popup visible onClose={onClose} style={styles.window}>
        <View role="menu" style={[styles.panel, { top: topInset + scale(48) }]}>
          <View style={styles.pointer} />
          {([...channels, 'copy'] as const).map((item) => (
            <Pressable
              key={item}
              role="menuitem"
              onPress={() => press(item)}
              style={({ pressed }) => [styles.item, pressed && styles.pressed]}
            >
              <Image source={pictures[item]} style={styles.picture} />
              <Text style={styles.label}>{words[item]}</Text>
            </Pressable>
          ))}
        </View>
        <ScreenToast text={toast} ms={COPIED_MS} onClosed={onClose} />
      </Popup>
      <LoginDialog
        visible={isAsking}
        onClose={() => setAsking(false)}
        openLogin={() => {
          onClose();
          openRoute('FullScreenLogin', { screenType: 'full' });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-start', alignItems: 'stretch' },
  panel: {
    position: 'absolute',
    right: scale(8),
    paddingVertical: scale(4),
    borderRadius: scale(10),
    backgroundColor: 'white',
    boxShadow: shadows.raised,
  },
  pointer: {
    position: 'absolute',
    top: -scale(4),
    right: scale(14),
    width: scale(10),
    height: scale(10),
    borderRadius: 2,
    backgroundColor: 'white',
    boxShadow: '-1px -1px 2px rgba(29,35,30,0.08)',
    transform: 'rotate(45deg)',
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(9),
    height: scale(42),
    paddingLeft: scale(14),
    paddingRight: scale(18),
  },
  pressed: { opacity: 0.5 },
  picture: { width: scale(20), height: scale(20) },
  label: { fontSize: scale(13.5), color: 'black' },
});

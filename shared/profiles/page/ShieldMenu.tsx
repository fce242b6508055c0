import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useAct } from '@/core/acting';
import { info } from '@/core/device/info';
import { Icon } from '@/core/kit/Icon';
import { openSignIn } from '@/core/kit/LoginPrompt';
import { Motion } from '@/core/kit/Motion';
import { showAlert } from '@/core/kit/overlay';
import { Popup } from '@/core/kit/Popup';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { useTexts } from '@/core/state/language';
import { setShielded } from '../requests';
import { shieldTexts } from '../texts';
import type { ProfileModel } from './useProfile';

const isPhone = info.layout === 'phone';

interface ShieldMenuProps {
  model: ProfileModel;
  visible: boolean;
  onClose: () => void;
  /** Distance from the page's top to the lower edge of the button that opened the menu. */
  offset?: number;
}

/**
 * Hides somebody's messages from the reader, after a question, or shows them again. It hangs from
 * where it stands: at the top of the page.
 */
export function ShieldMenu({
  model: { record, change },
  visible,
  onClose,
  offset = 0,
}: ShieldMenuProps) {
  const t = useTexts(shieldTexts);
  const { run } = useAct();
  const [top, setTop] = useState(0);
  const pageTop = useRef<ViewInstance>(null);
  useEffect(() => {
    if (visible) pageTop.current?.measureInWindow((_x, y) => setTop(y));
  }, [visible]);
  const isShielded = record?.shielded === true;

  async function set(shielded: boolean) {
    if (!record) return;
    const outcome = await run(() => setShielded(record.id, shielded, isPhone ? 'app' : 'none'));
    if (outcome === 'done') change((profile) => ({ ...profile, shielded }));
    else if (outcome === 'notLogin') await askToSignIn();
    else if (outcome) void showAlert({ message: t[outcome] });
  }

  async function askToSignIn() {
    const buttons = [t.notNow, { text: t.signIn, bold: true, color: colors.leaf }];
    const title = isPhone ? t.title : undefined;
    const question = { title, message: t.notLogin, buttons, closesOutside: !isPhone };
    if ((await showAlert(question)) !== 1) return;
    onClose();
    if (isPhone) openSignIn();
    else openRoute('MyPage');
  }

  async function press() {
    // On tablets the menu stays open behind the question.
    if (isPhone || isShielded) onClose();
    if (!isSignedIn()) return askToSignIn();
    if (isShielded) return set(false);
    const answer = await showAlert({
      title: isPhone ? t.title : undefined,
      message: t.question,
      buttons: [t.cancel, { text: t.confirm, bold: true, color: colors.seal }],
      closesOutside: !isPhone,
    });
    if (answer >= 0) onClose();
    if (answer === 1) await set(true);
  }

  return (
    <>
      <View ref={pageTop} />
      <Popup visible={visible} onClose={onClose} label={t.more}>
        <Motion
          from={{ opacity: 0, scale: 0.9 }}
          to={{}}
          ms={170}
          style={[styles.menu, { top: top + offset + space[4] }]}
        >
          <Pressable
            role="menuitem"
            onPress={() => void press()}
            style={({ pressed }) => [styles.item, pressed && styles.pressed]}
          >
            <Icon name={isShielded ? 'eye' : 'eyeOff'} size={sized(20)} />
            <Text look="body">{isShielded ? t.unshield : t.shield}</Text>
          </Pressable>
        </Motion>
      </Popup>
    </>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    right: space[12],
    transformOrigin: 'top right',
    ...levels.floating,
    borderRadius: corners.card,
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: sized(48),
    paddingHorizontal: space[16],
  },
  pressed: { opacity: 0.6 },
});

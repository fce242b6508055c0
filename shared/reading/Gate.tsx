import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { getLayout, useAppState } from '@/core/state';

interface GateProps {
  unlockMode: number;
  words: { unlock: string; membersOnly: string; toBeBought: string };
}

/** What opens the rest of something to read: a membership, or a purchase that isn't offered here. */
export function Gate({ unlockMode, words }: GateProps) {
  const isVip = useAppState((state) => state.my_profile.is_vip === true);
  const [asksToSignIn, setAsksToSignIn] = useState(false);

  function unlock() {
    if (getLayout() === 'phone') {
      openRoute('SubscribeVip', { defaultSelectItemKey: 'Corvala_VIP_for_one_month' });
    } else if (isSignedIn()) openRoute('SubscribeVip');
    else setAsksToSignIn(true);
  }

  if (unlockMode === 2) {
    return (
      <Text look="note" style={styles.notice}>
        {words.toBeBought}
      </Text>
    );
  }
  if (unlockMode !== 1 || isVip) return null;
  return (
    <View style={styles.gate}>
      <Button
        kind="main"
        icon="crown"
        label={words.unlock}
        onPress={unlock}
        style={styles.button}
      />
      <Text look="note" ink="faint" style={styles.tip}>
        {words.membersOnly}
      </Text>
      <LoginDialog visible={asksToSignIn} onClose={() => setAsksToSignIn(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  gate: { alignItems: 'center', gap: space[12] },
  // Brass is membership.
  button: { backgroundColor: colors.brass },
  tip: { textAlign: 'center' },
  notice: { fontWeight: 'bold' },
});

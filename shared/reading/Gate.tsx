import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { Pressable } from '@/core/kit/Pressable';
import { readableInk } from '@/core/kit/readableInk';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { corners, space, TOUCH } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { getLayout, useAppState } from '@/core/state';
import { offerMembership } from '@/shared/membership/offerMembership';

interface GateProps {
  unlockMode: number;
  words: { unlock: string; membersOnly: string; toBeBought: string };
}

/** Stands where the free part of a text ends, and says how to read on. */
export function Gate({ unlockMode, words }: GateProps) {
  const isVip = useAppState((state) => state.my_profile.is_vip === true);
  const [asksToSignIn, setAsksToSignIn] = useState(false);

  function unlock() {
    if (getLayout() === 'phone') {
      offerMembership();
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
      <Pressable
        role="button"
        onPress={unlock}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Icon name="crown" size={sized(17)} color={gold.text} />
        <Text look="body" style={styles.unlock}>
          {words.unlock}
        </Text>
      </Pressable>
      <Text look="note" ink="faint" style={styles.tip}>
        {words.membersOnly}
      </Text>
      <LoginDialog visible={asksToSignIn} onClose={() => setAsksToSignIn(false)} />
    </View>
  );
}

const gold = { text: readableInk(given('#e3ab75')), line: given('#e3b77f') };

const styles = StyleSheet.create({
  gate: { alignItems: 'center', gap: space[12] },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    minHeight: sized(TOUCH),
    paddingHorizontal: space[24],
    borderWidth: 1,
    borderColor: gold.line,
    borderRadius: corners.small,
  },
  pressed: { opacity: 0.6 },
  unlock: { color: gold.text, fontWeight: 'bold' },
  tip: { textAlign: 'center' },
  notice: { fontWeight: 'bold' },
});

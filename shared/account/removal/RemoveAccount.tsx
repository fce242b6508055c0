import { Pressable, StyleSheet, View } from 'react-native';
import { useAct, whileLoading } from '@/core/acting';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { showAlert } from '@/core/kit/overlay';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { endSession } from '@/core/session';
import { getState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { removeAccount } from '../requests';
import { texts } from './texts';

/** Deletes the listener's account, after two questions. */
export default function RemoveAccount() {
  const t = useTexts(texts);
  const { run } = useAct();

  /** The second question has its buttons the other way round, so that nobody just presses on. */
  async function isSure() {
    const danger = { color: colors.seal, bold: true };
    const first = await showAlert({
      title: t.alertTitle,
      message: t.removeTip,
      buttons: [{ text: t.cancel }, { text: t.remove, ...danger }],
    });
    if (first !== 1) return false;
    const second = await showAlert({
      title: t.againTitle,
      message: t.removeTipAgain,
      buttons: [{ text: t.confirm, ...danger }, { text: t.cancel }],
    });
    return second === 0;
  }

  async function remove() {
    if (!(await isSure())) return false;
    const userId = getState().my_profile.id;
    const outcome = await whileLoading(t.removing, removeAccount);
    await showAlert({ title: t.alertTitle, message: t[outcome], buttons: [t.ok] });
    if (outcome === 'removed') endSession(userId);
    return outcome === 'removed';
  }

  async function press() {
    if (await run(remove, { changesUser: true })) openRoute('MyPage');
  }

  return (
    <View style={[form.page, styles.page]}>
      <Pressable
        role="button"
        onPress={() => void press()}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.label}>{t.removeAccount}</Text>
      </Pressable>
      <Text style={styles.note}>{t.note}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: sized(56) },
  button: {
    minWidth: sized(180),
    minHeight: sized(46),
    paddingHorizontal: sized(28),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.pill,
    borderWidth: 1,
    borderColor: colors.seal,
  },
  pressed: { backgroundColor: colors.sealMist },
  label: { fontSize: sized(16), fontWeight: 'bold', color: colors.seal },
  note: {
    width: '72%',
    maxWidth: sized(300),
    marginTop: sized(28),
    fontSize: sized(14),
    lineHeight: sized(23),
    color: 'black',
  },
});

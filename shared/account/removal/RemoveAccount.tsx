import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useAct, whileLoading } from '@/core/acting';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { showAlert } from '@/core/kit/overlay';
import { Page } from '@/core/kit/page/Page';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { openRoute, useOwnPage } from '@/core/navigation';
import { endSession } from '@/core/session';
import { getState, useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { removeAccount } from '../requests';
import { forgetUser } from './forgetUser';
import { texts } from './texts';

/** Deletes the listener's account, after two questions. */
export default function RemoveAccount() {
  const t = useTexts(texts);
  const { run } = useAct();
  const { width } = useWindowDimensions();
  const isTeenage = useAppState((state) => state.teenage_mode);

  // Removing the account would end the mode; the settings say so, but an address leads here too.
  const close = useEffectEvent(useOwnPage().close);
  useEffect(() => {
    if (isTeenage) close();
  }, [isTeenage]);

  /**
   * Asks twice. The second question has its buttons swapped, so that nobody confirms it by habit.
   */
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
    // Before the notice, as some close the app there.
    if (outcome === 'removed') void forgetUser(userId);
    await showAlert({ title: t.alertTitle, message: t[outcome], buttons: [t.ok] });
    if (outcome === 'removed') endSession(userId);
    return outcome === 'removed';
  }

  async function press() {
    if (await run(remove, { changesUser: true })) openRoute('MyPage');
  }

  if (isTeenage) return null;
  return (
    <Page width="all" style={styles.page}>
      <Button kind="destroy" label={t.removeAccount} onPress={() => void press()} />
      <Text look="body" ink="soft" style={{ maxWidth: given(0.72 * width) }}>
        {t.note}
      </Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space[24], paddingTop: space[40] },
});

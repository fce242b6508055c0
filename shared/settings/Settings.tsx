import { StyleSheet } from 'react-native';
import { useAct } from '@/core/acting';
import { Button } from '@/core/kit/Button';
import { showAlert } from '@/core/kit/overlay';
import { Page } from '@/core/kit/page/Page';
import { Row, Rows } from '@/core/kit/Rows';
import { space } from '@/core/kit/theme';
import { openRoute, useOwnPage, type PageName } from '@/core/navigation';
import { signOut } from '@/core/session';
import { getState, useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { texts } from './texts';

interface Entry {
  text: keyof typeof texts;
  route: PageName;
}

/** Leads to the listener's account and to the app's own pages. */
export default function Settings() {
  const t = useTexts(texts);
  const page = useOwnPage();
  const { run } = useAct();
  const isSignedIn = useAppState((state) => state.my_profile.id >= 0);
  const hasNoPassword = useAppState((state) => state.my_profile.has_not_set_password);

  const account: Entry[] = [
    { text: hasNoPassword ? 'setPassword' : 'changePassword', route: 'ChangePassword' },
    { text: 'socialAccounts', route: 'SocialAccounts' },
    { text: 'removeAccount', route: 'RemoveAccount' },
  ];
  const app: Entry[] = [{ text: 'privacyPolicy', route: 'PrivacyPolicy' }];

  /** Teenage mode would be too easy to leave by leaving the account. */
  async function isAllowed() {
    if (!getState().teenage_mode) return true;
    const buttons = [t.nextTime, t.gotoClose];
    const answer = await showAlert({ title: t.alertTitle, message: t.teenageMode, buttons });
    if (answer === 1) openRoute('TeenageMode');
    return false;
  }

  async function open({ route }: Entry) {
    if (route !== 'RemoveAccount' || (await isAllowed())) openRoute(route);
  }

  async function logout() {
    if (!(await isAllowed())) return;
    const isDone = await run(signOut, { changesUser: true });
    if (isDone) page.close();
    else if (isDone === false) void showAlert({ message: t.unreachable });
  }

  return (
    <Page style={styles.page}>
      {(isSignedIn ? [account, app] : [app]).map((rows) => (
        <Rows key={rows[0]!.route}>
          {rows.map((row) => (
            <Row key={row.route} label={t[row.text]} onPress={() => void open(row)} />
          ))}
        </Rows>
      ))}
      {isSignedIn && <Button label={t.logout} onPress={() => void logout()} />}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: space[24] } });

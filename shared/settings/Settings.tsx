import { StyleSheet } from 'react-native';
import { useAct } from '@/core/acting';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { showAlert } from '@/core/kit/overlay';
import { Page } from '@/core/kit/page/Page';
import { PageLoading } from '@/core/kit/PageLoading';
import { Row, Rows } from '@/core/kit/Rows';
import { colors, space } from '@/core/kit/theme';
import { openRoute, useOwnPage } from '@/core/navigation';
import { signOut } from '@/core/session';
import { getState, useAppState } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import { settingsGroups, type SettingsRow } from './rows';
import { languageNames, texts } from './texts';
import { useVersionCheck } from './useVersionCheck';

const isPhone = info.layout === 'phone';

/** Leads to what is the listener's own, and to how the app behaves. */
export default function Settings() {
  const t = useTexts(texts);
  const language = useLanguage();
  const page = useOwnPage();
  const { run, isBusy } = useAct();
  const { isChecking, check } = useVersionCheck();
  const isSignedIn = useAppState((state) => state.my_profile.id >= 0);
  const hasNoPassword = useAppState((state) => state.my_profile.has_not_set_password);
  const isTeenage = useAppState((state) => state.teenage_mode);
  const followsSystem = useAppState((state) => isPhone && state.language_follows_system);
  const version = useAppState((state) => state.version);

  const labels = { ...t, changePassword: hasNoPassword ? t.setPassword : t.changePassword };
  const values: Partial<typeof t> = {
    languages: followsSystem ? t.followsSystem : languageNames[language],
    teenage: isTeenage ? t.teenageOn : t.teenageOff,
    checkVersion: isChecking && isPhone ? undefined : t.currentVersion + version,
  };

  /** In teenage mode one must not sign out, as that would end the mode. */
  async function isAllowed() {
    if (!getState().teenage_mode) return true;
    const buttons = [t.nextTime, t.gotoClose];
    const answer = await showAlert({ title: t.alertTitle, message: t.teenageMode, buttons });
    if (answer === 1) openRoute('TeenageMode');
    return false;
  }

  async function open({ route }: SettingsRow) {
    if (!route) void check();
    else if (route !== 'RemoveAccount' || (await isAllowed())) openRoute(route);
  }

  async function logout() {
    if (!(await isAllowed())) return;
    const isDone = await run(signOut, { changesUser: true });
    if (isDone) page.close();
    else if (isDone === false) void showAlert({ message: t.unreachable });
  }

  const groups = settingsGroups
    .map((rows) =>
      rows.filter((row) => (isSignedIn || !row.isOwn) && (isPhone || !row.isForPhones)),
    )
    .filter((rows) => rows.length > 0);

  return (
    <Page style={styles.page}>
      {groups.map((rows) => (
        <Rows key={rows.at(-1)!.text}>
          {rows.map((row) => (
            <Row
              key={row.text}
              label={labels[row.text]}
              value={values[row.text]}
              valueLines={2}
              end={
                !row.route && isChecking && isPhone ? (
                  <PageLoading color={colors.inkFaint} />
                ) : undefined
              }
              onPress={() => void open(row)}
            />
          ))}
        </Rows>
      ))}
      {isSignedIn && <Button label={t.logout} isBusy={isBusy} onPress={() => void logout()} />}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: space[24] } });

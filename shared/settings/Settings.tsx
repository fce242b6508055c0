import { Pressable, StyleSheet, View } from 'react-native';
import { useAct } from '@/core/acting';
import { info } from '@/core/device/info';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { Icon } from '@/core/kit/Icon';
import { showAlert } from '@/core/kit/overlay';
import { useContentBottomPad } from '@/core/kit/safeArea';
import { ScrollView } from '@/core/kit/ScrollView';
import { phoneColumn } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners } from '@/core/kit/theme';
import { openRoute, useOwnPage, type PageName } from '@/core/navigation';
import { signOut } from '@/core/session';
import { getState, useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { texts } from './texts';

interface Row {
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
  const paddingBottom = useContentBottomPad();

  const account: Row[] = [
    { text: hasNoPassword ? 'setPassword' : 'changePassword', route: 'ChangePassword' },
    { text: 'socialAccounts', route: 'SocialAccounts' },
    { text: 'removeAccount', route: 'RemoveAccount' },
  ];
  const app: Row[] = [{ text: 'privacyPolicy', route: 'PrivacyPolicy' }];

  /** Teenage mode would be too easy to leave by leaving the account. */
  async function isAllowed() {
    if (!getState().teenage_mode) return true;
    const buttons = [t.nextTime, t.gotoClose];
    const answer = await showAlert({ title: t.alertTitle, message: t.teenageMode, buttons });
    if (answer === 1) openRoute('TeenageMode');
    return false;
  }

  async function open({ route }: Row) {
    if (route !== 'RemoveAccount' || (await isAllowed())) openRoute(route);
  }

  async function logout() {
    if (!(await isAllowed())) return;
    const isDone = await run(signOut, { changesUser: true });
    if (isDone) page.close();
    else if (isDone === false) void showAlert({ message: t.unreachable });
  }

  return (
    <View style={form.page}>
      <ScrollView contentContainerStyle={[styles.column, { paddingBottom }]}>
        {(isSignedIn ? [account, app] : [app]).map((rows) => (
          <View key={rows[0]!.route} style={styles.group}>
            {rows.map((row, index) => (
              <Pressable
                key={row.route}
                role="button"
                onPress={() => void open(row)}
                style={({ pressed }) => [
                  styles.row,
                  index > 0 && styles.lineAbove,
                  pressed && styles.pressed,
                ]}
              >
                <Text style={styles.label}>{t[row.text]}</Text>
                <Icon name="forward" size={sized(20)} color={colors.inkFaint} />
              </Pressable>
            ))}
          </View>
        ))}
        {isSignedIn && (
          <Pressable
            role="button"
            onPress={() => void logout()}
            style={({ pressed }) => [styles.group, styles.row, pressed && styles.pressed]}
          >
            <Text style={styles.logout}>{t.logout}</Text>
          </Pressable>
        )}
      </ScrollView>
    </View>
  );
}

const isPhone = info.layout === 'phone';

const styles = StyleSheet.create({
  column: isPhone
    ? phoneColumn
    : { width: '84%', maxWidth: 640, alignSelf: 'center', paddingTop: 40 },
  group: {
    marginBottom: sized(isPhone ? 8 : 16),
    paddingHorizontal: sized(isPhone ? 20 : 24),
    borderRadius: isPhone ? 0 : corners.card,
    backgroundColor: colors.paper,
  },
  row: {
    minHeight: sized(52),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  lineAbove: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  pressed: { opacity: 0.55 },
  label: { fontSize: sized(15), color: colors.ink },
  logout: {
    flex: 1,
    fontSize: sized(15.5),
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.ink,
  },
});

import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Card } from '@/core/kit/Card';
import { showAlert } from '@/core/kit/overlay';
import { Page } from '@/core/kit/page/Page';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { askPage, openRoute, useOwnPage } from '@/core/navigation';
import { getState, useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { modeTexts } from './texts';

/** Explains the mode for teenagers, and leads to turning it on or off. */
export default function TeenageMode() {
  const t = useTexts(modeTexts);
  const page = useOwnPage();
  const isOn = useAppState((state) => state.teenage_mode === true);

  async function offer(
    message: string,
    go: string,
    route: 'FullScreenLogin' | 'FullScreenSetEmail',
  ) {
    const buttons = [t.nextTime, go];
    if ((await showAlert({ title: t.alertTitle, message, buttons })) === 1) openRoute(route);
  }

  async function press() {
    const { id, user } = getState().my_profile;
    if (!isOn && id < 0) return offer(t.notLogin, t.loginText, 'FullScreenLogin');
    if (!isOn && !user.email) return offer(t.notEmail, t.setEmailText, 'FullScreenSetEmail');
    const isDone = await askPage<boolean>(isOn ? 'TeenageModeClose' : 'TeenageModeOpen');
    if (isDone) page.close();
  }

  return (
    <Page style={styles.page}>
      <Text look="body">
        {t.centre}
        {'\n'}
        {t.purpose}
      </Text>
      <Card style={styles.explanation}>
        <Text look="heading" role="heading">
          {t.heading}
        </Text>
        <Text look="reading" ink="soft">
          {t.areas}
        </Text>
        <Text look="reading" ink="soft">
          {t.password}
        </Text>
      </Card>
      <View style={styles.state}>
        <Text look="body">{t.state}</Text>
        <Text look="body" ink={isOn ? 'leaf' : 'faint'} style={isOn && styles.on}>
          {isOn ? t.on : t.off}
        </Text>
      </View>
      <Button
        kind={isOn ? 'second' : 'main'}
        label={isOn ? t.close : t.open}
        onPress={() => void press()}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[24] },
  explanation: { gap: space[12] },
  state: { flexDirection: 'row', gap: space[4] },
  on: { fontWeight: 'bold' },
});

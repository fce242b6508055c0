import { StyleSheet, View } from 'react-native';
import apple from '@/assets/pictures/services/apple.svg';
import qq from '@/assets/pictures/services/qq.svg';
import wechat from '@/assets/pictures/services/wechat.svg';
import { useAct, whileLoading } from '@/core/acting';
import { info } from '@/core/device/info';
import { Image } from '@/core/kit/Image';
import { showAlert, showToast } from '@/core/kit/overlay';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, levels } from '@/core/kit/theme';
import { useOwnPage } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { authorise } from '../identities/authorise';
import { offerIdentity } from '../identities/offer';
import { signInWith } from '../identities/requests';
import { useProviders } from '../identities/useProviders';
import type { Provider } from '../records';
import { useAccountWay } from '../useAccountWay';
import type { Agreement } from '../useAgreement';
import { texts } from './texts';

const pictures = { wechat, qq, apple };
const labels = { wechat: 'byWechat', qq: 'byQQ', apple: 'byApple' } as const;
const signUpPages = {
  wechat: 'SignUpByWeChat',
  qq: 'SignUpByQQ',
  apple: 'SignUpByApple',
} as const;

interface SocialSignInProps {
  agreement: Agreement;
  onSignedIn: () => void;
}

/** The other services that a listener can sign in with. */
export function SocialSignIn(props: SocialSignInProps) {
  const t = useTexts(texts);
  const available = useProviders();
  return (
    <View style={styles.section}>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text look="note" ink="faint" allowFontScaling>
          {t.otherWays}
        </Text>
        <View style={styles.line} />
      </View>
      <View style={styles.buttons}>
        {available.wechat && <ProviderButton provider="wechat" {...props} />}
        <ProviderButton provider="qq" {...props} />
        {available.apple && <ProviderButton provider="apple" {...props} />}
      </View>
    </View>
  );
}

function ProviderButton({
  provider,
  agreement,
  onSignedIn,
}: SocialSignInProps & { provider: Provider }) {
  const t = useTexts(texts);
  const { open } = useAccountWay();
  const page = useOwnPage();
  const { run } = useAct();

  async function signIn() {
    const proof = await run(() => authorise(provider));
    if (!proof) return;
    if (proof === 'notAuthorised') return showToast(t[proof]);
    if (typeof proof === 'string') return void showAlert({ message: t[proof] });

    const answer = await run(() => whileLoading(t.loading, () => signInWith(provider, proof)), {
      changesUser: true,
    });
    if (!answer) return;
    const { outcome, identity, message } = answer;
    if (outcome === 'signedIn') onSignedIn();
    else if (identity) {
      // The listener has gone to another page meanwhile, and stays there.
      if (!page.isShown()) return;
      offerIdentity(provider, identity);
      open(signUpPages[provider]);
    } else if (outcome === 'refused' && message) {
      void showAlert({ message: t.unknownError + message });
    } else void showAlert({ message: t[outcome] });
  }

  return (
    <Pressable
      role="button"
      aria-label={t[labels[provider]]}
      onPress={() => agreement.check() && void signIn()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Image source={pictures[provider]} resizeMode="contain" style={styles.picture} />
    </Pressable>
  );
}

const isPhone = info.layout === 'phone';

const styles = StyleSheet.create({
  section: { alignItems: 'center', marginTop: sized(isPhone ? 34 : 40) },
  divider: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: sized(12) },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
  buttons: { flexDirection: 'row', marginTop: sized(18), gap: sized(isPhone ? 18 : 20) },
  button: isPhone
    ? { width: sized(44), height: sized(44) }
    : {
        width: 52,
        height: 52,
        alignItems: 'center',
        justifyContent: 'center',
        ...levels.card,
        borderRadius: 26,
      },
  picture: isPhone ? { width: sized(44), height: sized(44) } : { width: 28, height: 28 },
  pressed: { opacity: 0.55 },
});

import { StyleSheet, View } from 'react-native';
import branch from '@/assets/pictures/account/branch.svg';
import hills from '@/assets/pictures/account/hills.svg';
import welcome from '@/assets/pictures/states/welcome.svg';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { KeyboardAwarePage } from '@/core/kit/form/FormPage';
import { Image } from '@/core/kit/Image';
import { useAboveMiniPlayerOffset, useBottomInset, useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { SignInForm } from '@/shared/account/signIn/SignInForm';
import { SocialSignIn } from '@/shared/account/signIn/SocialSignIn';
import { useSignedIn } from '@/shared/account/signIn/useSignedIn';
import { useAccountWay } from '@/shared/account/useAccountWay';
import { useAgreement } from '@/shared/account/useAgreement';
import { MyPageHeaderRight } from '@/shared/mine/MyPageHeaderRight';

interface LoginProps {
  showSettings?: boolean;
  /** True when it takes the place of the My page, between the status bar and the tabs. */
  isBottomPage?: boolean;
}

export default function Login({ showSettings = false, isBottomPage = false }: LoginProps) {
  const agreement = useAgreement();
  const onSignedIn = useSignedIn(isBottomPage);
  const { open } = useAccountWay();
  const topInset = useTopInset();
  const bottomInset = useBottomInset();
  const abovePlayer = useAboveMiniPlayerOffset();
  const top = isBottomPage ? topInset : 0;
  const bottom = isBottomPage ? abovePlayer + scale(10) : bottomInset + scale(28);
  const end = Math.max(bottom, hillsHeight + scale(24));

  return (
    <View style={form.page}>
      <Image source={branch} resizeMode="contain" style={[styles.branch, { top }]} />
      <Image source={hills} resizeMode="contain" style={[styles.hills, { bottom }]} />
      <KeyboardAwarePage style={[styles.content, { paddingTop: top, paddingBottom: end }]}>
        <View style={styles.column}>
          <Image source={welcome} resizeMode="contain" style={styles.welcome} />
          <SignInForm
            agreement={agreement}
            onSignedIn={onSignedIn}
            toSignUp={() => open('SignUp')}
          />
          <SocialSignIn agreement={agreement} onSignedIn={onSignedIn} />
        </View>
        {showSettings && <MyPageHeaderRight style={[styles.settings, { top }]} />}
      </KeyboardAwarePage>
    </View>
  );
}

const branchHeight = scale(90.64);
const hillsHeight = scale(59.26);

const styles = StyleSheet.create({
  branch: {
    position: 'absolute',
    left: 0,
    width: scale(120),
    height: branchHeight,
    pointerEvents: 'none',
  },
  hills: {
    position: 'absolute',
    right: 9,
    width: scale(80),
    height: hillsHeight,
    pointerEvents: 'none',
  },
  content: { alignItems: 'center' },
  column: { width: '72%', maxWidth: scale(281), marginTop: branchHeight },
  /** Lies in the gap between the picture of a branch and the heading. */
  welcome: {
    position: 'absolute',
    top: scale(-86),
    alignSelf: 'center',
    width: scale(104),
    height: scale(78),
  },
  settings: { position: 'absolute', right: 0 },
});

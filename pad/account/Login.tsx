import { Activity, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import branch from '@/assets/pictures/account/branch.svg';
import hills from '@/assets/pictures/account/hills.svg';
import welcome from '@/assets/pictures/states/welcome.svg';
import { useOrientation } from '@/core/device/orientation/useOrientation';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { KeyboardAwarePage } from '@/core/kit/form/FormPage';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { useBottomInset, useTopInset } from '@/core/kit/safeArea';
import { SignInForm } from '@/shared/account/signIn/SignInForm';
import { SocialSignIn } from '@/shared/account/signIn/SocialSignIn';
import { useSignedIn } from '@/shared/account/signIn/useSignedIn';
import { useAccountWay } from '@/shared/account/useAccountWay';
import { useAgreement } from '@/shared/account/useAgreement';
import SignUp from './SignUp';
import { useFormEnd, useFormWidth } from './sizes';
import { FADE_MS, useCrossFade } from './useCrossFade';

interface LoginProps {
  /** True when it takes the place of the My page, below the sections' bar. */
  isBottomPage?: boolean;
}

export default function Login({ isBottomPage = false }: LoginProps) {
  const agreement = useAgreement();
  const onSignedIn = useSignedIn(isBottomPage);
  const { open } = useAccountWay();
  const orientation = useOrientation();
  const maxWidth = useFormWidth(orientation);
  const barInset = useTopTabBarInset();
  const safeTop = useTopInset();
  const safeBottom = useBottomInset();
  const paddingBottom = useFormEnd();
  const top = isBottomPage ? barInset : safeTop;
  const { shown, isVisible, show } = useCrossFade<'signIn' | 'signUp'>('signIn');
  const page = useRef<ScrollViewInstance>(null);
  // The sign-up is opened from the foot of the sign-in.
  useLayoutEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [shown]);

  return (
    <View style={form.page}>
      <Image source={branch} resizeMode="contain" style={[styles.branch, { top }]} />
      <Image
        source={hills}
        resizeMode="contain"
        style={[styles.hills, { bottom: 104 + safeBottom }]}
      />
      <KeyboardAwarePage
        ref={page}
        style={[styles.content, { paddingTop: top + 16, paddingBottom }]}
      >
        <Motion
          to={{ opacity: isVisible ? 1 : 0 }}
          ms={FADE_MS}
          style={[styles.column, { maxWidth }]}
        >
          {/* Both forms stay, so that what was typed is still there on the way back. */}
          {isBottomPage && (
            <Activity mode={shown === 'signUp' ? 'visible' : 'hidden'}>
              <SignUp embedded orientation={orientation} onSwitchToLogin={() => show('signIn')} />
            </Activity>
          )}
          <View style={shown === 'signUp' && styles.away}>
            <Image source={welcome} resizeMode="contain" style={styles.welcome} />
            <SignInForm
              agreement={agreement}
              onSignedIn={onSignedIn}
              toSignUp={() => (isBottomPage ? show('signUp') : open('SignUp'))}
            />
            <SocialSignIn agreement={agreement} onSignedIn={onSignedIn} />
          </View>
        </Motion>
      </KeyboardAwarePage>
    </View>
  );
}

const styles = StyleSheet.create({
  branch: {
    position: 'absolute',
    left: 0,
    width: 168,
    height: 126,
    opacity: 0.96,
    pointerEvents: 'none',
  },
  hills: {
    position: 'absolute',
    right: 0,
    width: 124,
    height: 92,
    opacity: 0.96,
    pointerEvents: 'none',
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 28,
  },
  column: { width: '100%' },
  away: { display: 'none' },
  welcome: { alignSelf: 'center', width: 176, height: 132, marginBottom: 8 },
});

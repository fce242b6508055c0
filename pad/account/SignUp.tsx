import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Orientation } from '@/core/device/orientation';
import { useOrientation } from '@/core/device/orientation/useOrientation';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { KeyboardAwarePage } from '@/core/kit/form/FormPage';
import { Motion } from '@/core/kit/Motion';
import { usePageFocus } from '@/core/navigation';
import { SignUpForm } from '@/shared/account/signUp/SignUpForm';
import { useFormEnd, useFormWidth } from './sizes';
import { FADE_MS } from './useCrossFade';

interface SignUpProps {
  /** Draws only the form, for a page that has a frame of its own. */
  embedded?: boolean;
  onSwitchToLogin?: () => void;
  formWidth?: number;
  orientation?: Orientation;
}

export default function SignUp({ embedded, onSwitchToLogin, formWidth, orientation }: SignUpProps) {
  const turned = useOrientation();
  const maxWidth = useFormWidth(orientation ?? turned, formWidth);
  const body = (
    <View style={[styles.form, { maxWidth }]}>
      <SignUpForm toSignIn={embedded ? onSwitchToLogin : undefined} />
    </View>
  );
  return embedded ? body : <Fading>{body}</Fading>;
}

/** Fades the page in when it shows, and keeps it open until it has faded out again. */
function useFade() {
  const navigation = useNavigation();
  const isFocused = usePageFocus();
  const [isLeaving, setLeaving] = useState(false);
  const isHeld = useRef(false);

  useEffect(() => {
    if (!isFocused) return;
    isHeld.current = false;
    return navigation.addListener('beforeRemove', (event) => {
      if (isHeld.current) return;
      isHeld.current = true;
      event.preventDefault();
      setLeaving(true);
      setTimeout(() => navigation.dispatch(event.data.action), FADE_MS);
    });
  }, [navigation, isFocused]);

  return isFocused && !isLeaving;
}

function Fading({ children }: { children: ReactNode }) {
  const isVisible = useFade();
  const paddingBottom = useFormEnd();
  return (
    <View style={form.page}>
      <KeyboardAwarePage style={[styles.content, { paddingBottom }]}>
        <Motion
          from={{ opacity: 0 }}
          to={{ opacity: isVisible ? 1 : 0 }}
          ms={FADE_MS}
          style={styles.fading}
        >
          {children}
        </Motion>
      </KeyboardAwarePage>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 20,
    paddingHorizontal: 28,
  },
  fading: { width: '100%', alignItems: 'center' },
  form: { width: '100%', alignSelf: 'center' },
});

import { StyleSheet, View } from 'react-native';
import hills from '@/assets/pictures/account/hills.svg';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { KeyboardAwarePage } from '@/core/kit/form/FormPage';
import { Icon } from '@/core/kit/Icon';
import { Image } from '@/core/kit/Image';
import { Pressable } from '@/core/kit/Pressable';
import { useContentBottomPad, useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { back } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';
import { SignUpForm } from '@/shared/account/signUp/SignUpForm';

const texts = { back: ['返回', '返回', 'Back'] } satisfies Texts;

export default function SignUp() {
  const t = useTexts(texts);
  const topInset = useTopInset();
  const paddingBottom = useContentBottomPad();
  return (
    <View style={form.page}>
      <KeyboardAwarePage
        style={[styles.content, { paddingTop: topInset + scale(56), paddingBottom }]}
      >
        <View style={styles.column}>
          <SignUpForm />
        </View>
        <Image source={hills} resizeMode="contain" style={styles.hills} />
      </KeyboardAwarePage>
      <Pressable
        role="button"
        aria-label={t.back}
        onPress={back}
        hitSlop={10}
        style={({ pressed }) => [
          styles.back,
          { top: topInset + scale(4) },
          pressed && styles.pressed,
        ]}
      >
        <Icon name="back" size={scale(26)} strokeWidth={2} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center' },
  column: { width: '72%', maxWidth: scale(281) },
  hills: {
    alignSelf: 'flex-end',
    width: scale(80),
    height: scale(59.26),
    marginTop: 'auto',
    marginRight: 9,
    pointerEvents: 'none',
  },
  back: {
    position: 'absolute',
    left: scale(6),
    width: scale(40),
    height: scale(40),
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
});

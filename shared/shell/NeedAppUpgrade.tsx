import { Pressable, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { back } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';

const texts = {
  message: [
    '请升级到最新版本的 App 才能体验此内容',
    '請升級到最新版本的 App 才能體驗此內容',
    'Please upgrade to the latest version of the app to experience this content',
  ],
  close: ['我知道了', '我知道了', 'Got it'],
} satisfies Texts;

/** What shows in place of content that this version can't open. */
export default function NeedAppUpgrade() {
  const words = useTexts(texts);
  return (
    <View style={styles.page}>
      <Text style={styles.message}>{words.message}</Text>
      <Pressable
        role="button"
        onPress={back}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.label}>{words.close}</Text>
      </Pressable>
    </View>
  );
}

const sizes =
  info.layout === 'phone'
    ? { text: scale(15), line: scale(22), side: scale(36), raised: scale(72), gap: scale(28) }
    : { text: 16, line: 24, side: 48, raised: 80, gap: 32 };

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: sizes.side,
    paddingBottom: sizes.raised,
    backgroundColor: colors.page,
  },
  message: {
    fontSize: sizes.text,
    lineHeight: sizes.line,
    color: colors.ink,
    textAlign: 'center',
  },
  button: {
    marginTop: sizes.gap,
    paddingVertical: sizes.line / 2,
    paddingHorizontal: sizes.side,
    borderRadius: sizes.line,
    backgroundColor: colors.leafInk,
  },
  pressed: { opacity: 0.75 },
  label: { fontSize: sizes.text, lineHeight: sizes.line, fontWeight: 'bold', color: 'white' },
});

import { StyleSheet } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { scale } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import type { LoadedList } from '@/core/loading';
import { useTexts, type Texts } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { idOfJoined, type JoinedTheme } from '@/shared/profiles/records';
import { Pane } from '../pane/Pane';

const texts = {
  title: ['我参与的创作', '我參與的創作', 'My Contributions'],
  unfold: ['展开全部 (共{count}个)', '展開全部 (共{count}個)', 'Expand all ({count})'],
  failed: [
    '- 网络有误，请稍后重试 -',
    '- 網絡有誤，請稍後重試 -',
    'Network error, please try again later.',
  ],
} satisfies Texts;

const PREVIEW = 5;

const isPhone = info.layout === 'phone';

/** The creation projects that the listener takes part in; draws nothing when there are none. */
export function JoinInThemesPane({ load }: { load: LoadedList<JoinedTheme> }) {
  const t = useTexts(texts);
  if (load.items.length === 0) return null;
  return (
    <Pane words={t} load={load} preview={PREVIEW}>
      {(applications) =>
        applications.map((application, position) => (
          <Pressable
            role="button"
            key={idOfJoined(application)}
            onPress={() => openContent('theme', application.theme)}
            style={({ pressed }) => [
              styles.row,
              position % 2 === 1 && styles.shaded,
              pressed && styles.pressed,
            ]}
          >
            <Text look="body" numberOfLines={1} style={styles.title}>
              {application.theme.title}
            </Text>
            <Icon name="forward" size={sized(16)} color={colors.inkFaint} />
          </Pressable>
        ))
      }
    </Pane>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    height: given(isPhone ? scale(44) : 46),
    paddingHorizontal: space[12],
    borderRadius: corners.small,
  },
  shaded: { backgroundColor: colors.mist },
  pressed: { opacity: 0.6 },
  title: { flex: 1 },
});

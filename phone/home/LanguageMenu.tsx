import { StyleSheet, View } from 'react-native';
import { Popup } from '@/core/kit/Popup';
import { Pressable } from '@/core/kit/Pressable';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { Switch } from '@/core/kit/Switch';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels } from '@/core/kit/theme';
import { dispatch, useAppState } from '@/core/state';
import { setCurrentLanguage, setLanguageFollowsSystem } from '@/core/state/actions';
import { useTexts, type Texts } from '@/core/state/language';

const texts = { followSystem: ['跟随系统', '跟随系统', 'Auto'] } satisfies Texts;

const languages = [
  ['CHS', '中文（简）'],
  ['CHT', '中文（繁）'],
  ['ENG', 'English'],
] as const;

/** Chooses the language, or leaves it to the system. */
export default function LanguageMenu({ onClose }: { onClose: () => void }) {
  const topInset = useTopInset();
  const words = useTexts(texts);
  const followsSystem = useAppState((state) => state.language_follows_system);

  return (
    <Popup visible onClose={onClose} style={styles.window}>
      <View style={[styles.panel, { top: topInset + scale(44) }]}>
        <View style={styles.row}>
          <Text look="body">{words.followSystem}</Text>
          <Switch
            label={words.followSystem}
            size={18}
            duration={16}
            value={followsSystem}
            onValueChange={(follows) => dispatch(setLanguageFollowsSystem(follows))}
          />
        </View>
        {languages.map(([language, name]) => (
          <Pressable
            key={language}
            role="menuitem"
            disabled={followsSystem}
            onPress={() => {
              dispatch(setCurrentLanguage(language));
              onClose();
            }}
            style={({ pressed }) => [styles.row, styles.separated, pressed && styles.pressed]}
          >
            <Text look="body" ink={followsSystem ? 'faint' : 'ink'}>
              {name}
            </Text>
          </Pressable>
        ))}
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-start', alignItems: 'flex-start' },
  panel: {
    position: 'absolute',
    right: scale(34),
    minWidth: scale(136),
    ...levels.floating,
    borderRadius: corners.card,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scale(44),
    paddingHorizontal: scale(16),
  },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  pressed: { backgroundColor: colors.mist },
});

import { StyleSheet, View } from 'react-native';
import { getLiquidGlassTabBarHeight } from '@/core/kit/glass/tabBarRules';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Popup } from '@/core/kit/Popup';
import { Pressable } from '@/core/kit/Pressable';
import { useTopInset } from '@/core/kit/safeArea';
import { PlainText } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { dispatch, useAppState } from '@/core/state';
import { setCurrentLanguage } from '@/core/state/actions';
import { useTexts } from '@/core/state/language';
import { languageNames, topBarTexts } from './texts';

interface DropdownProps {
  onClose: () => void;
}

/** The two scripts to choose from, hanging below the top bar's right end. */
export default function MainTopBarLanguageDropdown({ onClose }: DropdownProps) {
  const current = useAppState((state) => state.current_language);
  const { language: label } = useTexts(topBarTexts);
  const top = getLiquidGlassTabBarHeight(useTopInset()) + 4;
  return (
    <Popup visible onClose={onClose} label={label} style={[styles.place, { paddingTop: top }]}>
      <View style={styles.card}>
        {(['CHS', 'CHT'] as const).map((language, index) => (
          <Pressable
            key={language}
            role="option"
            aria-selected={language === current}
            onPress={() => {
              dispatch(setCurrentLanguage(language));
              onClose();
            }}
            style={({ pressed }) => [
              styles.row,
              index > 0 && styles.line,
              pressed && styles.pressed,
            ]}
          >
            <PlainText look="body">{languageNames[language]}</PlainText>
            {language === current && <Icon name="check" size={17} color={colors.leafInk} />}
          </Pressable>
        ))}
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'flex-end', justifyContent: 'flex-start', paddingRight: 20 },
  card: {
    minWidth: 158,
    ...levels.floating,
    ...given({ borderRadius: 14, backgroundColor: 'rgba(255,255,255,0.96)' }),
    overflow: 'hidden',
  },
  row: {
    height: 48,
    paddingHorizontal: space[16],
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  pressed: { backgroundColor: colors.mist },
});

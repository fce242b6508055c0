import { use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Icon, type IconName } from '@/core/kit/Icon';
import { IconButton } from '@/core/kit/IconButton';
import { Pressable } from '@/core/kit/Pressable';
import { PlainText } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { useAppState, type Language } from '@/core/state';
import { textsFor, useTexts } from '@/core/state/language';
import { epigraph } from '@/shared/shell/epigraph';
import { languageNames, topBarTexts } from './texts';
import { NightBarContext } from './useBarLook';

interface PartProps {
  onPress: () => void;
}

export const MainTopBarBackPart = ({ onPress }: PartProps) => (
  <IconPart icon="back" size={25} label="back" onPress={onPress} />
);

export const MainTopBarSettingsPart = ({ onPress }: PartProps) => (
  <IconPart icon="settings" size={20} label="settings" onPress={onPress} />
);

export const MainTopBarSearchPart = ({ onPress }: PartProps) => (
  <IconPart icon="search" size={20} label="search" onPress={onPress} />
);

interface IconPartProps extends PartProps {
  icon: IconName;
  size: number;
  label: 'back' | 'settings' | 'search';
}

function IconPart({ label, ...button }: IconPartProps) {
  const texts = useTexts(topBarTexts);
  const color = use(NightBarContext) ? colors.onNight : undefined;
  return (
    <IconButton
      {...button}
      color={color}
      label={texts[label]}
      strokeWidth={2}
      style={styles.iconPart}
    />
  );
}

/** The button that changes the language. It shows the present one. */
export function MainTopBarRightPart({ onPress }: PartProps) {
  const language = useAppState((state) => state.current_language);
  const texts = useTexts(topBarTexts);
  const isNight = use(NightBarContext);
  return (
    <Pressable
      role="button"
      aria-label={texts.language}
      onPress={onPress}
      style={({ pressed }) => [styles.language, pressed && styles.pressed]}
    >
      <PlainText look="body" ink={isNight ? 'onNight' : 'ink'} style={styles.languageName}>
        {language === 'CHS' || language === 'CHT' ? languageNames[language] : ''}
      </PlainText>
      <Icon
        name="down"
        size={14}
        color={isNight ? colors.onNight : undefined}
        strokeWidth={2.4}
        style={styles.arrow}
      />
    </Pressable>
  );
}

export function MainTopBarDiscoverEpigraph({ language }: { language: Language | '' }) {
  const { epigraphTitle, epigraphNote } = textsFor(epigraph, language);
  // On small tablets the sections' titles leave too little room for it.
  const hasNote = useWindowDimensions().width >= 810;
  return (
    <View style={styles.epigraph}>
      <View style={styles.accent} />
      <View style={styles.epigraphTexts}>
        <PlainText look="body" numberOfLines={1} style={styles.epigraphTitle}>
          {epigraphTitle}
        </PlainText>
        {hasNote && (
          <PlainText look="caption" ink="faint" numberOfLines={1}>
            {epigraphNote}
          </PlainText>
        )}
      </View>
    </View>
  );
}

/** Invisible on the page's own colour, but keeps the motto readable over pictures. */
const haze = given({
  backgroundColor: 'rgba(255,253,248,0.8)',
  boxShadow: '0 0 24px 14px rgba(255,253,248,0.8)',
});

const styles = StyleSheet.create({
  iconPart: { width: 44, height: 36 },
  pressed: { opacity: 0.75 },
  language: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space[16],
  },
  languageName: { fontWeight: '500' },
  arrow: { marginLeft: space[4], opacity: 0.55 },
  epigraph: {
    ...haze,
    borderRadius: corners.card,
    maxWidth: 300,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  accent: {
    width: 3,
    height: 32,
    borderRadius: 2,
    marginRight: space[12],
    backgroundColor: colors.leaf,
  },
  epigraphTexts: { flexShrink: 1 },
  epigraphTitle: given({ fontSize: 15.5, fontWeight: 'bold' }),
});

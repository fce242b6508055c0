import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useInsets } from '@/core/device/insets';

import { info } from '@/core/device/info';
import { back, usePageParams } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useTexts, type Texts } from '@/core/state/language';

import { chooseHeaderTitle } from '../headerTitle';
import { Icon } from '../Icon';
import { PageTitle } from '../PageTitle';
import { Pressable } from '../Pressable';
import { useTopInset } from '../safeArea';
import { sized } from '../sized';
import { colors } from '../theme';
import { PlainText, Text } from '../Text';
import { ExploreBackButton, GardenCloseButton } from './buttons';

const texts = {
  back: ['返回', '返回', 'Back'],
  backToGarden: ['返回家园', '返回家園', 'Back to my garden'],
} satisfies Texts;

/**
 * Kinds of page: 0 is on the top level, where the button retracts; 1 is a detail page; 2 has no
 * button.
 */
type HeaderType = 0 | 1 | 2;

type HeaderProps = {
  headerType?: HeaderType;
  title?: string;
  titleCHT?: string;
  titleENG?: string;
  /** Set to "light" for a dark page. */
  barStyle?: string;
  /** True where a picture lies beneath: the buttons then stand on night glass. */
  isOnPicture?: boolean;
  style?: StyleProp<ViewStyle>;
  leftPartText?: string;
  rightPartText?: string;
};

const isPhone = info.layout === 'phone';
const Words = isPhone ? Text : PlainText;

/** The header row that scenes and tool pages draw inside themselves. */
export function Header({
  headerType = 0,
  title,
  titleCHT,
  titleENG,
  barStyle,
  isOnPicture = false,
  style,
  leftPartText = '',
  rightPartText = '',
}: HeaderProps) {
  const t = useTexts(texts);
  const language = useAppState((state) => state.current_language);
  const insets = useInsets();
  const correctedTop = useTopInset();
  const { fromGarden } = usePageParams();

  const isLight = isOnPicture || barStyle === 'light';
  const isFromGarden = isPhone && fromGarden;
  const isDetail = headerType === 1;
  const hasBack = isDetail && !isFromGarden;
  const hasRetract = headerType === 0 && !isFromGarden;
  const names = { title, title_cht: titleCHT, title_eng: titleENG };
  return (
    <View
      style={[
        styles.row,
        { marginTop: isPhone ? correctedTop : insets.top },
        style,
        isPhone && isDetail && styles.detail,
      ]}
    >
      <View style={styles.part}>
        {hasBack && (
          <DetailBack label={t.back} isLight={isLight} style={isOnPicture && styles.glass} />
        )}
        <PageTitle
          numberOfLines={1}
          allowFontScaling={false}
          style={[
            styles.title,
            isLight && styles.lightTitle,
            hasBack && isPhone && styles.afterChevron,
          ]}
        >
          {chooseHeaderTitle(names, language)}
        </PageTitle>
        <Words allowFontScaling={false} style={[styles.sideText, styles.leftText]}>
          {leftPartText}
        </Words>
      </View>
      <View style={styles.part}>
        <Words
          allowFontScaling={false}
          style={[styles.sideText, !hasRetract && !isFromGarden && styles.lastText]}
        >
          {rightPartText}
        </Words>
        {isFromGarden && (
          <GardenCloseButton
            label={t.backToGarden}
            light={isLight}
            style={isOnPicture ? styles.glass : styles.gardenClose}
            testID="garden-detail-close"
            onPress={back}
          />
        )}
        {hasRetract && (
          <Pressable role="button" aria-label={t.back} hitSlop={5} onPress={back}>
            <Icon
              name="retract"
              size={sized(19.6)}
              color={isLight ? 'white' : '#333'}
              style={styles.retract}
            />
          </Pressable>
        )}
      </View>
    </View>
  );
}

interface DetailBackProps {
  label: string;
  isLight: boolean;
  style: StyleProp<ViewStyle>;
}

function DetailBack({ label, isLight, style }: DetailBackProps) {
  if (isPhone) {
    return (
      <ExploreBackButton
        label={label}
        color={isLight ? '#fff' : '#333'}
        testID="explore-detail-back"
        style={style}
        onPress={back}
      />
    );
  }
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={5}
      onPress={back}
      style={styles.tabletBack}
    >
      <Icon
        name="back"
        size={18}
        color={isLight ? 'white' : '#333'}
        style={isLight && styles.shadow}
      />
    </Pressable>
  );
}

const isIos = info.os === 'ios';

const styles = StyleSheet.create({
  row: {
    height: sized(38),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  detail: { minHeight: 44 },
  part: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  title: {
    flexShrink: 1,
    fontSize: sized(isIos ? 17 : 16),
    marginLeft: sized(isIos ? 18 : 16.5),
    color: 'black',
  },
  lightTitle: { color: 'white', fontWeight: 'bold' },
  afterChevron: { marginLeft: 0 },
  sideText: { fontSize: sized(14), color: '#333' },
  leftText: { marginLeft: sized(10) },
  lastText: { marginRight: sized(18) },
  gardenClose: { marginRight: 8 },
  glass: { top: 4, marginHorizontal: 12, borderRadius: 22, backgroundColor: colors.nightGlass },
  retract: {
    marginVertical: sized(9),
    marginLeft: sized(14),
    marginRight: sized(18),
  },
  tabletBack: { paddingLeft: 12, marginRight: -3 },
  shadow: { filter: 'drop-shadow(0 1px 2px rgba(0,0,0,0.5))' },
});

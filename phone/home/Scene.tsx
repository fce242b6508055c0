import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import logo from '@/assets/pictures/brand/logo.svg';
import logoCht from '@/assets/pictures/brand/logo-cht.svg';
import slogan from '@/assets/pictures/brand/slogan.svg';
import sloganCht from '@/assets/pictures/brand/slogan-cht.svg';
import sloganEng from '@/assets/pictures/brand/slogan-eng.svg';
import tolvane from '@/assets/pictures/home/tolvane.svg';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { useLanguage, useTexts } from '@/core/state/language';
import { STAGE_WIDTH } from '@/shared/home/bubbles';
import { texts } from '@/shared/home/texts';

interface SceneProps {
  /** Words under the figure, in place of its own name. */
  caption?: { title: string; subtitle: string };
  /**
   * Wraps the figure, for instance to make it a button; left out for the first picture of a start.
   */
  hold?: (figure: ReactNode) => ReactNode;
  children?: ReactNode;
}

/** Height of the tab bar at the top of the home page. */
export const BAR_HEIGHT = scale(44);

/** The Tolvane under the app's name, with room for the labels that it can play. */
export function Scene({ caption, hold = (figure) => figure, children }: SceneProps) {
  const words = useTexts(texts);
  const { title, subtitle } = caption ?? { title: words.title, subtitle: words.slogan };
  return (
    <View style={styles.stage}>
      <Brand />
      <View style={styles.figure}>
        {hold(<Image source={tolvane} resizeMode="contain" style={styles.picture} />)}
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
      {children}
    </View>
  );
}

function Brand() {
  const language = useLanguage();
  const isEnglish = language === 'ENG';
  const sloganPicture = { CHS: slogan, CHT: sloganCht, ENG: sloganEng }[language];
  return (
    <>
      <Image
        source={language === 'CHT' ? logoCht : logo}
        resizeMode="contain"
        style={styles.logo}
      />
      <Image
        source={sloganPicture}
        resizeMode="contain"
        style={isEnglish ? styles.englishSlogan : styles.slogan}
      />
    </>
  );
}

const isIos = info.os === 'ios';
const logoWidth = scale(isIos ? 134 : 130);
const sloganWidth = scale(isIos ? 150 : 134);
const figureWidth = scale(isIos ? 206.7 : 204);

const styles = StyleSheet.create({
  stage: { width: scale(STAGE_WIDTH), alignItems: 'center' },
  logo: {
    width: logoWidth,
    height: isIos ? scale(18.91) : (logoWidth * 35) / 248,
    marginTop: scale(isIos ? 15 : 17),
  },
  slogan: {
    width: sloganWidth,
    height: isIos ? scale(10.55) : (sloganWidth * 97) / 1293,
    marginTop: scale(isIos ? 5 : 5.5),
  },
  englishSlogan: {
    width: scale(210),
    height: scale(14.77),
    marginTop: scale(3),
    marginBottom: scale(-2.22),
  },
  figure: {
    width: figureWidth,
    height: (figureWidth * 860) / 1200,
    marginTop: scale(isIos ? 82 : 85),
  },
  picture: { width: '100%', height: '100%' },
  title: {
    marginTop: scale(45),
    paddingHorizontal: scale(16),
    ...given({ fontSize: scale(isIos ? 21 : 19.75), lineHeight: scale(28) }),
    fontWeight: 'bold',
    color: colors.ink,
    textAlign: 'center',
  },
  subtitle: {
    marginTop: scale(isIos ? 7 : 3.1),
    paddingHorizontal: scale(16),
    ...given({ fontSize: scale(isIos ? 13 : 12.5), lineHeight: scale(20) }),
    color: colors.inkSoft,
    textAlign: 'center',
  },
});

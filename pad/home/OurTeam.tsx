import { StyleSheet, View } from 'react-native';
import logo from '@/assets/pictures/brand/refresh.svg';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { PlainText } from '@/core/kit/Text';
import { colors, levels } from '@/core/kit/theme';
import { FixedTouchableOpacity } from '@/core/kit/touchables';
import { openRoute } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { texts } from './texts';
import { units, wordUnits } from './unit';

/** A card that leads to the page about the team. */
export function OurTeam() {
  const words = useTexts(texts);
  return (
    <View>
      <PlainText role="heading" style={styles.title}>
        {words.aboutUs}
      </PlainText>
      <FixedTouchableOpacity style={styles.card} onPress={() => openRoute('AboutUs')}>
        <Image source={logo} style={styles.logo} />
        <PlainText style={styles.name}>{words.corvala}</PlainText>
        <PlainText style={styles.question}>{words.whoWeAre}</PlainText>
      </FixedTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    marginBottom: units(16),
    ...given({ fontSize: wordUnits(17.5) }),
    fontWeight: 'bold',
    color: colors.ink,
  },
  card: {
    ...levels.card,
    width: units(240),
    alignItems: 'center',
    paddingVertical: units(24),
  },
  logo: { width: units(122), height: units(122), borderRadius: units(28) },
  name: {
    ...given({ fontSize: wordUnits(17) }),
    marginTop: units(16),
    fontWeight: 'bold',
    color: colors.ink,
  },
  question: { ...given({ fontSize: wordUnits(11) }), marginTop: units(5), color: colors.inkFaint },
});

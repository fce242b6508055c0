import { StyleSheet, View } from 'react-native';
import hands from '@/assets/pictures/scenes/temple/hands.svg';
import incense from '@/assets/pictures/scenes/temple/xiang.svg';
import table from '@/assets/pictures/scenes/temple/xiang_table.webp';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners } from '@/core/kit/theme';
import { useLanguage, useTexts, type Texts } from '@/core/state/language';
import { OFFERING_MS, type Offering } from './useOffering';

const texts = {
  offer: ['上香祈福', '上香祈福', 'Pray with incense'],
  prayed: ['今日已祈福', '今日已祈福', 'Blessings prayed today'],
  again: ['再上香一次', '再上香一次', 'Pray again'],
} satisfies Texts;

/** The incense is there before the hands have risen, in ms. */
const INCENSE_MS = 300;

/** The table of incense from near by, where the listener prays. `width` is that of the scene. */
export function ShangXiangAlertBox({ offering, width }: { offering: Offering; width: number }) {
  const t = useTexts(texts);
  const isEnglish = useLanguage() === 'ENG';
  const { hasPrayed, isOffering, shangXiang } = offering;
  const unit = width / 1200;
  const picture = { width, height: 1108 * unit };
  const words = [styles.words, isEnglish && styles.englishWords];
  return (
    <View style={picture}>
      <View style={[styles.picture, { bottom: 0.12 * width }]}>
        <Image source={table} resizeMode="contain" style={picture} />
        {(hasPrayed || isOffering) && (
          <Motion
            key={offering.offering}
            from={isOffering ? { opacity: 0 } : undefined}
            to={{ opacity: 1 }}
            ms={INCENSE_MS}
            style={styles.picture}
          >
            <Image source={incense} resizeMode="contain" style={picture} />
          </Motion>
        )}
      </View>
      {isOffering && (
        <Motion
          key={`hands${offering.offering}`}
          from={{ opacity: 1, y: sized(20) }}
          to={{ opacity: 0, y: -0.2 * width }}
          ms={OFFERING_MS}
          style={[styles.hands, { top: (1108 - 541.6) * 0.5 * unit, left: 200 * unit }]}
        >
          <Image
            source={hands}
            resizeMode="contain"
            style={{ width: 800 * unit, height: 541.6 * unit }}
          />
        </Motion>
      )}
      <View style={styles.controls}>
        {hasPrayed && (
          <View style={styles.button}>
            <Text style={words}>{t.prayed}</Text>
          </View>
        )}
        {/* Stays the same button, so that a keyboard's focus isn't lost with the first offering. */}
        <Pressable
          role="button"
          aria-label={hasPrayed ? t.again : t.offer}
          hitSlop={hasPrayed ? sized(20) : undefined}
          style={({ pressed }) => [
            hasPrayed ? styles.again : styles.button,
            pressed && styles.pressed,
          ]}
          onPress={shangXiang}
        >
          <Text style={hasPrayed ? styles.againWords : words}>{hasPrayed ? t.again : t.offer}</Text>
        </Pressable>
      </View>
    </View>
  );
}

const paint = given({ button: '#c98153', line: '#333', words: 'black' });
const sizes = given({
  words: { fontSize: sized(18) },
  englishWords: { fontSize: sized(16) },
  again: { fontSize: sized(14) },
});
const bold = { fontWeight: 'bold', color: paint.words, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  picture: { position: 'absolute' },
  hands: { position: 'absolute', pointerEvents: 'none' },
  controls: { position: 'absolute', bottom: sized(43), alignSelf: 'center', alignItems: 'center' },
  button: {
    minWidth: sized(124),
    minHeight: sized(50),
    paddingHorizontal: sized(12),
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 8,
    borderColor: paint.line,
    backgroundColor: paint.button,
  },
  words: { ...bold, ...sizes.words },
  englishWords: sizes.englishWords,
  again: {
    position: 'absolute',
    top: '100%',
    marginTop: sized(6),
    paddingHorizontal: sized(12),
    paddingVertical: sized(4),
    borderRadius: corners.pill,
    backgroundColor: colors.paper,
  },
  againWords: { ...bold, ...sizes.again },
  pressed: { opacity: 0.7 },
});

import { StyleSheet, View } from 'react-native';
import { Card } from '@/core/kit/Card';
import { useChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { getLayout } from '@/core/state';
import { textsFor, useLanguage } from '@/core/state/language';
import { cardsOf, kinds, type Card as CardModel, type CardKind, type Form } from './kinds';
import type { UpdateRecord } from './records';

/** The kinds that stand above the update's pictures, between those and its audios, and below. */
const parts = {
  pictures: ['animations', 'music_videos', 'short_videos'],
  packages: ['music_packages', 'scores', 'books'],
  rows: ['products', 'audio_dramas', 'articles', 'albums', 'themes'],
} as const satisfies Record<string, readonly CardKind[]>;

interface SharedContentProps {
  update: UpdateRecord;
  part: keyof typeof parts;
}

/** What an update shares, to be opened. */
export function SharedContent({ update, part }: SharedContentProps) {
  const language = useLanguage();
  const { adjustTextWithLang } = useChineseScript();
  const shown = parts[part].filter(
    (kind) => update[kind].length > 0 && (getLayout() === 'phone' || !kinds[kind].onlyPhones),
  );
  return shown.map((kind) => {
    const { caption, label } = kinds[kind];
    const words = textsFor({ caption: caption ?? ['', ''], label }, language);
    return (
      <View key={kind} style={caption ? styles.rows : styles.pictures}>
        {cardsOf(update, kind, language).map((card, index) =>
          caption ? (
            <Row
              key={card.id}
              card={card}
              // Themes have their title in one script only.
              title={kind === 'themes' ? adjustTextWithLang(card.title, language) : card.title}
              caption={words.caption}
            />
          ) : (
            <Picture key={`${index} ${card.id}`} card={card} label={card.title || words.label} />
          ),
        )}
      </View>
    );
  });
}

interface RowProps {
  card: CardModel;
  title: string;
  caption: string;
}

const Row = ({ card: { cover, open }, title, caption }: RowProps) => (
  <Card onPress={open} style={styles.row}>
    <ReloadableImage source={cover} style={styles.cover} />
    <View style={styles.words}>
      <Text look="body" numberOfLines={1}>
        {title}
      </Text>
      <Text look="caption" ink="faint">
        {caption}
      </Text>
    </View>
  </Card>
);

const Picture = ({ card, label }: { card: CardModel; label: string }) => (
  <FixedPressable
    aria-label={label}
    onPress={card.open}
    style={({ pressed }) => [levels.picture, forms[card.form], pressed && styles.pressed]}
  >
    <ReloadableImage source={card.cover} style={styles.picture} />
    {card.isFilm && (
      <View style={styles.play}>
        <Icon name="play" size={sized(20)} color={colors.paper} filled />
      </View>
    )}
  </FixedPressable>
);

const forms = given({
  wide: { width: '90%', aspectRatio: 16 / 9 },
  poster: { width: '62%', aspectRatio: 400 / 566 },
  upright: { width: '55%', aspectRatio: 3 / 4 },
  label: { width: '48%', aspectRatio: 43 / 28 },
  page: { width: '31%', aspectRatio: 27 / 38 },
} satisfies Record<Form, object>);

const coverSize = sized(44);
const playSize = sized(40);

const styles = StyleSheet.create({
  rows: { gap: space[8] },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: space[8] },
  row: { flexDirection: 'row', alignItems: 'center', gap: space[12], padding: space[8] },
  cover: {
    width: coverSize,
    height: coverSize,
    borderRadius: corners.small,
    backgroundColor: colors.mist,
  },
  words: { flex: 1 },
  picture: { width: '100%', height: '100%', borderRadius: corners.small },
  pressed: { opacity: 0.8 },
  play: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: playSize,
    height: playSize,
    marginTop: -playSize / 2,
    marginLeft: -playSize / 2,
    borderRadius: playSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.veil,
  },
});

import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { PlainText } from '@/core/kit/Text';
import { colors, corners, levels, looks, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useTexts } from '@/core/state/language';
import { openCard } from './openCard';
import type { TodayCardRecord, TodaySubItemRecord } from './records';
import { texts } from './texts';

interface TodayCardProps {
  card: TodayCardRecord;
  /** The words above its box; empty ones only keep their room. */
  heading?: { title: string; slogan: string };
  width: number;
  height: number;
}

/** A card of the edition: a picture with its caption, and what else there is to open. */
export function TodayCard({ card, heading, width, height }: TodayCardProps) {
  const { inside_title, cover, tag, text, subject, sub_items: items } = card;
  const [only] = items;
  const isSingle = items.length === 1;
  return (
    <View style={{ width, gap: space[8] }}>
      {heading && (
        <View style={styles.heading}>
          <PlainText look="heading" numberOfLines={1}>
            {heading.title}
          </PlainText>
          <PlainText look="note" ink="faint" numberOfLines={1}>
            {heading.slogan}
          </PlainText>
        </View>
      )}
      <View style={[styles.box, { minHeight: height }]}>
        {cover !== '' && (
          <FixedPressable
            aria-label={[tag, text, subject].filter(Boolean).join('，') || inside_title}
            onPress={() => void openCard(card)}
            style={({ pressed }) => [
              StyleSheet.absoluteFill,
              isSingle && styles.aboveCorners,
              pressed && styles.pressed,
            ]}
          >
            <ReloadableImage source={cover} style={styles.picture} />
            <View style={[styles.caption, isSingle && styles.aboveItem]}>
              {tag !== '' && (
                <PlainText look="note" ink="white" numberOfLines={1}>
                  {tag}
                </PlainText>
              )}
              {text !== '' && (
                <PlainText look="title" ink="white" numberOfLines={2}>
                  {text}
                </PlainText>
              )}
              {subject !== '' && (
                <PlainText look="note" ink="white" numberOfLines={1}>
                  {subject}
                </PlainText>
              )}
            </View>
          </FixedPressable>
        )}
        {inside_title !== '' && (
          <View style={cover !== '' && styles.overPicture}>
            <PlainText
              look="title"
              ink={cover ? 'white' : 'ink'}
              numberOfLines={2}
              style={styles.title}
            >
              {inside_title}
            </PlainText>
          </View>
        )}
        {isSingle && only && (
          <View style={styles.single}>
            <SubItem item={only} size={48} />
          </View>
        )}
        {items.length > 1 && (
          <View style={styles.several}>
            {items.map((item, index) => (
              <SubItem key={index} item={item} size={40} />
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

function SubItem({ item, size }: { item: TodaySubItemRecord; size: number }) {
  const { open } = useTexts(texts);
  return (
    <View style={styles.item}>
      <ReloadableImage
        source={item.cover}
        style={{ width: size, height: size, borderRadius: corners.card }}
      />
      <View style={styles.words}>
        <PlainText look="body" numberOfLines={1}>
          {item.text}
        </PlainText>
        <PlainText look="caption" ink="faint" numberOfLines={1}>
          {item.slogan}
        </PlainText>
      </View>
      <Button isSmall label={open} hint={item.text} onPress={() => void openCard(item)} />
    </View>
  );
}

const shade = given(['rgba(21,28,24,0)', 'rgba(21,28,24,0.6)', 'rgba(21,28,24,0.72)']);

const styles = StyleSheet.create({
  heading: { minHeight: looks.heading.lineHeight + looks.note.lineHeight },
  box: { ...levels.card, flexGrow: 1, borderRadius: corners.sheet, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  pressed: { opacity: 0.85 },
  title: { margin: space[16] },
  overPicture: { pointerEvents: 'none', ...verticalGradient(shade.toReversed(), [0, 0.85, 1]) },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 20,
    paddingTop: space[40],
    ...verticalGradient(shade, [0, 0.18, 1]),
  },
  // Ends beneath the row of the only item, so that no picture shines through the box's corners.
  aboveCorners: { bottom: corners.sheet },
  aboveItem: { paddingBottom: given(90) - corners.sheet },
  single: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: space[12],
    backgroundColor: colors.paper,
  },
  several: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: 14,
    padding: 15,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: space[12] },
  words: { flex: 1 },
});

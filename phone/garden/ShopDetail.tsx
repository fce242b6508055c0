import { StyleSheet, View } from 'react-native';
import { formatShortPrice } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { LiveText } from '@/core/kit/LiveText';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import type { LoadedList } from '@/core/loading';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { useSceneWidth } from '@/shared/scenes/ScenePage';
import type { SpaceItemRecord, SpaceResourceRecord, SpaceShopItemRecord } from './shopRecords';
import { texts } from './shopTexts';

interface ShopDetailProps {
  /** What is chosen on the shelf, or among the listener's own things. */
  entry?: SpaceShopItemRecord;
  resource?: SpaceResourceRecord;
  list: Pick<LoadedList<unknown>, 'status' | 'isOutdated' | 'more' | 'items'>;
  /** Words for a list with something in it, and for an empty one. */
  hints: readonly [filled: string, empty: string];
  onTake: (entry: SpaceShopItemRecord) => void;
  onBuy: () => void;
  onUse: (item: SpaceItemRecord) => void;
}

/** The board above the goods: tells of the chosen one, or bids welcome. */
export function ShopDetail(props: ShopDetailProps) {
  const { entry, resource, list, hints, onTake, onBuy, onUse } = props;
  const t = useTexts(texts);
  const language = useLanguage();
  const item = entry?.item ?? resource?.item;
  if (!item) {
    const [filled, empty] = hints;
    const hint = list.items.length > 0 ? filled : empty;
    return (
      <View style={styles.welcome}>
        <LiveText look="body" style={styles.hint}>
          {list.status === 'failed' || list.isOutdated || list.more === 'failed'
            ? t.failed
            : list.status === 'loading'
              ? ''
              : hint}
        </LiveText>
      </View>
    );
  }
  return (
    <View style={styles.detail}>
      <View style={styles.left}>
        <Picture source={item.cover_in_shop} />
        {entry?.has_owned === false && entry.free && (
          <Deed text={t.free} onPress={() => onTake(entry)} />
        )}
        {entry?.has_owned === false && !entry.free && <Deed text={t.buy} onPress={onBuy} />}
        {entry?.has_owned && (
          <Text look="note" style={styles.owned}>
            {t.owned}
          </Text>
        )}
        {resource && <Deed text={t.use} onPress={() => onUse(item)} />}
      </View>
      <View style={styles.lines}>
        <Line text={t.name + localized(item, 'name', language)} />
        {entry ? (
          <Line text={t.price + formatShortPrice(entry.price) + t.coins} />
        ) : (
          <Line text={t.place + localized(item, 'can_use_in_text', language)} />
        )}
        <Line text={t.description + exactText(item, 'description', language)} lines={2} />
      </View>
    </View>
  );
}

function Picture({ source }: { source: string }) {
  const width = useSceneWidth();
  return (
    <View style={[styles.frame, { width: 0.18 * width, height: 0.18 * width }]}>
      <Image
        source={source}
        resizeMode="contain"
        style={{ width: 0.15 * width, height: 0.15 * width }}
      />
    </View>
  );
}

const Deed = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={text}
    hitSlop={{ top: 6, bottom: 10, left: 8, right: 8 }}
    onPress={onPress}
    style={({ pressed }) => [styles.deed, pressed && styles.pressed]}
  >
    <Text look="note" numberOfLines={1} style={styles.deedText}>
      {text}
    </Text>
  </Pressable>
);

const Line = ({ text, lines = 1 }: { text: string; lines?: number }) => (
  <View style={styles.line}>
    <Text look="note" numberOfLines={lines} style={styles.words}>
      {text}
    </Text>
  </View>
);

const wood = given({ ink: '#5b3c2a', edge: '#d9bf95', paper: '#fffdf6', leaf: '#4a7a3f' });

const styles = StyleSheet.create({
  welcome: { flex: 1, justifyContent: 'center', padding: space[16] },
  hint: { textAlign: 'center', color: wood.ink },
  detail: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space[12] },
  left: { alignItems: 'center', gap: space[4] },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: wood.edge,
    backgroundColor: wood.paper,
  },
  owned: { minHeight: sized(28), color: wood.ink },
  deed: {
    minWidth: sized(70),
    minHeight: sized(28),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space[8],
    borderRadius: 14,
    backgroundColor: wood.leaf,
  },
  deedText: { color: wood.paper, fontWeight: '600' },
  pressed: { opacity: 0.75 },
  lines: { flex: 1, gap: space[4] },
  line: {
    paddingHorizontal: space[8],
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: wood.edge,
    backgroundColor: wood.paper,
  },
  words: { color: wood.ink },
});

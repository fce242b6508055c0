import { StyleSheet, View } from 'react-native';
import newBadge from '@/assets/pictures/badges/new.svg';
import { Image } from '@/core/kit/Image';
import { ListPage } from '@/core/kit/page/ListPage';
import { Quiet } from '@/core/kit/page/Quiet';
import { PlainText } from '@/core/kit/Text';
import { levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useRecord } from '@/core/loading';
import { useLanguage, useTexts } from '@/core/state/language';
import { listTexts } from '@/shared/albums/texts';
import { openContent } from '@/shared/content/openContent';
import {
  readSection,
  recommendsRequest,
  type RecommendContentRecord,
} from '@/shared/home/recommended';
import { packageLines } from '@/shared/home/packageLines';

/** The smart labels that the server recommends, which the tablet calls music packages. */
export function MusicPackages() {
  const { record, ...load } = useRecord({
    request: recommendsRequest('smart_label'),
    read: readSection,
    isAnew: true,
  });
  return (
    <ListPage
      load={{ ...load, items: record?.data ?? [] }}
      idOf={({ content_object, title }) => content_object?.smart_label_id ?? `${title}`}
      cardWidth={360}
      quiet={<Quiet style={styles.row} picture={styles.plate} words={styles.words} />}
      renderItem={({ item }) => <Row item={item} />}
    />
  );
}

function Row({ item }: { item: RecommendContentRecord }) {
  const { name, year, subtitle, description, rights } = packageLines(item, useLanguage());
  const { isNew } = useTexts(listTexts);
  const { smart_label_id } = item.content_object ?? {};
  return (
    <FixedPressable
      onPress={() => openContent('smartLabel', { smart_label_id })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.left}>
        <View style={styles.plate}>
          <Image source={item.cover_image_url} resizeMode="contain" style={styles.cover} />
          {item.is_new && <Image source={newBadge} label={isNew} style={styles.badge} />}
        </View>
        <PlainText look="caption" ink="faint" numberOfLines={1} style={styles.rights}>
          {rights}
        </PlainText>
      </View>
      <View style={styles.words}>
        <PlainText look="heading">
          {name}
          <PlainText look="note" ink="faint">
            {year}
          </PlainText>
        </PlainText>
        {subtitle !== '' && (
          <PlainText look="note" ink="soft" numberOfLines={2}>
            {subtitle}
          </PlainText>
        )}
        {description !== '' && (
          <PlainText look="note" ink="faint">
            {description}
          </PlainText>
        )}
      </View>
    </FixedPressable>
  );
}

const PLATE = 188;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space[16] },
  pressed: { opacity: 0.7 },
  left: { width: PLATE, gap: space[8] },
  plate: { ...levels.card, width: PLATE, height: PLATE, overflow: 'hidden' },
  cover: { width: '100%', height: '100%' },
  badge: { position: 'absolute', top: 0, right: 0, width: 28, height: 28 },
  rights: { textAlign: 'center' },
  words: { flex: 1, gap: space[4], paddingTop: space[4] },
});

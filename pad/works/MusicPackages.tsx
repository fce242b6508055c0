import { ActivityIndicator, StyleSheet, View } from 'react-native';
import newBadge from '@/assets/pictures/badges/new.svg';
import { Image } from '@/core/kit/Image';
import { List } from '@/core/kit/List';
import { PlainText } from '@/core/kit/Text';
import { useRecord } from '@/core/loading';
import { colors } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { openRoute } from '@/core/navigation';
import { useLanguage, useTexts } from '@/core/state/language';
import { listTexts } from '@/shared/albums/texts';
import {
  readSection,
  recommendsRequest,
  type RecommendContentRecord,
} from '@/shared/home/recommended';
import { Retry } from '@/shared/shell/Retry';
import { packageLines } from '@/shared/smartLabels/packageLines';

/** The smart labels that the server recommends, which the tablet calls music packages. */
export function MusicPackages() {
  const { record, status, isRefreshing, refresh, retry } = useRecord({
    request: recommendsRequest('smart_label'),
    read: readSection,
  });
  if (status === 'failed' || status === 'missing') return <Retry onPress={retry} />;
  return (
    <List
      data={record?.data ?? []}
      keyExtractor={({ content_object }, index) => `${content_object?.smart_label_id} ${index}`}
      renderItem={({ item }) => <Row item={item} />}
      refreshing={isRefreshing}
      onRefresh={refresh}
      ListHeaderComponent={
        status === 'loading' ? (
          <ActivityIndicator color={colors.inkFaint} style={styles.loading} />
        ) : undefined
      }
      ListFooterComponent={<View style={styles.end} />}
      contentContainerStyle={styles.content}
    />
  );
}

function Row({ item }: { item: RecommendContentRecord }) {
  const { name, year, subtitle, description, rights } = packageLines(item, useLanguage());
  const { isNew } = useTexts(listTexts);
  const id = item.content_object?.smart_label_id;
  return (
    <FixedPressable
      onPress={() => id !== undefined && openRoute('SmartLabel', { id, immersiveTopBar: true })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.left}>
        <View style={styles.plate}>
          <Image source={item.cover_image_url} resizeMode="contain" style={styles.cover} />
          {item.is_new && <Image source={newBadge} label={isNew} style={styles.badge} />}
        </View>
        <PlainText numberOfLines={1} style={styles.rights}>
          {rights}
        </PlainText>
      </View>
      <View style={styles.words}>
        <PlainText style={styles.name}>
          {name}
          <PlainText style={styles.year}>{year}</PlainText>
        </PlainText>
        {subtitle !== '' && (
          <PlainText numberOfLines={2} style={styles.subtitle}>
            {subtitle}
          </PlainText>
        )}
        {description !== '' && <PlainText style={styles.description}>{description}</PlainText>}
      </View>
    </FixedPressable>
  );
}

const PLATE = 188;

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 860, alignSelf: 'center', paddingTop: 20 },
  loading: { paddingVertical: 16 },
  end: { height: 250 },
  row: { flexDirection: 'row', gap: 32, marginHorizontal: 40, marginBottom: 36 },
  pressed: { opacity: 0.72 },
  left: { width: PLATE },
  plate: {
    width: PLATE,
    height: PLATE,
    borderRadius: 14,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.paper,
    overflow: 'hidden',
  },
  cover: { width: '100%', height: '100%' },
  badge: { position: 'absolute', top: 0, right: 0, width: 28, height: 28 },
  rights: { marginTop: 10, fontSize: 11.5, color: colors.inkFaint, textAlign: 'center' },
  words: { flex: 1, paddingTop: 18 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: colors.ink },
  year: { fontSize: 13.5, fontWeight: 'normal', color: colors.inkFaint },
  subtitle: { marginTop: 6, fontSize: 15, lineHeight: 22, color: colors.inkSoft },
  description: { marginTop: 14, fontSize: 14, lineHeight: 22, color: colors.inkFaint },
});

import { StyleSheet, View } from 'react-native';
import { useBrandRefresh } from '@/core/kit/brandRefresh';
import { BrandRefreshSlot } from '@/core/kit/BrandRefreshLogo';
import { List } from '@/core/kit/List';
import { PageLoading } from '@/core/kit/PageLoading';
import { scale } from '@/core/kit/scale';
import { AppThemeSmartListBackground } from '@/phone/skins/AppTheme';
import { Retry } from '@/shared/albums/Retry';
import { SmartListRow } from '@/shared/smartList/SmartListRow';
import { useSmartList } from '@/shared/smartList/useSmartList';

/** The recommended audios, a tap away from playing one after the other. */
export default function SmartList() {
  const { rows, rowId, markedId, playAudio, status, refresh, retry, loadNext } = useSmartList();
  const brand = useBrandRefresh({ load: refresh, minMs: 160, maxMs: 420 });
  if (status === 'failed') {
    return (
      <View style={styles.page}>
        <AppThemeSmartListBackground />
        <Retry onPress={retry} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <AppThemeSmartListBackground />
      <List
        {...brand.scrollProps}
        data={rows}
        keyExtractor={rowId}
        renderItem={({ item, index }) => (
          <SmartListRow
            row={item}
            index={index}
            isMarked={rowId(item) === markedId}
            onPress={playAudio}
          />
        )}
        onEndReached={loadNext}
        onEndReachedThreshold={0.3}
        ListHeaderComponent={status === 'loading' ? <PageLoading style={styles.loading} /> : null}
        ListFooterComponent={<View style={styles.end} />}
        contentContainerStyle={styles.content}
      />
      {brand.showRefreshMark && (
        <BrandRefreshSlot
          top={brand.refreshLogoTop}
          refreshing={brand.refreshing}
          pullDistance={brand.pullDistance}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: scale(6) },
  loading: { paddingVertical: scale(24) },
  end: { height: 160 },
});

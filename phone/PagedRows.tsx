import { StyleSheet } from 'react-native';
import { useBrandRefresh } from '@/core/kit/brandRefresh';
import { BrandRefreshSlot } from '@/core/kit/BrandRefreshLogo';
import { List } from '@/core/kit/List';
import type { ListProps } from '@/core/kit/lists';
import { PageLoading } from '@/core/kit/PageLoading';
import { phoneColumn, scale } from '@/core/kit/scale';
import type { LoadedList } from '@/core/loading';
import { Empty } from '@/shared/shell/Empty';
import { Retry } from '@/shared/shell/Retry';

interface PagedRowsProps<Item> extends ListProps<Item> {
  list: Pick<LoadedList<Item>, 'status' | 'refresh' | 'retry' | 'loadMore'>;
  /** Says that the list holds nothing. */
  emptyText?: string;
  /** How long the sign of refreshing shows, at least and at most. */
  refreshMs?: { minMs: number; maxMs: number };
}

/** A list that arrives in pages; pulling it down asks for it anew. */
export function PagedRows<Item>({
  list,
  emptyText,
  refreshMs,
  contentContainerStyle,
  ...rows
}: PagedRowsProps<Item>) {
  const { status, refresh, retry, loadMore } = list;
  const brand = useBrandRefresh({ load: refresh, ...refreshMs });
  if (status === 'failed' || status === 'missing') return <Retry onPress={retry} />;
  return (
    <>
      <List
        {...brand.scrollProps}
        {...rows}
        contentContainerStyle={[phoneColumn, contentContainerStyle]}
        onEndReached={loadMore}
        onEndReachedThreshold={0.3}
        ListHeaderComponent={
          status === 'loading' ? <PageLoading style={styles.loading} /> : undefined
        }
        ListEmptyComponent={status === 'loaded' ? <Empty text={emptyText} /> : undefined}
      />
      {brand.showRefreshMark && (
        <BrandRefreshSlot
          top={brand.refreshLogoTop}
          refreshing={brand.refreshing}
          pullDistance={brand.pullDistance}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ loading: { paddingVertical: scale(24) } });

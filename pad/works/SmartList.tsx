import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { List } from '@/core/kit/List';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { Empty } from '@/shared/shell/Empty';
import { Retry } from '@/shared/shell/Retry';
import { failureTexts } from '@/shared/shell/texts';
import { SmartListRow } from '@/shared/smartList/SmartListRow';
import type { SmartListModel } from '@/shared/smartList/useSmartList';

interface SmartListProps {
  list: SmartListModel;
  /** Within a card of this height, whose page scrolls too. */
  listHeight?: number;
}

/** The recommended audios. */
export function SmartList({ list, listHeight }: SmartListProps) {
  const { rows, rowId, markedId, playAudio, status, isRefreshing, refresh, retry, loadMore } = list;
  const embedded = listHeight !== undefined;
  const frame = embedded && { height: listHeight };
  if (embedded && rows.length === 0) {
    return <EmptyCard status={status} onRetry={retry} style={{ height: listHeight }} />;
  }
  if (status === 'failed') return <Retry onPress={retry} />;

  return (
    <List
      style={[styles.list, frame]}
      nestedScrollEnabled={embedded}
      showsVerticalScrollIndicator={embedded}
      data={rows}
      keyExtractor={rowId}
      renderItem={({ item, index }) => (
        <SmartListRow
          row={item}
          index={index}
          isMarked={rowId(item) === markedId}
          onPress={playAudio}
          compact={embedded}
          hasDivider={index < rows.length - 1}
        />
      )}
      onEndReached={loadMore}
      onEndReachedThreshold={0.3}
      refreshing={isRefreshing}
      onRefresh={embedded ? undefined : refresh}
      ListEmptyComponent={status === 'loaded' ? <Empty /> : undefined}
      ListFooterComponent={<View style={{ height: embedded ? 12 : 160 }} />}
      contentContainerStyle={embedded ? undefined : styles.content}
    />
  );
}

interface EmptyCardProps {
  status: SmartListModel['status'];
  onRetry: () => void;
  style: { height: number };
}

function EmptyCard({ status, onRetry, style }: EmptyCardProps) {
  const words = useTexts(failureTexts);
  return (
    <View style={[styles.empty, style]}>
      {status === 'loading' && <ActivityIndicator color={colors.leaf} />}
      {status === 'failed' && (
        <Pressable role="button" onPress={onRetry} style={styles.retry}>
          <Text style={styles.retryText}>{words.retry}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { width: '100%', maxWidth: 860, alignSelf: 'center', paddingTop: 12 },
  empty: { alignItems: 'center', justifyContent: 'center' },
  retry: { flex: 1, justifyContent: 'center', paddingHorizontal: 24 },
  retryText: { fontSize: 14, color: colors.inkSoft },
});

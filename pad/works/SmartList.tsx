import { View } from 'react-native';
import { List } from '@/core/kit/List';
import { QuietRows } from '@/core/kit/page/Quiet';
import { Failed, Nothing } from '@/core/kit/page/states';
import { QuietAudio, SmartListRow } from '@/shared/smartList/SmartListRow';
import type { SmartListModel } from '@/shared/smartList/useSmartList';

/** The recommended audios within a card. They scroll by themselves, as the page does. */
export function SmartList({ list, height }: { list: SmartListModel; height: number }) {
  const { rows, rowId, markedId, playAudio, status, retry, loadMore } = list;
  if (rows.length === 0) {
    return (
      <View style={{ height }}>
        {status === 'loading' && <QuietRows shape={<QuietAudio compact />} />}
        {status === 'failed' && <Failed isList retry={retry} />}
        {status === 'loaded' && <Nothing />}
      </View>
    );
  }
  return (
    <List
      style={{ height }}
      nestedScrollEnabled
      data={rows}
      keyExtractor={rowId}
      renderItem={({ item, index }) => (
        <SmartListRow
          row={item}
          index={index}
          isMarked={rowId(item) === markedId}
          onPress={playAudio}
          compact
          hasDivider={index < rows.length - 1}
        />
      )}
      onEndReached={loadMore}
      onEndReachedThreshold={0.3}
    />
  );
}

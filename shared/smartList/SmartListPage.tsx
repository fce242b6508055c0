import type { ReactNode } from 'react';
import { ListPage } from '@/core/kit/page/ListPage';
import { QuietAudio, SmartListRow } from './SmartListRow';
import { useSmartList } from './useSmartList';

/** A page with the recommended audios, which play one after the other. */
export function SmartListPage({ behind }: { behind?: ReactNode }) {
  const { rows, rowId, markedId, playAudio, ...list } = useSmartList();
  return (
    <ListPage
      load={{ ...list, items: rows }}
      idOf={rowId}
      gap={0}
      quiet={<QuietAudio />}
      refreshMs={{ minMs: 160, maxMs: 420 }}
      renderItem={({ item, index }) => (
        <SmartListRow
          row={item}
          index={index}
          isMarked={rowId(item) === markedId}
          onPress={playAudio}
          hasDivider={index < rows.length - 1}
        />
      )}
      behind={behind}
    />
  );
}

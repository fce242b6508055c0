import { StyleSheet, View } from 'react-native';
import { scale } from '@/core/kit/scale';
import { PagedRows } from '@/phone/PagedRows';
import { AppThemeSmartListBackground } from '@/phone/skins/AppTheme';
import { SmartListRow } from '@/shared/smartList/SmartListRow';
import { useSmartList } from '@/shared/smartList/useSmartList';

/** The recommended audios, a tap away from playing one after the other. */
export default function SmartList() {
  const { rows, rowId, markedId, playAudio, ...list } = useSmartList();
  return (
    <View style={styles.page}>
      <AppThemeSmartListBackground />
      <PagedRows
        list={list}
        refreshMs={{ minMs: 160, maxMs: 420 }}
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
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, zIndex: 0 },
  content: { paddingTop: scale(6), paddingBottom: 160 },
});

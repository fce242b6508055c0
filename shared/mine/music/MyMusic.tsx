import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { Icon } from '@/core/kit/Icon';
import { useFrame } from '@/core/kit/page/frame';
import { End, InPlaceOfRows } from '@/core/kit/page/listStates';
import { useRefresh } from '@/core/kit/page/useRefresh';
import { useAboveMiniPlayerOffset } from '@/core/kit/safeArea';
import { partOfWidth } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { SortableList } from '@/core/kit/SortableList';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { texts as paneTexts } from '../pane/texts';
import { HANDLE_WIDTH, MyMusicRow, ROW_HEIGHT } from './MyMusicRow';
import { playAllAudios, playAudio, showVipUnlockAlert } from './play';
import { texts } from './texts';
import { useMyMusic } from './useMyMusic';

const isPhone = info.layout === 'phone';

/** All favourite music in the listener's own order. */
export default function MyMusic() {
  const t = useTexts(texts);
  const load = useMyMusic();
  const { items, status, more, move } = load;
  const { ground } = useFrame();
  const top = useTopTabBarInset();
  const paddingBottom = useAboveMiniPlayerOffset();
  const { scrollProps, mark } = useRefresh(load, 0);

  const play = (position: number) =>
    void playAudio(
      load,
      position,
      isPhone ? undefined : () => void showVipUnlockAlert('audioIsVip'),
    );

  return (
    <View style={[styles.page, { backgroundColor: ground, paddingTop: top, paddingBottom }]}>
      {status === 'loaded' && (
        <Bar isEmpty={items.length === 0} onPlayAll={() => void playAllAudios(load)} />
      )}
      <View style={styles.column}>
        <SortableList
          {...scrollProps}
          data={items}
          keyExtractor={(favorite) => String(favorite.favorite_music_id)}
          rowHeight={ROW_HEIGHT}
          handleWidth={HANDLE_WIDTH}
          onMove={(favorite, to) => void move(favorite.favorite_music_id, to)}
          renderItem={({ item, index, isHeld }) => (
            <MyMusicRow favorite={item} index={index} isHeld={isHeld} onPlay={() => play(index)} />
          )}
          onEndReached={() => more !== 'none' && load.loadMore()}
          onEndReachedThreshold={0.3}
          ListEmptyComponent={<InPlaceOfRows load={load} empty={t.empty} />}
          ListFooterComponent={items.length > 0 ? <End load={load} /> : undefined}
          contentContainerStyle={styles.rows}
        />
        {mark}
      </View>
    </View>
  );
}

function Bar({ isEmpty, onPlayAll }: { isEmpty: boolean; onPlayAll: () => void }) {
  const t = useTexts(texts);
  const { playAll } = useTexts(paneTexts);
  return (
    <View style={styles.bar}>
      <Icon name="cached" size={sized(16)} color={colors.leaf} />
      <Text look="note" ink="faint" numberOfLines={1} style={styles.tip}>
        {t.cached}
      </Text>
      <Button
        isSmall
        kind="quiet"
        icon="play"
        label={playAll}
        isDisabled={isEmpty}
        onPress={onPlayAll}
      />
    </View>
  );
}

const column = {
  width: '100%',
  maxWidth: given(isPhone ? partOfWidth(1) : 720),
  alignSelf: 'center',
} as const;

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { ...column, flex: 1 },
  bar: {
    ...column,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    height: sized(42),
    marginVertical: space[4],
    paddingHorizontal: space.edge,
  },
  tip: { flex: 1 },
  rows: { flexGrow: 1, paddingBottom: space[24] },
});

import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { colors } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { useWorkCovers } from '@/shared/home/useWorkCovers';
import { getGrid, GRID_GAP } from './grid';
import { SmartListGridCard } from './SmartListGridCard';
import { texts } from './texts';
import { WorksCategoryCard } from './WorksCategoryCard';

/** The works in four cards: tracks, two kinds of albums, and music packages. */
export default function WorksHub() {
  const { width: windowWidth } = useWindowDimensions();
  const { columnWidth, cardHeight, listHeight } = getGrid(windowWidth);
  const paddingTop = useTopTabBarInset() + 22;
  const covers = useWorkCovers();
  const words = useTexts(texts);
  const size = { width: columnWidth, height: cardHeight };

  return (
    <ScrollView
      bounces={false}
      directionalLockEnabled
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop }]}
    >
      <View style={styles.row}>
        <SmartListGridCard
          width={columnWidth}
          listHeight={listHeight}
          onOpen={() => openRoute('WorksSmartList')}
        />
        <WorksCategoryCard
          {...size}
          title={words.soundtracks}
          subtitle={words.soundtracksSubtitle}
          tag={words.albumTag}
          cover={covers.soundtracks}
          gradient={['#5B7C99', '#3D5568']}
          onPress={() => openRoute('WorksAlbums', { albumType: 0 })}
        />
      </View>
      <View style={styles.row}>
        <WorksCategoryCard
          {...size}
          title={words.originals}
          subtitle={words.originalsSubtitle}
          tag={words.albumTag}
          cover={covers.originals}
          gradient={['#8B6E5A', '#5C4638']}
          onPress={() => openRoute('WorksAlbums', { albumType: 1 })}
        />
        <WorksCategoryCard
          {...size}
          title={words.packages}
          subtitle={words.packagesSubtitle}
          tag={words.packagesTag}
          cover={covers.packages}
          gradient={['#6A7D62', '#455240']}
          onPress={() => openRoute('WorksMusicPackages')}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.paper },
  content: { gap: GRID_GAP, paddingHorizontal: 24, paddingBottom: 120 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});

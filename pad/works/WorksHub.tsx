import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Page } from '@/core/kit/page/Page';
import { openRoute } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { useWorkCovers } from '@/shared/home/useWorkCovers';
import { getGrid, GRID_GAP } from './grid';
import { SmartListGridCard } from './SmartListGridCard';
import { texts } from './texts';
import { WorksCategoryCard } from './WorksCategoryCard';

/** The works in four cards: tracks, two kinds of albums, and music packages. */
export default function WorksHub() {
  const { columnWidth, cardHeight, listHeight } = getGrid(useWindowDimensions().width);
  const covers = useWorkCovers();
  const words = useTexts(texts);
  const size = { width: columnWidth, height: cardHeight };

  return (
    <Page width="all" showsVerticalScrollIndicator={false} bounces={false} style={styles.page}>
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
          gradient={gradients.soundtracks}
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
          gradient={gradients.originals}
          onPress={() => openRoute('WorksAlbums', { albumType: 1 })}
        />
        <WorksCategoryCard
          {...size}
          title={words.packages}
          subtitle={words.packagesSubtitle}
          tag={words.packagesTag}
          cover={covers.packages}
          gradient={gradients.packages}
          onPress={() => openRoute('WorksMusicPackages')}
        />
      </View>
    </Page>
  );
}

/** Colours shown in place of missing covers. */
const gradients = given({
  soundtracks: ['#5B7C99', '#3D5568'],
  originals: ['#8B6E5A', '#5C4638'],
  packages: ['#6A7D62', '#455240'],
} as const);

const styles = StyleSheet.create({
  page: { gap: GRID_GAP, paddingHorizontal: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});

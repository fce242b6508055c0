import { StyleSheet, View } from 'react-native';
import { TopTabBarInsetContext, useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { IconButton } from '@/core/kit/IconButton';
import { ListPage } from '@/core/kit/page/ListPage';
import { useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { colors, TOUCH } from '@/core/kit/theme';
import { useList } from '@/core/loading';
import { back, usePageParams } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { readShortVideoComp, type ShortVideoCompRecord } from './records';
import { QuietPoster } from './PosterTile';
import { SeriesTile } from './SeriesTile';
import { listTexts } from './texts';

const PAGE_SIZE = 12;

const idOf = (series: ShortVideoCompRecord) => series.short_video_comp_id;

/** All series of short videos, or those of one type. */
export default function ShortVideoComps() {
  const { compType } = usePageParams('ShortVideoComps');
  const t = useTexts(listTexts);
  const series = useList({
    request: { path: ['short_video_comp'], query: { comp_type: compType, limit: PAGE_SIZE } },
    read: readShortVideoComp,
    idOf,
  });
  const bar = useTopTabBarInset();
  const inset = useTopInset();
  const top = Math.max(bar, inset);
  return (
    <View style={styles.page}>
      <TopTabBarInsetContext value={top + (bar ? 0 : sized(TOUCH))}>
        <ListPage
          load={series}
          idOf={idOf}
          columns={getLayout() === 'phone' ? 3 : 4}
          gap={16}
          empty={t.empty}
          quiet={<QuietPoster />}
          renderItem={({ item }) => <SeriesTile series={item} />}
        />
      </TopTabBarInsetContext>
      {!bar && (
        <View style={[styles.top, { paddingTop: top }, fade]}>
          <IconButton icon="back" label={t.back} onPress={back} style={styles.back} />
        </View>
      )}
    </View>
  );
}

/** Fades out the posters that scroll away beneath the bar. */
const fade = verticalGradient([colors.page, given('rgba(255,253,248,0)')], [0.6, 1]);

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  back: { width: sized(TOUCH), height: sized(TOUCH) },
});

import { StyleSheet, View } from 'react-native';
import { useContentWidth } from '@/core/kit/page/frame';
import { ListPage } from '@/core/kit/page/ListPage';
import { Section } from '@/core/kit/Section';
import { space } from '@/core/kit/theme';
import { useList } from '@/core/loading';
import { getLayout } from '@/core/state';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { PosterTile } from '@/shared/shortVideos/PosterTile';
import { episodeLabel } from '@/shared/shortVideos/rules';
import { idOf, readCulture, type ZivraViewChinaRecord } from './records';
import { texts } from './texts';
import { Heading, WithClose } from './Top';

/** The platform's series on culture, each with all of its videos. */
export default function CultureList() {
  const series = useList({ request: { path: ['zivra_view_china'] }, read: readCulture, idOf });
  const t = useTexts(texts);
  return (
    <WithClose>
      <ListPage
        load={series}
        idOf={idOf}
        gap={40}
        header={<Heading />}
        empty={t.empty}
        renderItem={({ item }) => <CultureSeriesItem series={item.short_video_comp} />}
      />
    </WithClose>
  );
}

function CultureSeriesItem({ series }: { series: ZivraViewChinaRecord['short_video_comp'] }) {
  const language = useLanguage();
  const columns = getLayout() === 'phone' ? 3 : 4;
  const width = Math.floor((useContentWidth() - (columns - 1) * space[12]) / columns);
  return (
    <Section title={localized(series, 'title', language)}>
      <View style={styles.videos}>
        {series.short_videos.map((video, position) => (
          <View key={position} style={{ width }}>
            <PosterTile
              cover={video.cover}
              title={episodeLabel(series, video, position, language)}
              onPress={() => openContent('series', { ...series, episode_index: position })}
            />
          </View>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  videos: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space[12], rowGap: space[16] },
});

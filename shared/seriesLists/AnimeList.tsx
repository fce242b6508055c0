import { ListPage } from '@/core/kit/page/ListPage';
import { useList } from '@/core/loading';
import { getLayout } from '@/core/state';
import { localized, useLanguage } from '@/core/state/language';
import { QuietPoster } from '@/shared/shortVideos/PosterTile';
import { SeriesTile } from '@/shared/shortVideos/SeriesTile';
import { idOf, readAnime } from './records';
import { Heading, WithClose } from './Top';

/** The list of anime series. Those that have an episode can be watched. */
export default function AnimeList() {
  const series = useList({ request: { path: ['zivra_anime'] }, read: readAnime, idOf });
  const language = useLanguage();
  return (
    <WithClose>
      <ListPage
        load={series}
        idOf={idOf}
        columns={getLayout() === 'phone' ? 3 : 4}
        gap={16}
        header={<Heading />}
        quiet={<QuietPoster />}
        renderItem={({ item }) => (
          <SeriesTile
            series={item.short_video_comp}
            note={localized(item.comp_type, 'type_text', language)}
          />
        )}
      />
    </WithClose>
  );
}

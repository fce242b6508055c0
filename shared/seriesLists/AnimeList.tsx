import selfMadeCht from '@/assets/pictures/badges/self-made-cht.svg';
import selfMadeEng from '@/assets/pictures/badges/self-made-eng.svg';
import selfMade from '@/assets/pictures/badges/self-made.svg';
import { showAlert } from '@/core/kit/overlay';
import { ListPage } from '@/core/kit/page/ListPage';
import { useList } from '@/core/loading';
import { getLayout } from '@/core/state';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { openSeries } from '@/shared/shortVideos/openSeries';
import { PosterTile } from '@/shared/shortVideos/PosterTile';
import { idOf, readAnime, type ZivraAnimeRecord } from './records';
import { texts } from './texts';
import { Heading, WithClose } from './Top';

const badges = { CHS: selfMade, CHT: selfMadeCht, ENG: selfMadeEng };

/** The platform's anime series; those that have an episode by now can be watched. */
export default function AnimeList() {
  const series = useList({ request: { path: ['zivra_anime'] }, read: readAnime, idOf });
  const language = useLanguage();
  const t = useTexts(texts);

  function open({ short_video_comp }: ZivraAnimeRecord) {
    if (short_video_comp.video_count > 0) openSeries(short_video_comp);
    else void showAlert({ title: t.title, message: t.inProduction, buttons: [t.ok] });
  }

  return (
    <WithClose>
      <ListPage
        load={series}
        idOf={idOf}
        columns={getLayout() === 'phone' ? 3 : 4}
        gap={16}
        header={<Heading />}
        renderItem={({ item }) => (
          <PosterTile
            cover={item.short_video_comp.cover}
            title={localized(item.short_video_comp, 'title', language)}
            note={localized(item.comp_type, 'type_text', language)}
            badge={item.short_video_comp.made_by_self ? badges[language] : undefined}
            onPress={() => open(item)}
          />
        )}
      />
    </WithClose>
  );
}

import selfMadeCht from '@/assets/pictures/badges/self-made-cht.svg';
import selfMadeEng from '@/assets/pictures/badges/self-made-eng.svg';
import selfMade from '@/assets/pictures/badges/self-made.svg';
import { showAlert } from '@/core/kit/overlay';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { openSeries } from './openSeries';
import { PosterTile } from './PosterTile';
import type { ShortVideoCompRecord } from './records';
import { listTexts } from './texts';

const badges = { CHS: selfMade, CHT: selfMadeCht, ENG: selfMadeEng };

/** A series in a grid. It opens once it has an episode. */
export function SeriesTile({ series, note }: { series: ShortVideoCompRecord; note?: string }) {
  const language = useLanguage();
  const t = useTexts(listTexts);
  return (
    <PosterTile
      cover={series.cover}
      title={localized(series, 'title', language)}
      note={note}
      badge={series.made_by_self ? badges[language] : undefined}
      onPress={() =>
        series.video_count > 0
          ? openSeries(series)
          : void showAlert({ title: t.title, message: t.inProduction, buttons: [t.ok] })
      }
    />
  );
}

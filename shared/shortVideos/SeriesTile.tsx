import selfMadeCht from '@/assets/pictures/badges/self-made-cht.svg';
import selfMadeEng from '@/assets/pictures/badges/self-made-eng.svg';
import selfMade from '@/assets/pictures/badges/self-made.svg';
import { announcer } from '@/core/kit/announcer';
import { localized, useLanguage } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { PosterTile } from './PosterTile';
import type { ShortVideoCompRecord } from './records';
import { listTexts } from './texts';

const { words, say } = announcer(listTexts);

const badges = { CHS: selfMade, CHT: selfMadeCht, ENG: selfMadeEng };

/** A series as a tile of a grid. It can be opened once it has an episode. */
export function SeriesTile({ series, note }: { series: ShortVideoCompRecord; note?: string }) {
  const language = useLanguage();
  return (
    <PosterTile
      cover={series.cover}
      title={localized(series, 'title', language)}
      note={note}
      badge={series.made_by_self ? badges[language] : undefined}
      onPress={() =>
        series.video_count > 0 ? openContent('series', series) : void say(words().inProduction)
      }
    />
  );
}

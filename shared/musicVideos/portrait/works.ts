import { localized, type Titled } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { albumTitle } from '@/shared/albums/albumTitle';
import { openContent } from '@/shared/content/openContent';
import type { MusicVideoRecord } from '../records';

interface Work {
  key: string;
  title: string;
  open: () => void;
}

/** Everything that belongs to a video, each with its title and the way to it. */
export function worksOf(video: MusicVideoRecord, language: Language): Work[] {
  const {
    related_music_package: pack,
    ost,
    related_score: score,
    related_book: book,
    related_article: article,
    related_animation: animation,
    related_music_video: next,
  } = video;
  const title = (work: Titled) => localized(work, 'title', language);
  return [
    pack && {
      key: 'package',
      title: title(pack),
      open: () => openContent('musicPackage', pack),
    },
    ost && {
      key: 'album',
      title: albumTitle(ost, language),
      open: () => openContent('album', ost),
    },
    score && {
      key: 'score',
      title: title(score),
      open: () => openContent('score', score),
    },
    book && {
      key: 'book',
      title: localized(book, 'title', language),
      open: () => openContent('book', book),
    },
    article && {
      key: 'article',
      title: title(article),
      open: () => openContent('article', article),
    },
    animation && {
      key: 'animation',
      title: albumTitle(animation, language),
      open: () => openContent('animation', animation),
    },
    next && {
      key: 'video',
      title: title(next),
      open: () => openContent('musicVideo', next),
    },
  ].filter((work) => work !== undefined);
}

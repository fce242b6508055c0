import { openRoute } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { exactInChinese, exactText } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { albumTitle } from '@/shared/albums/albumTitle';
import type { MusicVideoRecord } from '../records';

interface Work {
  key: string;
  title: string;
  open: () => void;
}

/** Everything that belongs to a video, each with its title and the way to it. */
export function worksOf(video: MusicVideoRecord, language: Language): Work[] {
  const bar = getLayout() === 'tablet' ? { immersiveTopBar: true } : {};
  const {
    related_music_package: pack,
    ost,
    related_score: score,
    related_book: book,
    related_article: article,
    related_animation: animation,
    related_music_video: next,
  } = video;
  const title = (work: object) => exactInChinese(work, 'title', language);
  return [
    pack && {
      key: 'package',
      title: title(pack),
      open: () => openRoute('MusicPackage', { id: pack.music_package_id, ...bar }),
    },
    ost && {
      key: 'album',
      title: albumTitle(ost, language),
      open: () => openRoute('Album', { id: ost.album_id, ...bar }),
    },
    score && {
      key: 'score',
      title: title(score),
      open: () => openRoute('Score', { id: score.score_id, ...bar }),
    },
    book && {
      key: 'book',
      title: exactText(book, 'title', language),
      open: () => openRoute('Book', { id: book.book_id, ...bar }),
    },
    article && {
      key: 'article',
      title: title(article),
      open: () => openRoute('Article', { id: article.article_id, ...bar }),
    },
    animation && {
      key: 'animation',
      title: albumTitle(animation, language),
      open: () => openRoute('Animation', { id: animation.animation_id, ...bar }),
    },
    next && {
      key: 'video',
      title: title(next),
      open: () => openRoute('MusicVideo', { id: next.music_video_id }),
    },
  ].filter((work) => work !== undefined);
}

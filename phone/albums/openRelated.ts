import { openRoute } from '@/core/navigation';
import type { RelatedActions } from '@/shared/albums/Related';

/** The pages of what belongs to an album. */
export const openRelated: RelatedActions = {
  videoComp: ({ short_video_comp_id: id, orientation, title, title_cht, title_eng }) =>
    orientation === 1
      ? openRoute('PortraitShortVideoComp', { id, initPage: 0 })
      : openRoute('LandscapeShortVideoComp', { id, initPage: 0, title, title_cht, title_eng }),
  product: ({ product_id: id }) => openRoute('Product', { id }),
  theme: ({ theme_id: id }) => openRoute('Theme', { id }),
  musicVideo: ({ music_video_id: id, title, title_cht, title_eng }) =>
    openRoute('MusicVideo', { id, title, title_cht, title_eng }),
  article: ({ article_id: id }) => openRoute('Article', { id }),
  score: ({ score_id: id, title, title_cht, title_eng }) =>
    openRoute('Score', { id, title, title_cht, title_eng }),
};

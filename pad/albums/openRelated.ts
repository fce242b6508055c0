import { openRoute } from '@/core/navigation';
import { openMusicVideo, openProduct, openShortVideoComp } from '@/pad/shell/openPages';
import type { RelatedActions } from '@/shared/albums/Related';

const immersiveTopBar = true;

/** The pages of what belongs to an album. */
export const openRelated: RelatedActions = {
  videoComp: ({ short_video_comp_id: id, orientation, title, title_cht, title_eng }) =>
    orientation === 1
      ? openShortVideoComp('PortraitShortVideoComp', { id, initPage: 0 })
      : openShortVideoComp('LandscapeShortVideoComp', {
          id,
          initPage: 0,
          title,
          title_cht,
          title_eng,
        }),
  product: ({ product_id: id }) => openProduct({ id }),
  theme: ({ theme_id: id }) => openRoute('Theme', { id, immersiveTopBar }),
  musicVideo: ({ music_video_id: id }) => openMusicVideo({ id }),
  article: ({ article_id: id }) => openRoute('Article', { id, immersiveTopBar }),
  score: ({ score_id: id, title, title_cht }) =>
    openRoute('Score', { id, title, title_cht, immersiveTopBar }),
};

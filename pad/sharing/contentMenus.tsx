import { dispatch } from '@/core/state';
import {
  setAnimationMenuVisible,
  setArticleMenuVisible,
  setMusicVideoMenuVisible,
} from '@/core/state/actions';
import { localized, useLanguage, type Titled } from '@/core/state/language';
import { askLoginTexts } from '@/pad/account/askLoginTexts';
import { ContentMenu } from './ContentMenu';
import { FavoriteContentMenu, type FavoriteCallbacks } from './FavoriteContentMenu';

interface Favorable {
  in_favorites?: boolean;
  cover?: string;
}

interface MusicVideoMenuProps extends FavoriteCallbacks {
  music_video: (Favorable & Titled & { music_video_id: number }) | undefined;
}

export function MusicVideoMenuComponent({ music_video, ...callbacks }: MusicVideoMenuProps) {
  return (
    <FavoriteContentMenu
      {...callbacks}
      kind="musicVideo"
      record={music_video}
      title={localized(music_video, 'title', useLanguage())}
      flag="music_video_menu_visible"
      onClose={() => dispatch(setMusicVideoMenuVisible(false))}
    />
  );
}

interface AnimationMenuProps extends FavoriteCallbacks {
  animation: (Favorable & { animation_id: number; chinese_title: string }) | undefined;
}

export function AnimationMenuComponent({ animation, ...callbacks }: AnimationMenuProps) {
  return (
    <FavoriteContentMenu
      {...callbacks}
      kind="animation"
      record={animation}
      title={animation?.chinese_title ?? ''}
      loginTexts={askLoginTexts}
      flag="animation_menu_visible"
      onClose={() => dispatch(setAnimationMenuVisible(false))}
    />
  );
}

export function ArticleMenuComponent({ article }: { article: { article_id: number } | undefined }) {
  return (
    <ContentMenu
      kind="article"
      record={article}
      flag="article_menu_visible"
      onClose={() => dispatch(setArticleMenuVisible(false))}
    />
  );
}

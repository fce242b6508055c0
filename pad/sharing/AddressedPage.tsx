import { useState } from 'react';
import AddressedContent from '@/shared/sharing/AddressedContent';
import { AnimationMenuComponent, MusicVideoMenuComponent } from './contentMenus';

/** A content page that isn't built, with the menu that its header opens. */
export default function AddressedPage() {
  const [in_favorites, setFavorite] = useState(false);
  const callbacks = {
    favoriteCallback: () => setFavorite(true),
    cancelFavoriteCallback: () => setFavorite(false),
  };
  return (
    <AddressedContent
      drawMenu={(kind, { id, title }) => {
        if (kind === 'animation') {
          const animation = { animation_id: id, chinese_title: title, in_favorites };
          return <AnimationMenuComponent animation={animation} {...callbacks} />;
        }
        const video = { music_video_id: id, title, in_favorites };
        return <MusicVideoMenuComponent music_video={video} {...callbacks} />;
      }}
    />
  );
}

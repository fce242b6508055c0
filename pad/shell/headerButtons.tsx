import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '@/core/kit/Icon';
import { IconButton } from '@/core/kit/IconButton';
import { colors } from '@/core/kit/theme';
import { usePageParams, usePublished } from '@/core/navigation';
import { dispatch, useAppState } from '@/core/state';
import {
  setAnimationMenuVisible,
  setArticleMenuVisible,
  setMusicVideoMenuVisible,
  setProfileMenuVisible,
} from '@/core/state/actions';
import { useTexts } from '@/core/state/language';
import { showCode } from '@/shared/sharing/share';
import { headerTexts } from './texts';

interface HeaderButtonProps {
  icon: IconName;
  size: number;
  label: keyof typeof headerTexts;
  color?: string;
  onPress: () => void;
}

function HeaderButton({ label, ...button }: HeaderButtonProps) {
  const texts = useTexts(headerTexts);
  return <IconButton {...button} label={texts[label]} strokeWidth={1.9} style={styles.button} />;
}

interface MenuButtonProps {
  color?: string;
  open: () => void;
}

const MenuButton = ({ color, open }: MenuButtonProps) => (
  <HeaderButton icon="more" size={22} label="more" color={color} onPress={open} />
);

export const AnimationRightButton = () => (
  <MenuButton open={() => dispatch(setAnimationMenuVisible(true))} />
);

export const MusicVideoRightButton = () => (
  <MenuButton color={colors.paper} open={() => dispatch(setMusicVideoMenuVisible(true))} />
);

export const ArticleRightButton = () => (
  <MenuButton open={() => dispatch(setArticleMenuVisible(true))} />
);

/** The menu button of a profile, which disappears on the listener's own one. */
export function ProfileRightButton() {
  const { username } = usePageParams('Profile');
  const isOwn = useAppState(
    ({ my_profile: { id, user } }) => id > -1 && user.username === username,
  );
  const [wasOwn, setWasOwn] = useState(isOwn);
  if (isOwn && !wasOwn) setWasOwn(true);
  return !wasOwn && <MenuButton open={() => dispatch(setProfileMenuVisible(true))} />;
}

interface SharedPage {
  id: number;
  shortVideoId: number;
  initPage: number;
  sourceType: string;
}

/** `share` gets what the page shows at the moment, which may be another episode than at first. */
function ShareButton({
  share,
  color,
}: {
  share: (page: Partial<SharedPage>) => void;
  color?: string;
}) {
  const opened = usePageParams();
  const shown = usePublished<Partial<SharedPage>>('shared');
  return (
    <HeaderButton
      icon="share"
      size={20}
      label="share"
      color={color}
      onPress={() => share({ ...opened, ...shown })}
    />
  );
}

export const ThemeRightButton = () => (
  <ShareButton share={({ id }) => showCode('theme', { theme_id: id })} />
);

export const LandscapeShortVideoCompHeaderRight = () => (
  <ShareButton
    color={colors.paper}
    share={({ id, shortVideoId = -1, sourceType }) =>
      sourceType === 'musicvideo'
        ? showCode('musicVideo', { music_video_id: id })
        : showCode('shortVideo', { short_video_comp_id: id, short_video_id: shortVideoId })
    }
  />
);

export const ZivraMovieDetailHeaderRight = () => (
  <ShareButton
    share={({ id, initPage = 0 }) => showCode('film', { zivra_movie_id: id, episode: initPage })}
  />
);

const styles = StyleSheet.create({ button: { paddingHorizontal: 15, paddingVertical: 10 } });

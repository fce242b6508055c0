import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { settings } from '@/core/device/settings';
import { Icon, type IconName } from '@/core/kit/Icon';
import { usePageParams, usePublished } from '@/core/navigation';
import { dispatch, getState, useAppState } from '@/core/state';
import {
  setAnimationMenuVisible,
  setArticleMenuVisible,
  setMusicVideoMenuVisible,
  setProfileMenuVisible,
  setShareModal,
} from '@/core/state/actions';
import { useTexts } from '@/core/state/language';
import { sharedPaths, shareLink } from './shareLink';
import { headerTexts } from './texts';

interface HeaderButtonProps {
  icon: IconName;
  size: number;
  label: keyof typeof headerTexts;
  color?: string;
  onPress: () => void;
}

function HeaderButton({ icon, size, label, color, onPress }: HeaderButtonProps) {
  const texts = useTexts(headerTexts);
  return (
    <Pressable
      role="button"
      aria-label={texts[label]}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name={icon} size={size} color={color} strokeWidth={1.9} />
    </Pressable>
  );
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
  <MenuButton color="white" open={() => dispatch(setMusicVideoMenuVisible(true))} />
);

export const ArticleRightButton = () => (
  <MenuButton open={() => dispatch(setArticleMenuVisible(true))} />
);

/** There is nothing to do with one's own profile, so once it is known as such it has no menu. */
export function ProfileRightButton() {
  const { username } = usePageParams<{ username: string }>();
  const isOwn = useAppState(
    ({ my_profile: { id, user } }) => id > -1 && user.username === username,
  );
  const [wasOwn, setWasOwn] = useState(isOwn);
  if (isOwn && !wasOwn) setWasOwn(true);
  return !wasOwn && <MenuButton open={() => dispatch(setProfileMenuVisible(true))} />;
}

type SharedParams = { id: string; shortVideoId: string | number; initPage: string | number };

function ShareButton({ page, color }: { page: keyof typeof sharedPaths; color?: string }) {
  const opened = usePageParams<SharedParams>();
  /** What the page shows by now, such as another episode than the one it was opened on. */
  const shown = usePublished<Partial<SharedParams>>('shared');
  const share = () => {
    const params = { ...opened, ...shown };
    const link = shareLink({
      site: settings.mobileSite,
      path: sharedPaths[page](params),
      id: params.id,
      profileId: getState().my_profile.id,
      time: Date.now(),
    });
    dispatch(setShareModal(true, link));
  };
  return <HeaderButton icon="share" size={20} label="share" color={color} onPress={share} />;
}

export const ThemeRightButton = () => <ShareButton page="Theme" />;

export const LandscapeShortVideoCompHeaderRight = () => (
  <ShareButton page="LandscapeShortVideoComp" color="white" />
);

export const ZivraMovieDetailHeaderRight = () => <ShareButton page="ZivraMovieDetail" />;

const styles = StyleSheet.create({
  button: { paddingHorizontal: 15, paddingVertical: 10 },
  pressed: { opacity: 0.5 },
});

import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { TOUCH } from '@/core/kit/theme';
import { usePageFocus, usePageParams } from '@/core/navigation';
import { RowContext } from '@/core/navigation/row';
import { dispatch, useAppState } from '@/core/state';
import { setProfileMenuVisible } from '@/core/state/actions';
import { ProfileRightButton } from '@/pad/shell/headerButtons';
import { ProfilePage } from '@/shared/profiles/page/ProfilePage';
import { ShieldMenu } from '@/shared/profiles/page/ShieldMenu';
import { useProfile } from '@/shared/profiles/page/useProfile';
import { useWorks, Works } from './Works';

const closeMenu = () => void dispatch(setProfileMenuVisible(false));

export default function Profile() {
  const { username } = usePageParams('Profile');
  const profile = useProfile(username);
  const works = useWorks(profile.record?.is_removed === false ? username : undefined);
  const model = {
    ...profile,
    refresh: async () => void (await Promise.all([profile.refresh(), works.refresh()])),
  };
  const hasHeader = Boolean(use(RowContext).header);
  const top = useTopTabBarInset();
  const isAsked = useAppState((state) => state.profile_menu_visible === true);
  const isMenuOpen = usePageFocus() && isAsked;

  // Closes the menu when the page is left, as the next page would show it open.
  useEffect(() => (isMenuOpen ? closeMenu : undefined), [isMenuOpen]);

  return (
    <>
      <ShieldMenu
        model={model}
        visible={isMenuOpen}
        onClose={closeMenu}
        offset={hasHeader ? 0 : top + TOUCH}
      />
      <ProfilePage model={model}>
        <Works {...works} />
      </ProfilePage>
      {!hasHeader && (
        <View style={[styles.more, { top }]}>
          <ProfileRightButton />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ more: { position: 'absolute', right: 0 } });

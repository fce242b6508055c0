import { usePageParams, usePublish, usePublished } from '@/core/navigation';
import { ProfilePage } from '@/shared/profiles/page/ProfilePage';
import { ShieldMenu } from '@/shared/profiles/page/ShieldMenu';
import { useProfile } from '@/shared/profiles/page/useProfile';

export default function Profile() {
  const model = useProfile(usePageParams('Profile').username);
  const publish = usePublish();
  const isMenuOpen = usePublished<boolean>('isMenuOpen') ?? false;
  return (
    <>
      <ShieldMenu
        model={model}
        visible={isMenuOpen}
        onClose={() => publish({ isMenuOpen: false })}
      />
      <ProfilePage model={model} />
    </>
  );
}

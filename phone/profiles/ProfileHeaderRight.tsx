import { IconButton } from '@/core/kit/IconButton';
import { scale } from '@/core/kit/scale';
import { usePageParams, usePublish } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { shieldTexts } from '@/shared/profiles/texts';

/** The menu button on another user's profile. */
export default function ProfileHeaderRight() {
  const { more } = useTexts(shieldTexts);
  const publish = usePublish();
  const { username } = usePageParams('Profile');
  const isOwn = useAppState(
    ({ my_profile: { id, user } }) => id >= 0 && user.username === username,
  );
  return (
    !isOwn && (
      <IconButton
        icon="more"
        size={20}
        label={more}
        onPress={() => publish({ isMenuOpen: true })}
        style={{ paddingHorizontal: scale(15), paddingVertical: scale(10) }}
      />
    )
  );
}

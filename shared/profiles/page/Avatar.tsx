import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Image } from '@/core/kit/Image';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { offerToSave } from '@/shared/gallery/offerToSave';
import type { KnownPerson } from '../records';
import { pageAvatarTexts, profileTexts } from '../texts';
import { useAvatar } from '../useAvatar';

interface AvatarProps {
  person: KnownPerson;
  isEditing: boolean;
}

/** The picture of a profile, framed for members: to be looked at, and changed while editing. */
export function Avatar({ person, isEditing }: AvatarProps) {
  const t = useTexts(profileTexts);
  const choose = useAvatar({ isToldOfSuccess: true, texts: pageAvatarTexts });
  const [isViewed, setViewed] = useState(false);
  const { photo, avatar_pendant: frame } = person;
  const isMember = person.is_vip || (info.layout === 'phone' && person.is_music_vip);

  return (
    <>
      <Pressable
        role="button"
        aria-label={isEditing ? t.changeAvatar : t.showAvatar}
        onPress={() => (isEditing ? void choose() : setViewed(true))}
        style={({ pressed }) => [styles.avatar, pressed && styles.pressed]}
      >
        <ReloadableImage source={photo} style={styles.photo} />
        {isEditing && (
          <View style={styles.camera}>
            <Icon name="camera" size={sizes.camera} color={colors.paper} />
          </View>
        )}
        {!isEditing && isMember && !!frame && <Image source={frame} style={styles.frame} />}
      </Pressable>
      <ImageViewer
        images={[photo]}
        index={isViewed ? 0 : undefined}
        onClose={() => setViewed(false)}
        onLongPress={(image) => void offerToSave(image)}
      />
    </>
  );
}

const sizes = given({
  photo: sized(100),
  camera: sized(36),
  frame: { width: sized((140 * 115) / 129), height: sized(140) },
  aboveFrame: sized(30),
});

const disc = { width: sizes.photo, height: sizes.photo, borderRadius: sizes.photo / 2 };

const styles = StyleSheet.create({
  avatar: { ...disc, marginTop: sizes.aboveFrame },
  pressed: { opacity: 0.8 },
  photo: disc,
  frame: {
    position: 'absolute',
    top: -sizes.aboveFrame,
    left: (sizes.photo - sizes.frame.width) / 2,
    ...sizes.frame,
  },
  camera: {
    ...disc,
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.veil,
  },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { photos } from '@/core/device/photos';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Image } from '@/core/kit/Image';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { showActionSheet, showAlert } from '@/core/kit/overlay';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { useTexts, type Texts } from '@/core/state/language';
import type { KnownPerson } from '../records';
import { pageAvatarTexts, profileTexts } from '../texts';
import { useAvatar } from '../useAvatar';

const texts = {
  show: profileTexts.showAvatar,
  change: profileTexts.changeAvatar,
  save: ['保存图片', '保存圖片', 'Save Image'],
  cancel: ['取消', '取消', 'Cancel'],
  saved: ['保存成功', '保存成功', 'Saved successfully'],
} satisfies Texts;

interface AvatarProps {
  person: KnownPerson;
  isEditing: boolean;
}

/** The picture of a profile, framed for members: to be looked at, and changed while editing. */
export function Avatar({ person, isEditing }: AvatarProps) {
  const t = useTexts(texts);
  const choose = useAvatar({ isToldOfSuccess: true, texts: pageAvatarTexts });
  const [isViewed, setViewed] = useState(false);
  const { photo, avatar_pendant: frame } = person;
  const isMember = person.is_vip || (info.layout === 'phone' && person.is_music_vip);

  async function offerToSave() {
    const pressed = await showActionSheet({ items: [t.save], cancelText: t.cancel });
    if (pressed !== 0) return;
    const isSaved = await photos.save(photo).then(
      () => true,
      () => false,
    );
    if (isSaved) void showAlert({ message: t.saved });
  }

  return (
    <>
      <Pressable
        role="button"
        aria-label={isEditing ? t.change : t.show}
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
        onLongPress={() => void offerToSave()}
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

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { IconButton } from '@/core/kit/IconButton';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { usePublished } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';
import { getStarOpacity, star, starGold } from './star';

const texts = {
  add: ['收藏', '收藏', 'Add to favorites'],
  remove: ['取消收藏', '取消收藏', 'Remove from favorites'],
  share: ['分享', '分享', 'Share'],
} satisfies Texts;

interface HeaderButtonsProps {
  /** Left out until there is something to share. */
  onShare?: () => void;
  /** Whether the star fades when the page scrolls; left out where the whole header does. */
  fades?: boolean;
  /** A menu that the share button opens. */
  children?: ReactNode;
}

/** The star and the share button above some content. */
export function HeaderButtons({ onShare, fades = true, children }: HeaderButtonsProps) {
  const t = useTexts(texts);
  const isFavorite = usePublished<boolean>('isFavorite') ?? false;
  const changeFavorite = usePublished<() => void>('changeFavorite');
  const scrollOffset = usePublished<number>('scrollOffset');
  const opacity = fades ? getStarOpacity(scrollOffset) : 1;
  return (
    <View style={styles.buttons}>
      <Pressable
        role="button"
        aria-label={isFavorite ? t.remove : t.add}
        aria-pressed={isFavorite}
        disabled={!changeFavorite || opacity === 0}
        onPress={changeFavorite}
        style={({ pressed }) => [styles.star, { opacity: pressed ? opacity / 2 : opacity }]}
      >
        <Icon
          path={star}
          size={sized(20)}
          color={isFavorite ? starGold : colors.ink}
          filled={isFavorite}
        />
      </Pressable>
      <IconButton
        icon="share"
        label={t.share}
        size={19}
        color={colors.inkSoft}
        onPress={onShare}
        disabled={!onShare}
        style={styles.share}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center' },
  star: { paddingLeft: sized(20), paddingRight: sized(7.5), paddingVertical: sized(10) },
  share: { paddingLeft: sized(7.5), paddingRight: sized(15), paddingVertical: sized(10) },
});

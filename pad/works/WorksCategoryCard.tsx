import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { Image } from '@/core/kit/Image';
import { Pressable } from '@/core/kit/Pressable';
import { PlainText } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { Tag } from './Tag';

interface WorksCategoryCardProps {
  title: string;
  subtitle: string;
  tag: string;
  cover?: string;
  /** Colours shown in place of a missing cover, from top to bottom. */
  gradient: readonly [string, string];
  width: number;
  height: number;
  onPress: () => void;
}

/** A card that leads to one kind of works. */
export function WorksCategoryCard({
  title,
  subtitle,
  tag,
  cover,
  gradient,
  width,
  height,
  onPress,
}: WorksCategoryCardProps) {
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={onPress}
      style={({ pressed }) => [styles.card, { width, height }, pressed && styles.pressed]}
    >
      <View style={[styles.picture, verticalGradient([...gradient], [0, 1])]}>
        {cover !== undefined && <Image source={cover} style={styles.cover} />}
        <View style={styles.shade} />
        <Tag text={tag} style={styles.tag} />
      </View>
      <View style={styles.footer}>
        <PlainText look="heading" numberOfLines={1}>
          {title}
        </PlainText>
        <PlainText look="note" ink="faint" numberOfLines={1}>
          {subtitle}
        </PlainText>
      </View>
    </Pressable>
  );
}

const shade = given(['rgba(0,0,0,0)', 'rgba(0,0,0,0.25)']);

const styles = StyleSheet.create({
  card: { ...levels.card, overflow: 'hidden' },
  pressed: { opacity: 0.86 },
  picture: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  shade: { ...StyleSheet.absoluteFill, ...verticalGradient(shade, [0, 1]) },
  tag: { position: 'absolute', top: space[16], left: space[16], backgroundColor: colors.paper },
  footer: { minHeight: 72, justifyContent: 'center', paddingHorizontal: space[16] },
});

import { Pressable, StyleSheet, View } from 'react-native';
import { verticalGradient } from '@/core/kit/gradient';
import { Image } from '@/core/kit/Image';
import { PlainText } from '@/core/kit/Text';
import { colors, shadows } from '@/core/kit/theme';

interface WorksCategoryCardProps {
  title: string;
  subtitle: string;
  tag: string;
  cover?: string;
  /** What shows in the cover's place, from top to bottom. */
  gradient: readonly [string, string];
  width: number;
  height: number;
  onPress: () => void;
}

/** The way to one kind of works. */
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
        <PlainText style={styles.tag}>{tag}</PlainText>
      </View>
      <View style={styles.footer}>
        <PlainText numberOfLines={1} style={styles.title}>
          {title}
        </PlainText>
        <PlainText numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </PlainText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 20,
    backgroundColor: colors.paper,
    boxShadow: shadows.raised,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.86 },
  picture: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  shade: {
    ...StyleSheet.absoluteFill,
    ...verticalGradient(['rgba(0,0,0,0)', 'rgba(0,0,0,0.25)'], [0, 1]),
  },
  tag: {
    position: 'absolute',
    top: 16,
    left: 16,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 11,
    backgroundColor: 'rgba(255,255,255,0.92)',
    fontSize: 12,
    lineHeight: 15,
    color: colors.ink,
    overflow: 'hidden',
  },
  footer: { minHeight: 72, justifyContent: 'center', paddingHorizontal: 18, paddingVertical: 12 },
  title: { fontSize: 18, lineHeight: 25, fontWeight: 'bold', color: colors.ink },
  subtitle: { marginTop: 2, fontSize: 13, lineHeight: 18, color: colors.inkFaint },
});

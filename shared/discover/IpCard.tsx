import type { ReactNode } from 'react';
import { View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/core/kit/Text';
import { FixedPressable } from '@/core/kit/touchables';
import { IpCover } from './IpCover';
import type { IpRecord } from './records';
import { useIpWords } from './useIpWords';

interface IpCardProps {
  ip: IpRecord;
  source: string | null | undefined;
  signSize: number;
  subtitleLines: number;
  onPress: () => void;
  /** Shown behind the words. */
  end?: ReactNode;
  styles: {
    card: StyleProp<ViewStyle>;
    pressed: StyleProp<ViewStyle>;
    cover: StyleProp<ImageStyle>;
    words: StyleProp<ViewStyle>;
  };
}

/** A card that leads to a story or place. */
export function IpCard(props: IpCardProps) {
  const { ip, source, signSize, subtitleLines, onPress, end, styles } = props;
  const { title, subtitle, label } = useIpWords(ip);
  return (
    <FixedPressable
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <IpCover ip={ip} source={source} signSize={signSize} style={styles.cover} />
      <View style={styles.words}>
        <Text look="heading" numberOfLines={1}>
          {title}
        </Text>
        {subtitle !== '' && (
          <Text look="note" ink="soft" numberOfLines={subtitleLines}>
            {subtitle}
          </Text>
        )}
      </View>
      {end}
    </FixedPressable>
  );
}

import { StyleSheet, View } from 'react-native';
import { Image } from '@/core/kit/Image';
import type { ImageSource } from '@/core/kit/images';
import { Button } from '@/core/kit/Button';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';

interface EmptyProps {
  picture: ImageSource;
  text: string;
  link: string;
  onPress: () => void;
}

/** Shown in place of an empty list of favourites, with a link to where one finds some. */
export const Empty = ({ picture, text, link, onPress }: EmptyProps) => (
  <View style={styles.empty}>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <Text look="body" ink="faint">
      {text}
    </Text>
    <Button isSmall kind="quiet" label={link} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: space[12], paddingVertical: space[16] },
  picture: { width: sized(180), height: sized(72) },
});

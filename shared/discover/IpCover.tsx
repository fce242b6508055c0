import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import musicCard from '@/assets/pictures/discover/music-card.svg';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { colors } from '@/core/kit/theme';
import type { IpRecord } from './records';

interface IpCoverProps {
  ip: IpRecord;
  source: string | null | undefined;
  /** Size of the sign that music cards show when they have no cover. */
  signSize: number;
  style: StyleProp<ViewStyle>;
}

/** An entry's picture. Without one, the music cards show their sign. */
export function IpCover({ ip, source, signSize, style }: IpCoverProps) {
  const isSign = !source && ip.screen_name === 'MusicCards';
  return (
    <View style={[styles.cover, isSign && styles.signGround, style]}>
      {isSign ? (
        <Image source={musicCard} style={{ width: signSize, height: signSize }} />
      ) : (
        <ReloadableImage source={source} style={styles.picture} />
      )}
    </View>
  );
}

const signGround = given('#f1eadd');

const styles = StyleSheet.create({
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.mist,
  },
  signGround: { backgroundColor: signGround },
  picture: { width: '100%', height: '100%' },
});

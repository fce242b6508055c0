import { StyleSheet } from 'react-native';
import { Image } from '@/core/kit/Image';

export const CoverLight = ({ source }: { source: string }) => (
  <Image source={source} isAwaited style={styles.light} />
);

const styles = StyleSheet.create({
  light: {
    position: 'absolute',
    left: '-20%',
    top: '-20%',
    width: '140%',
    height: '130%',
    filter: 'blur(max(56px, 8vw)) saturate(1.6)',
  },
});

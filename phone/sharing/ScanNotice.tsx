import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';

const cameraSlash =
  'm2 2 20 20M7 7H4a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h16M9.5 4h5L17 7h3a2 2 0 0 1 2 2v7.5M14.121 15.121A3 3 0 1 1 9.88 10.88';

interface ScanNoticeProps {
  picture: 'camera' | 'noCamera';
  title: string;
  tip: string;
  button?: string;
  onPress?: () => void;
}

/** Stands in for the camera's picture, and says why there is none. */
export function ScanNotice({ picture, title, tip, button, onPress }: ScanNoticeProps) {
  const top = useTopInset() + scale(100);
  const shape = picture === 'camera' ? { name: 'camera' as const } : { path: cameraSlash };
  return (
    <View style={[styles.notice, { marginTop: top }]}>
      <Icon {...shape} size={scale(30)} color={colors.paper} />
      <Text look="body" ink="white" role="heading" style={styles.title}>
        {title}
      </Text>
      <Text look="body" ink="onNightSoft" style={styles.tip}>
        {tip}
      </Text>
      {button && onPress && <Button label={button} onPress={onPress} style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { width: '70%', alignSelf: 'center', alignItems: 'center' },
  title: { marginTop: space[16], textAlign: 'center', ...given({ fontSize: scale(16) }) },
  tip: { marginTop: space[8], textAlign: 'center' },
  button: { width: scale(230), height: scale(48), marginTop: scale(36) },
});

import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';

const cameraSlash =
  'm2 2 20 20M7 7H4a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h16M9.5 4h5L17 7h3a2 2 0 0 1 2 2v7.5M14.121 15.121A3 3 0 1 1 9.88 10.88';

interface ScanNoticeProps {
  picture: 'camera' | 'noCamera';
  title: string;
  tip: string;
  button?: string;
  onPress?: () => void;
}

/** Stands in the camera's place while there is no picture to show. */
export function ScanNotice({ picture, title, tip, button, onPress }: ScanNoticeProps) {
  const top = useTopInset() + scale(100);
  const shape = picture === 'camera' ? { name: 'camera' as const } : { path: cameraSlash };
  return (
    <View style={[styles.notice, { marginTop: top }]}>
      <Icon {...shape} size={scale(30)} color="white" />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.tip}>{tip}</Text>
      {button && (
        <Pressable
          role="button"
          onPress={onPress}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.buttonText}>{button}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { width: '70%', alignSelf: 'center', alignItems: 'center' },
  title: {
    marginTop: scale(18),
    fontSize: scale(16),
    lineHeight: scale(24),
    color: 'white',
    textAlign: 'center',
  },
  tip: {
    marginTop: scale(10),
    fontSize: scale(15),
    lineHeight: scale(23),
    color: '#a5aaa5',
    textAlign: 'center',
  },
  button: {
    width: scale(230),
    height: scale(48),
    marginTop: scale(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(24),
    backgroundColor: 'white',
  },
  pressed: { opacity: 0.7 },
  buttonText: { fontSize: scale(15.5), color: 'black' },
});

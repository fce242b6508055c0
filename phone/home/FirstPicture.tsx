import { StyleSheet, View } from 'react-native';
import { SafeAreaWrapper } from '@/core/kit/safeArea';
import { colors } from '@/core/kit/theme';
import { BAR_HEIGHT, Scene } from './Scene';

/** The figure of the home page, drawn at its final place while the code of the rest loads. */
export function FirstPicture() {
  return (
    <SafeAreaWrapper edges={['top']} style={styles.page}>
      <View style={styles.scene}>
        <Scene />
      </View>
    </SafeAreaWrapper>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.paper },
  scene: { alignItems: 'center', marginTop: BAR_HEIGHT },
});

import { StyleSheet, View } from 'react-native';
import { TopTabBarInsetContext } from '@/core/kit/glass/TopTabBarInset';
import { given } from '@/core/kit/given';
import { IconButton } from '@/core/kit/IconButton';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { colors, corners } from '@/core/kit/theme';
import { back } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';
import AudioDramaList from '@/shared/audioDramas/AudioDramaList';

const texts = { close: ['关闭', '關閉', 'Close'] } satisfies Texts;

export default function AudioDramas() {
  const t = useTexts(texts);
  const top = useTopInset();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <TopTabBarInsetContext value={scale(sizes.above)}>
        <AudioDramaList />
      </TopTabBarInsetContext>
      <View style={[styles.corner, { top }]}>
        <IconButton icon="close" size={20} label={t.close} onPress={back} style={styles.close} />
      </View>
    </View>
  );
}

const sizes = given({ above: 24 });

const styles = StyleSheet.create({
  page: { flex: 1 },
  corner: { position: 'absolute', right: 8 },
  close: { width: 44, height: 44, borderRadius: corners.pill, backgroundColor: colors.page },
});

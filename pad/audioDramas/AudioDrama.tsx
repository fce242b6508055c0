import { StyleSheet } from 'react-native';
import { LiquidGlassSurface } from '@/core/kit/glass/LiquidGlassSurface';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { IconButton } from '@/core/kit/IconButton';
import { usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { DetailPage } from '@/pad/shell/DetailPage';
import { headerTexts } from '@/pad/shell/texts';
import { AudioDramaPage } from '@/shared/audioDramas/AudioDramaPage';
import { TopBand } from '@/shared/audioDramas/TopBand';
import { useAudioDrama } from '@/shared/audioDramas/useAudioDramas';
import { showCode } from '@/shared/sharing/share';

export default function AudioDrama() {
  const { id, immersiveTopBar } = usePageParams('AudioDrama');
  const { share } = useTexts(headerTexts);
  const hasTopBar = useTopTabBarInset() > 0;
  const load = useAudioDrama(id);
  const onShare = () => showCode('audioDrama', { audio_drama_comp_id: id });
  const page = <AudioDramaPage load={load} />;
  if (!immersiveTopBar && !hasTopBar) return <TopBand onShare={onShare}>{page}</TopBand>;
  const button = (
    <LiquidGlassSurface style={styles.surface}>
      <IconButton icon="share" size={19} label={share} onPress={onShare} style={styles.button} />
    </LiquidGlassSurface>
  );
  return (
    <DetailPage backFades buttons={button}>
      {page}
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  surface: { marginRight: 6 },
  button: { width: 44, height: 36 },
});

import { emit } from '@/core/events';
import { IconButton } from '@/core/kit/IconButton';
import { scale } from '@/core/kit/scale';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { pageTexts } from '@/shared/shortVideos/texts';

/** The header's share button. The page itself draws the menu, over the film. */
export default function LandscapeShortVideoCompHeaderRight() {
  const t = useTexts(pageTexts);
  return (
    <IconButton
      icon="share"
      size={19}
      color={colors.paper}
      label={t.share}
      onPress={() => emit('showLandscapeShortVideoCompMenu')}
      style={{
        paddingLeft: scale(7.5),
        paddingRight: scale(15),
        paddingVertical: scale(10),
      }}
    />
  );
}

import { IconButton } from '@/core/kit/IconButton';
import { scale } from '@/core/kit/scale';
import { openRoute } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';

const texts = { skins: ['App主题', 'App主題', 'App Themes'] } satisfies Texts;

/** Leads to the skins that the app can wear. */
export const MyPageHeaderLeft = () => (
  <IconButton
    icon="sparkles"
    label={useTexts(texts).skins}
    onPress={() => openRoute('AppThemes')}
    style={{ paddingHorizontal: scale(15), paddingVertical: scale(10) }}
  />
);

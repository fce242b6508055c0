import { StyleSheet } from 'react-native';
import { IconButton } from '@/core/kit/IconButton';
import { scale } from '@/core/kit/scale';
import { openRoute } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { texts } from '@/shared/mine/texts';

/** Leads to the app's skins. @public */
export const MyPageHeaderLeft = () => (
  <IconButton
    icon="sparkles"
    label={useTexts(texts).skins}
    onPress={() => openRoute('AppThemes')}
    style={styles.button}
  />
);

const styles = StyleSheet.create({
  button: { paddingHorizontal: scale(15), paddingVertical: scale(10) },
});

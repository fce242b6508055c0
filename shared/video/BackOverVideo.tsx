import { StyleSheet } from 'react-native';
import { IconButton } from '@/core/kit/IconButton';
import { useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { back } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { playerTexts } from './texts';

/** The back button of a page that a video fills. */
export function BackOverVideo() {
  const t = useTexts(playerTexts);
  const top = useTopInset();
  return (
    <IconButton
      icon="back"
      label={t.back}
      color={colors.paper}
      size={26}
      strokeWidth={2}
      onPress={back}
      style={[styles.button, { top }]}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', left: 0, width: sized(48), height: sized(44) },
});

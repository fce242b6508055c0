import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Icon, type IconName } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { TouchableOpacity } from '@/core/kit/touchables';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { spaceTexts } from './texts';

interface TitleBarProps {
  titleWidth: number;
  onClose: () => void;
  onShare: () => void;
}

/** The track's title, between the buttons to close the player and to share the track. */
export function TitleBar({ titleWidth, onClose, onShare }: TitleBarProps) {
  const t = useTexts(spaceTexts);
  const title = useAppState((state) => state.music_title);
  return (
    <View style={styles.bar}>
      <BarButton icon="down" label={t.close} onPress={onClose} />
      <PageTitle look="heading" numberOfLines={1} style={[styles.title, { maxWidth: titleWidth }]}>
        {title}
      </PageTitle>
      <BarButton icon="share" label={t.share} onPress={onShare} />
    </View>
  );
}

interface BarButtonProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

const BarButton = ({ icon, label, onPress }: BarButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={label}
    onPress={onPress}
    style={styles.button}
  >
    <Icon name={icon} size={sized(icon === 'down' ? 26 : 21)} color={colors.ink} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: {
    height: sized(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space[8],
  },
  button: {
    width: sized(TOUCH),
    height: sized(TOUCH),
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flexShrink: 1, ...given({ fontSize: sized(17), fontWeight: 'bold' }) },
});

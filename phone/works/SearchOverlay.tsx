import { StyleSheet, View } from 'react-native';
import { Popup } from '@/core/kit/Popup';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { colors, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { SearchField } from '@/shared/search/SearchField';
import { texts } from '@/shared/search/texts';

interface SearchOverlayProps {
  visible: boolean;
  text: string;
  onChangeText: (text: string) => void;
  onSearch: () => void;
  onClose: () => void;
}

/**
 * A search field at the window's top. The rest of the window is dimmed, and a touch there closes
 * it.
 */
export function SearchOverlay({ visible, onClose, ...field }: SearchOverlayProps) {
  const words = useTexts(texts);
  const topInset = useTopInset();
  return (
    <Popup
      visible={visible}
      onClose={onClose}
      color={colors.veil}
      label={words.search}
      style={styles.window}
    >
      <View style={[styles.panel, { paddingTop: topInset + scale(8) }]}>
        <SearchField autoFocus onCancel={onClose} {...field} />
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-start', alignItems: 'stretch' },
  panel: {
    paddingBottom: space[8],
    paddingHorizontal: space.edge,
    backgroundColor: colors.paper,
  },
});

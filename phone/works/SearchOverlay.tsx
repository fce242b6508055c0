import { StyleSheet, View } from 'react-native';
import { KeyboardRoom } from '@/core/kit/KeyboardRoom';
import { Popup } from '@/core/kit/Popup';
import { useBottomInset, useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { ScrollView } from '@/core/kit/ScrollView';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { SearchField } from '@/shared/search/SearchField';
import { Suggestions } from '@/shared/search/Suggestions';
import { texts } from '@/shared/search/texts';

interface SearchOverlayProps {
  visible: boolean;
  text: string;
  onChangeText: (text: string) => void;
  onSearch: (text: string) => void;
  onClose: () => void;
}

/**
 * A search field at the window's top, with what can be searched for at a press. The rest of the
 * window is dimmed, and a touch there closes it.
 */
export function SearchOverlay({ visible, onSearch, onClose, ...field }: SearchOverlayProps) {
  const t = useTexts(texts);
  const words = useAppState((state) => state.work_search_words);
  const paddingTop = useTopInset() + scale(8);
  // However much there is to choose from, some of the window is left to touch.
  const marginBottom = useBottomInset() + scale(TOUCH);
  return (
    <Popup
      visible={visible}
      onClose={onClose}
      color={colors.veil}
      label={t.search}
      style={styles.window}
    >
      <KeyboardRoom hasFoot>
        <View style={[styles.panel, { paddingTop, marginBottom }]}>
          <View style={styles.field}>
            <SearchField
              autoFocus
              onSearch={() => onSearch(field.text)}
              onCancel={onClose}
              {...field}
            />
          </View>
          <ScrollView keyboardShouldPersistTaps="handled" alwaysBounceVertical={false}>
            <Suggestions words={words} onPress={onSearch} style={styles.suggestions} />
          </ScrollView>
        </View>
      </KeyboardRoom>
    </Popup>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-start', alignItems: 'stretch' },
  panel: { flexShrink: 1, backgroundColor: colors.paper },
  field: { paddingBottom: space[8], paddingHorizontal: space.edge },
  suggestions: { paddingTop: space[8], paddingBottom: space[24], paddingHorizontal: space.edge },
});

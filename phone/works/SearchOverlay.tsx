import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { Popup } from '@/core/kit/Popup';
import { useTopInset } from '@/core/kit/safeArea';
import { partOfWidth, scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { texts } from './texts';

interface SearchOverlayProps {
  visible: boolean;
  text: string;
  onChangeText: (text: string) => void;
  onSearch: () => void;
  onClose: () => void;
}

/** A search field over the upper end of the window; the rest is dimmed and closes it. */
export function SearchOverlay({
  visible,
  text,
  onChangeText,
  onSearch,
  onClose,
}: SearchOverlayProps) {
  const words = useTexts(texts);
  const topInset = useTopInset();
  return (
    <Popup
      visible={visible}
      onClose={onClose}
      color="rgba(0,0,0,0.28)"
      label={words.search}
      style={styles.window}
    >
      <View style={[styles.panel, { paddingTop: topInset + scale(8) }]}>
        <View style={styles.field}>
          <Icon name="search" size={scale(16)} color={colors.inkFaint} />
          <TextInput
            autoFocus
            allowFontScaling={false}
            value={text}
            onChangeText={onChangeText}
            onSubmitEditing={onSearch}
            placeholder={words.search}
            placeholderTextColor={colors.inkFaint}
            aria-label={words.search}
            maxLength={36}
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="search"
            enterKeyHint="search"
            style={styles.input}
          />
          {text !== '' && (
            <Pressable
              role="button"
              aria-label={words.clear}
              hitSlop={scale(8)}
              onPress={() => onChangeText('')}
              style={styles.clear}
            >
              <Icon name="close" size={scale(11)} color="white" strokeWidth={3} />
            </Pressable>
          )}
        </View>
        <Pressable role="button" hitSlop={scale(8)} onPress={onClose}>
          <Text style={styles.cancel}>{words.cancel}</Text>
        </Pressable>
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-start', alignItems: 'stretch' },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(14),
    paddingBottom: scale(10),
    paddingHorizontal: scale(16),
    backgroundColor: 'white',
  },
  field: {
    flex: 1,
    maxWidth: partOfWidth(0.85),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(7),
    height: scale(36),
    paddingHorizontal: scale(13),
    borderRadius: scale(18),
    backgroundColor: colors.mist,
  },
  input: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: scale(14.5),
    color: colors.ink,
    outlineStyle: 'none' as never,
  },
  clear: {
    width: scale(17),
    height: scale(17),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(9),
    backgroundColor: '#a9afa9',
  },
  cancel: { fontSize: scale(14.5), color: colors.ink },
});

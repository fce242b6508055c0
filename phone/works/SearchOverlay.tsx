import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { Popup } from '@/core/kit/Popup';
import { useTopInset } from '@/core/kit/safeArea';
import { partOfWidth, scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, corners, looks, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { texts } from './texts';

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
      color={colors.veil}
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
              <Icon name="close" size={scale(11)} color={colors.paper} strokeWidth={3} />
            </Pressable>
          )}
        </View>
        <Pressable role="button" hitSlop={scale(8)} onPress={onClose}>
          <Text look="body">{words.cancel}</Text>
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
    gap: space[12],
    paddingBottom: space[8],
    paddingHorizontal: space.edge,
    backgroundColor: colors.paper,
  },
  field: {
    flex: 1,
    maxWidth: partOfWidth(0.85),
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    height: scale(36),
    paddingHorizontal: space[12],
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
  },
  input: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: looks.body.fontSize,
    color: colors.ink,
    outlineStyle: 'none' as never,
  },
  clear: {
    width: scale(17),
    height: scale(17),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.pill,
    backgroundColor: colors.inkFaint,
  },
});

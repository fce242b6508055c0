import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { Text } from '@/core/kit/Text';
import { colors, corners, looks, space } from '@/core/kit/theme';
import { useLanguage, useTexts } from '@/core/state/language';
import { MESSAGE_LENGTH, NAME_LENGTH, occasionFor, suggestion, type CardDraft } from './draft';
import { labels } from './texts';

interface WishStepProps {
  draft: CardDraft;
  change: (to: (draft: CardDraft) => CardDraft) => void;
}

/** From whom the card is, for whom, and what it says. */
export function WishStep({ draft, change }: WishStepProps) {
  const t = useTexts(labels);
  const language = useLanguage();
  return (
    <>
      <View style={styles.names}>
        {(['to', 'from'] as const).map((field) => (
          <View key={field} style={styles.name}>
            <Text look="note" ink="soft">
              {t[field]}
            </Text>
            <TextInput
              aria-label={t[field]}
              allowFontScaling={false}
              value={draft[field]}
              onChangeText={(text) => change((now) => ({ ...now, [field]: text }))}
              maxLength={NAME_LENGTH}
              placeholder={t[`${field}Placeholder`]}
              placeholderTextColor={colors.inkFaint}
              style={styles.field}
            />
          </View>
        ))}
      </View>
      <Text look="note" ink="soft">
        {t.message}
      </Text>
      <TextInput
        multiline
        aria-label={t.message}
        allowFontScaling={false}
        value={draft.message}
        onChangeText={(message) => change((now) => ({ ...now, message }))}
        maxLength={MESSAGE_LENGTH}
        placeholder={t.yourMessage}
        placeholderTextColor={colors.inkFaint}
        textAlignVertical="top"
        style={[styles.field, styles.message]}
      />
      <View style={styles.notes}>
        <Text look="caption" ink="faint" style={styles.hint}>
          {t.messageHint}
        </Text>
        <Text look="caption" ink="faint">
          {draft.message.length}/{MESSAGE_LENGTH}
        </Text>
      </View>
      <Pressable
        role="button"
        onPress={() =>
          change((now) => ({
            ...now,
            message: suggestion(occasionFor(now.occasionId), language),
          }))
        }
        style={styles.reset}
      >
        <Text look="note" ink="leaf">
          {t.reset}
        </Text>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', gap: space[12] },
  name: { flex: 1, gap: space[8] },
  field: {
    minHeight: 48,
    paddingVertical: space[12],
    paddingHorizontal: space[12],
    borderRadius: corners.card,
    backgroundColor: colors.mist,
    fontSize: looks.body.fontSize,
    color: colors.ink,
  },
  message: { height: 150 },
  notes: { flexDirection: 'row', gap: space[12] },
  hint: { flex: 1 },
  reset: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
});

import { Keyboard, StyleSheet, View } from 'react-native';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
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
      <Form onSubmit={Keyboard.dismiss}>
        <View style={styles.names}>
          {(['to', 'from'] as const).map((field) => (
            <View key={field} style={styles.name}>
              <Text look="note" ink="soft">
                {t[field]}
              </Text>
              <Field
                name={field}
                kind="words"
                label={t[field]}
                placeholder={t[`${field}Placeholder`]}
                value={draft[field]}
                onChangeText={(text) => change((now) => ({ ...now, [field]: text }))}
                maxLength={NAME_LENGTH}
              />
            </View>
          ))}
        </View>
      </Form>
      <View style={styles.message}>
        <Text look="note" ink="soft">
          {t.message}
        </Text>
        <Field
          name="message"
          kind="words"
          isMultiline
          label={t.message}
          placeholder={t.yourMessage}
          value={draft.message}
          onChangeText={(message) => change((now) => ({ ...now, message }))}
          maxLength={MESSAGE_LENGTH}
        />
      </View>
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
  /** Beside each other where both show their placeholders whole. */
  names: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space[12] },
  name: { flexGrow: 1, flexBasis: 240, gap: space[8] },
  message: { gap: space[8] },
  notes: { flexDirection: 'row', gap: space[12] },
  hint: { flex: 1 },
  reset: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
});

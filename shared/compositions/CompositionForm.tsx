import { StyleSheet } from 'react-native';
import { Card } from '@/core/kit/Card';
import { DropDownPicker } from '@/core/kit/DropDownPicker';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import type { Composition } from './useComposition';

interface CompositionFormProps {
  composition: Composition;
  /** What the two fields are called. */
  labels: { storage: string; inspiration: string };
  /** Shown until a library is chosen. */
  placeholder: string;
  /** Stands below the libraries. */
  note?: string;
}

/** Asks from which library of fragments a piece is to be made, and for the listener’s words. */
export function CompositionForm(props: CompositionFormProps) {
  const { composition, labels, placeholder, note } = props;
  const { storages } = composition;
  return (
    <Form onSubmit={composition.start}>
      <Card style={styles.fields}>
        <Text look="body">{labels.storage}</Text>
        <DropDownPicker
          label={labels.storage}
          items={composition.items}
          currentValue={composition.storage}
          onChange={({ value }) => composition.chooseStorage(value)}
          onOpen={storages.status === 'failed' ? storages.retry : undefined}
          placeholder={placeholder}
          note={note}
        />
        <Field
          name="inspiration"
          kind="words"
          label={labels.inspiration}
          value={composition.inspiration}
          onChangeText={composition.setInspiration}
        />
      </Card>
    </Form>
  );
}

const styles = StyleSheet.create({
  // The last field brings room below it.
  fields: { alignSelf: 'stretch', gap: space[12], paddingBottom: space[4] },
});

import { useState } from 'react';
import { Keyboard } from 'react-native';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { SubmitButton } from '@/core/kit/form/buttons';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { FormPage } from '@/core/kit/form/FormPage';
import type { InputProps } from '@/core/kit/form/kinds';
import type { AlertOptions } from '@/core/kit/overlay';
import { Text } from '@/core/kit/Text';
import { useSaving } from './useSaving';

interface OneFieldProps<Outcome extends string> extends Pick<
  InputProps,
  'name' | 'kind' | 'label' | 'maxLength' | 'isMultiline'
> {
  /** The field's first text. */
  initial?: string;
  /** Says what is wrong with an entry; undefined when it can be sent. */
  faultOf: (value: string) => string | undefined;
  save: (value: string) => Promise<Outcome>;
  say: (outcome: Exclude<Outcome, 'saved'>) => AlertOptions;
  buttonLabel: string;
  tip?: string;
}

/** A page that changes one thing and closes. */
export function OneField<Outcome extends string>({
  initial = '',
  faultOf,
  save,
  say,
  buttonLabel,
  tip,
  ...field
}: OneFieldProps<Outcome>) {
  const [value, setValue] = useState(initial);
  const [error, setError] = useState<string>();
  const { isBusy, submit } = useSaving(() => save(value), say);

  function send() {
    if (isBusy) return;
    Keyboard.dismiss();
    const fault = faultOf(value);
    setError(fault);
    if (!fault) void submit();
  }

  return (
    <FormPage>
      <Form onSubmit={send}>
        <Field
          {...field}
          value={value}
          // What is being saved stays as it is, as the page then closes.
          onChangeText={(typed) => !isBusy && setValue(typed)}
          error={error}
        />
        <SubmitButton label={buttonLabel} isBusy={isBusy} />
        {tip && <Text style={form.tip}>{tip}</Text>}
      </Form>
    </FormPage>
  );
}

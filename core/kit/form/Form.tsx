import { createContext, use, useState, type ReactNode } from 'react';
import type { TextInputInstance } from 'react-native';

export type FormProps = {
  children: ReactNode;
  /** Called when the listener sends the form, by its button or by the keyboard. */
  onSubmit: () => void;
  /** Name of the account whose password this form changes, for password managers. */
  username?: string;
};

interface Context {
  submit: () => void;
  inputs: Map<string, TextInputInstance>;
}

const FormContext = createContext<Context>({ submit: () => {}, inputs: new Map() });

/** Fields that are sent together. The keyboard leads from each to the next, and sends from the last. */
export function Form({ children, onSubmit }: FormProps) {
  const [inputs] = useState(() => new Map<string, TextInputInstance>());
  return <FormContext value={{ submit: onSubmit, inputs }}>{children}</FormContext>;
}

export const useSubmit = () => use(FormContext).submit;

/** Has the keyboard's return key lead from a field to the next one. */
export function useFormStep(name: string) {
  const { submit, inputs } = use(FormContext);
  return {
    ref(input: TextInputInstance | null) {
      if (input) inputs.set(name, input);
      return () => void inputs.delete(name);
    },
    submitBehavior: 'submit' as const,
    onSubmitEditing() {
      const names = [...inputs.keys()];
      const next = inputs.get(names[names.indexOf(name) + 1] ?? '');
      if (next) next.focus();
      else submit();
    },
  };
}

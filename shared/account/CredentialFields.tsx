import type { Dispatch, ReactNode, SetStateAction } from 'react';
import { Field } from '@/core/kit/form/Field';

export const noCredentials = { username_or_email: '', password: '' };

type Credentials = typeof noCredentials;

interface CredentialFieldsProps {
  value: Credentials;
  onChange: Dispatch<SetStateAction<Credentials>>;
  labels: { account: string; password: string };
  /** Something to press at the end of the password. */
  action?: ReactNode;
}

/** Where somebody types which account is theirs, and its password. */
export const CredentialFields = ({ value, onChange, labels, action }: CredentialFieldsProps) => (
  <>
    <Field
      name="username_or_email"
      kind="account"
      label={labels.account}
      value={value.username_or_email}
      onChangeText={(text) => onChange((typed) => ({ ...typed, username_or_email: text }))}
    />
    <Field
      name="password"
      kind="password"
      label={labels.password}
      value={value.password}
      onChangeText={(password) => onChange((typed) => ({ ...typed, password }))}
      action={action}
    />
  </>
);

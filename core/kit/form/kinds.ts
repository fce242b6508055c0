import type { TextInputProps } from 'react-native';

/** What a field asks for, in the words of keyboards, autofill and password managers. */
export const kinds = {
  account: { autoComplete: 'username', textContentType: 'username' },
  nickname: { autoComplete: 'nickname', textContentType: 'nickname' },
  email: { autoComplete: 'email', textContentType: 'emailAddress', inputMode: 'email' },
  /** The address that an account is known by. */
  accountEmail: { autoComplete: 'username', textContentType: 'username', inputMode: 'email' },
  code: { autoComplete: 'one-time-code', textContentType: 'oneTimeCode', inputMode: 'numeric' },
  /** Of a card or a coupon. */
  number: { autoComplete: 'off', inputMode: 'numeric', returnKeyType: 'done' },
  password: {
    autoComplete: 'current-password',
    textContentType: 'password',
    secureTextEntry: true,
  },
  newPassword: {
    autoComplete: 'new-password',
    textContentType: 'newPassword',
    secureTextEntry: true,
  },
  fullName: { autoComplete: 'name', textContentType: 'name' },
  phone: { autoComplete: 'tel', textContentType: 'telephoneNumber', inputMode: 'tel' },
  /** Anything in the listener's own words. */
  words: {},
  address: { autoComplete: 'street-address', textContentType: 'fullStreetAddress' },
} satisfies Record<string, TextInputProps>;

export interface InputProps {
  name: string;
  kind: keyof typeof kinds;
  /** Stands in the empty field, and names it for screen readers. */
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  maxLength?: number;
  /** Room for several lines; the keyboard's return key then starts a new one. */
  isMultiline?: boolean;
  /** What is wrong with the entry, and where the page says so. */
  error?: string;
  errorId: string;
  onFocus: () => void;
  onBlur: () => void;
  style: TextInputProps['style'];
}

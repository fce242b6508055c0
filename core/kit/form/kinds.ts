import type { TextInputProps } from 'react-native';

/** Kinds of entries, described for keyboards, autofill and password managers. */
export const kinds = {
  account: { autoComplete: 'username', textContentType: 'username' },
  nickname: { autoComplete: 'nickname', textContentType: 'nickname' },
  email: { autoComplete: 'email', textContentType: 'emailAddress', inputMode: 'email' },
  /** The e-mail address with which one signs in. */
  accountEmail: { autoComplete: 'username', textContentType: 'username', inputMode: 'email' },
  code: { autoComplete: 'one-time-code', textContentType: 'oneTimeCode', inputMode: 'numeric' },
  /** Number of a gift card or a coupon. */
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
  /** Free text in the listener's own words. */
  words: {},
  address: { autoComplete: 'street-address', textContentType: 'fullStreetAddress' },
} satisfies Record<string, TextInputProps>;

export interface InputProps {
  name: string;
  kind: keyof typeof kinds;
  /** Shown in the empty field, and its name for screen readers. */
  label: string;
  /** Shown in the empty field instead of its label, when that stands above the field. */
  placeholder?: string;
  value: string;
  onChangeText: (text: string) => void;
  maxLength?: number;
  /** Gives room for several lines; the keyboard's return key then starts a new one. */
  isMultiline?: boolean;
  /** What is wrong with the entry, shown in the page's own place for it. */
  error?: string;
  errorId: string;
  onFocus: () => void;
  onBlur: () => void;
  style: TextInputProps['style'];
}

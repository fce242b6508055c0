/**
 * The company that answers for the app, as the privacy policy names it. Empty until a build sets
 * it.
 */
export const operator = {
  name: process.env.EXPO_PUBLIC_CORVALA_OPERATOR_NAME || '',
  contact: process.env.EXPO_PUBLIC_CORVALA_OPERATOR_CONTACT || '',
  email: process.env.EXPO_PUBLIC_CORVALA_OPERATOR_EMAIL || '',
  wechat: process.env.EXPO_PUBLIC_CORVALA_OPERATOR_WECHAT || '',
};

export type Operator = typeof operator;

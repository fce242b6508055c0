import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { info } from '@/core/device/info';

import { readableInk } from './readableInk';
import { sized } from './sized';

export const CAPSULE_PAGE_BG = 'rgb(255, 253, 248)';
export const CAPSULE_PLACEHOLDER = '#9a9a9a';
export const CAPSULE_CHECK_COLOR = '#2a2418';

/** The colours of words in these forms, darkened where they are too pale to read. */
const grey = readableInk('#888', CAPSULE_PAGE_BG);
const blue = readableInk('#5a7aaa', CAPSULE_PAGE_BG);
export const placeholderInk = readableInk(CAPSULE_PLACEHOLDER, CAPSULE_PAGE_BG);

const isIos = info.os === 'ios';
const inputSize = sized(isIos ? 16 : 15.5);

const card: ViewStyle = {
  width: '100%',
  minHeight: sized(48),
  marginBottom: sized(11),
  paddingHorizontal: sized(16),
  justifyContent: 'center',
  borderRadius: sized(12),
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: 'rgba(48, 42, 34, 0.1)',
  backgroundColor: 'rgba(255, 254, 251, 0.96)',
  boxShadow: '0 1px 4px rgba(42, 36, 24, 0.04)',
};
const cardWithAction: ViewStyle = { ...card, paddingRight: sized(12) };

const input: TextStyle = {
  width: '100%',
  paddingVertical: sized(12),
  paddingHorizontal: 0,
  fontSize: inputSize,
  lineHeight: sized(21),
  color: '#1a1a1a',
  backgroundColor: 'transparent',
  outlineStyle: 'solid',
  outlineWidth: 0,
};

const overRightEnd: ViewStyle = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  justifyContent: 'center',
};

/** The look that the phone's single-purpose forms share: cards on a warm page, a dark button. */
export const capsuleFormStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: CAPSULE_PAGE_BG },
  scroll: { flex: 1, backgroundColor: 'transparent' },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingHorizontal: sized(22),
    paddingTop: sized(22),
  },
  formBody: { width: '100%', maxWidth: sized(360), alignSelf: 'center', alignItems: 'stretch' },
  title: {
    marginBottom: sized(20),
    fontSize: sized(isIos ? 21 : 20),
    lineHeight: sized(isIos ? 29 : 28),
    fontWeight: 'bold',
    color: '#1a1a1a',
    textAlign: 'center',
  },
  tip: {
    marginTop: sized(8),
    marginBottom: sized(4),
    fontSize: sized(13),
    lineHeight: sized(18),
    color: grey,
    textAlign: 'center',
  },
  inputCard: card,
  passwordCard: cardWithAction,
  validCodeCard: cardWithAction,
  multiLineCard: {
    ...card,
    minHeight: sized(120),
    paddingVertical: sized(12),
    justifyContent: 'flex-start',
  },
  inputField: { ...input, paddingRight: sized(52) },
  inputFieldPlain: input,
  inputFieldCode: { ...input, paddingRight: sized(108) },
  inputFieldMulti: {
    ...input,
    minHeight: sized(96),
    paddingVertical: 0,
    lineHeight: sized(22),
    textAlignVertical: 'top',
  },
  sideAction: { ...overRightEnd, right: sized(14) },
  sideActionText: { fontSize: sized(13), color: grey },
  getCodeButton: { ...overRightEnd, right: sized(12), maxWidth: sized(120) },
  getCodeLabel: { fontSize: sized(13), color: blue, textAlign: 'right' },
  sentCodeCount: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: sized(16),
    fontSize: sized(13),
    lineHeight: sized(48),
    color: grey,
    textAlignVertical: 'center',
  },
  primaryButton: {
    width: '100%',
    height: sized(48),
    marginTop: sized(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sized(14),
    backgroundColor: '#2a2418',
    boxShadow: '0 2px 5px rgba(42, 36, 24, 0.08)',
  },
  primaryButtonText: {
    fontSize: inputSize,
    fontWeight: '600',
    letterSpacing: 0.15,
    color: '#FFFFFF',
  },
  linkButton: { marginTop: sized(14), alignSelf: 'center', paddingVertical: sized(4) },
  linkButtonText: {
    fontSize: sized(13.5),
    lineHeight: sized(19),
    color: grey,
    textAlign: 'center',
  },
});

import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { info } from '@/core/device/info';

import { scale } from './scale';

export const CAPSULE_PAGE_BG = 'rgb(255, 253, 248)';
export const CAPSULE_PLACEHOLDER = '#9a9a9a';
export const CAPSULE_CHECK_COLOR = '#2a2418';

const isIos = info.os === 'ios';
const inputSize = scale(isIos ? 16 : 15.5);

const card: ViewStyle = {
  width: '100%',
  minHeight: scale(48),
  marginBottom: scale(11),
  paddingHorizontal: scale(16),
  justifyContent: 'center',
  borderRadius: scale(12),
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: 'rgba(48, 42, 34, 0.1)',
  backgroundColor: 'rgba(255, 254, 251, 0.96)',
  boxShadow: '0 1px 4px rgba(42, 36, 24, 0.04)',
};
const cardWithAction: ViewStyle = { ...card, paddingRight: scale(12) };

const input: TextStyle = {
  width: '100%',
  paddingVertical: scale(12),
  paddingHorizontal: 0,
  fontSize: inputSize,
  lineHeight: scale(21),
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
    paddingHorizontal: scale(22),
    paddingTop: scale(22),
  },
  formBody: { width: '100%', maxWidth: scale(360), alignSelf: 'center', alignItems: 'stretch' },
  title: {
    marginBottom: scale(20),
    fontSize: scale(isIos ? 21 : 20),
    lineHeight: scale(isIos ? 29 : 28),
    fontWeight: 'bold',
    color: '#1a1a1a',
    textAlign: 'center',
  },
  tip: {
    marginTop: scale(8),
    marginBottom: scale(4),
    fontSize: scale(13),
    lineHeight: scale(18),
    color: '#888',
    textAlign: 'center',
  },
  inputCard: card,
  passwordCard: cardWithAction,
  validCodeCard: cardWithAction,
  multiLineCard: {
    ...card,
    minHeight: scale(120),
    paddingVertical: scale(12),
    justifyContent: 'flex-start',
  },
  inputField: { ...input, paddingRight: scale(52) },
  inputFieldPlain: input,
  inputFieldCode: { ...input, paddingRight: scale(108) },
  inputFieldMulti: {
    ...input,
    minHeight: scale(96),
    paddingVertical: 0,
    lineHeight: scale(22),
    textAlignVertical: 'top',
  },
  sideAction: { ...overRightEnd, right: scale(14) },
  sideActionText: { fontSize: scale(13), color: '#888' },
  getCodeButton: { ...overRightEnd, right: scale(12), maxWidth: scale(120) },
  getCodeLabel: { fontSize: scale(13), color: '#5a7aaa', textAlign: 'right' },
  sentCodeCount: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: scale(16),
    fontSize: scale(13),
    lineHeight: scale(48),
    color: '#999',
    textAlignVertical: 'center',
  },
  primaryButton: {
    width: '100%',
    height: scale(48),
    marginTop: scale(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(14),
    backgroundColor: '#2a2418',
    boxShadow: '0 2px 5px rgba(42, 36, 24, 0.08)',
  },
  primaryButtonText: {
    fontSize: inputSize,
    fontWeight: '600',
    letterSpacing: 0.15,
    color: '#FFFFFF',
  },
  linkButton: { marginTop: scale(14), alignSelf: 'center', paddingVertical: scale(4) },
  linkButtonText: {
    fontSize: scale(13.5),
    lineHeight: scale(19),
    color: '#888',
    textAlign: 'center',
  },
});

// @vitest-environment happy-dom
import { act, cleanup, renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { showAlert, showToast } from '@/core/kit/overlay';
import { dispatch, getState } from '@/core/state';
import { setMyProfile } from '@/core/state/actions';
import type { MessageBoardModel } from './useMessageBoard';
import { usePosting } from './usePosting';

const page = { isOpen: true, isShown: true };
vi.mock('@/core/navigation', () => ({
  useOwnPage: () => ({ isOpen: () => page.isOpen, isShown: () => page.isShown }),
}));
vi.mock('@/core/kit/overlay');

afterEach(() => {
  cleanup();
  vi.clearAllMocks();
});

const signInAs = (id: number) => dispatch(setMyProfile({ ...getState().my_profile, id }));
const leaves = () => Object.assign(page, { isOpen: false, isShown: false });
const meanwhile = {
  stays: () => {},
  'opens another page': () => (page.isShown = false),
  leaves,
  'lets another user in': () => [leaves(), signInAs(8)],
};

it.each([
  ['refused', 'stays', false, 1],
  ['refused', 'stays', true, 0],
  ['refused', 'opens another page', true, 1],
  ['refused', 'leaves', true, 1],
  ['unknown', 'leaves', false, 1],
  ['notLogin', 'leaves', false, 1],
  ['posted', 'leaves', false, 0],
  ['unknown', 'lets another user in', false, 0],
] as const)('a message is %s while its writer %s', async (outcome, does, isQuiet, notices) => {
  signInAs(7);
  Object.assign(page, { isOpen: true, isShown: true });
  const submit: MessageBoardModel['submit'] = async () => {
    meanwhile[does]();
    return outcome;
  };
  const { result } = renderHook(() => usePosting({ submit }, isQuiet));
  await act(() => result.current.post());
  expect(showToast).toHaveBeenCalledTimes(notices);
  expect(showAlert).not.toHaveBeenCalled();
});

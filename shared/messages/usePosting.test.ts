// @vitest-environment happy-dom
import { act, cleanup, renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { showAlert, showToast } from '@/core/kit/overlay';
import { dispatch, getState } from '@/core/state';
import { setMyProfile } from '@/core/state/actions';
import type { MessageBoardModel } from './useMessageBoard';
import { usePosting } from './usePosting';

const page = { isOpen: true };
vi.mock('@/core/navigation', () => ({ useOwnPage: () => ({ isOpen: () => page.isOpen }) }));
vi.mock('@/core/kit/overlay');

afterEach(() => {
  cleanup();
  vi.clearAllMocks();
});

const signInAs = (id: number) => dispatch(setMyProfile({ ...getState().my_profile, id }));
const leaves = () => (page.isOpen = false);
const meanwhile = {
  stays: () => {},
  'closes the sheet': (rerender: (isQuiet: boolean) => void) => rerender(false),
  leaves,
  'lets another user in': () => [leaves(), signInAs(8)],
};

it.each([
  ['refused', 'stays', false, 1],
  ['refused', 'stays', true, 0],
  ['refused', 'closes the sheet', true, 1],
  ['refused', 'leaves', true, 1],
  ['unknown', 'leaves', false, 1],
  ['notLogin', 'leaves', false, 1],
  ['posted', 'leaves', false, 0],
  ['unknown', 'lets another user in', false, 0],
] as const)('a message is %s while its writer %s', async (outcome, does, isQuiet, notices) => {
  signInAs(7);
  page.isOpen = true;
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  const submit: MessageBoardModel['submit'] = async () => {
    await isAnswered;
    return outcome;
  };
  const { result, rerender } = renderHook((isNow: boolean) => usePosting({ submit }, isNow), {
    initialProps: isQuiet,
  });
  await act(async () => void result.current.post());
  meanwhile[does](rerender);
  await act(async () => answer());
  expect(showToast).toHaveBeenCalledTimes(notices);
  expect(showAlert).not.toHaveBeenCalled();
});

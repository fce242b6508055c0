import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { buttonsOf, createConsent } from './consent';

const onAgree = vi.fn();
const onDecline = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});
afterEach(() => {
  vi.useRealTimers();
});

test('only a ticked agreement counts, and the tick outlasts a look into the documents', () => {
  const consent = createConsent({ onAgree, onDecline });
  consent.agree();
  expect(onAgree).not.toHaveBeenCalled();

  consent.toggleTick();
  consent.open('privacy');
  consent.open('request');
  consent.agree();
  expect(onAgree).toHaveBeenCalledOnce();
});

test('the hint stays until 2600 ms after the last unticked press', () => {
  const consent = createConsent({ onAgree, onDecline });
  for (let press = 0; press < 3; press++) {
    consent.agree();
    vi.advanceTimersByTime(1000);
  }
  vi.advanceTimersByTime(1599);
  expect(consent.state.get().hint).toBe('tick');
  vi.advanceTimersByTime(1);
  expect(consent.state.get().hint).toBeUndefined();
});

test.each([
  ['request', true, ['exit', 'agree']],
  ['request', false, ['agree']],
  ['agreement', false, ['back']],
  ['privacy', true, ['back']],
] as const)('page "%s", declining possible: %s, has the buttons %j', (page, canDecline, names) => {
  expect(buttonsOf(page, canDecline)).toEqual(names);
});

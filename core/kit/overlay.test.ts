import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import {
  getOverlay,
  openLayer,
  showActionSheet,
  showAlert,
  showLoading,
  showToast,
} from './overlay';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const answerFirst = (index: number) => getOverlay().questions[0]?.answer(index);

test('questions wait for each other and get their own answers', async () => {
  const first = showAlert({ message: 'first' });
  const second = showActionSheet({ items: ['a', 'b'] });
  const third = showAlert({ message: 'third' });

  expect(getOverlay().questions.map(({ kind }) => kind)).toEqual(['alert', 'sheet', 'alert']);
  answerFirst(1);
  answerFirst(-1);
  answerFirst(0);

  expect(await Promise.all([first, second, third])).toEqual([1, -1, 0]);
  expect(getOverlay().questions).toEqual([]);
});

test('a new toast takes the place of the old one and lasts its own time', () => {
  showToast('old', 1000);
  vi.advanceTimersByTime(900);
  showToast('new', 1000);
  vi.advanceTimersByTime(900);
  expect(getOverlay().toast?.text).toBe('new');
  vi.advanceTimersByTime(100);
  expect(getOverlay().toast).toBeNull();
});

test('the app stays covered until every wait has ended', () => {
  const hideBill = showLoading('creating the bill');
  const hidePay = showLoading('paying');
  hidePay.setText('checking');
  expect(getOverlay().loadings.at(-1)?.text).toBe('checking');
  hidePay();
  hidePay();
  expect(getOverlay().loadings.map(({ text }) => text)).toEqual(['creating the bill']);
  hideBill();
  hideBill.setText('too late');
  expect(getOverlay().loadings).toEqual([]);
});

test('layers keep their order when they are drawn again', () => {
  const consent = openLayer(1);
  const menu = openLayer(0);
  const dialog = openLayer(0);
  consent.draw('consent');
  menu.draw('menu');
  dialog.draw('dialog');
  menu.draw('menu again');
  const contents = () => getOverlay().layers.map(({ content }) => content);
  expect(contents()).toEqual(['menu again', 'dialog', 'consent']);
  menu.close();
  expect(contents()).toEqual(['dialog', 'consent']);
});

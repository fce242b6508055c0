import { useSyncExternalStore } from 'react';
import { createStore } from '../store';
import { initialState } from './initial';
import { openPersistence } from './persistence';
import type { AppState, Layout } from './records';
import { createReducer, type Action } from './reducer';

export type * from './records';
export type { Action };

let layout: Layout = 'phone';
let reduce = createReducer(layout);
const store = createStore(initialState(layout));
let save: (previous: AppState, getState: () => AppState) => void = () => {};

/** The layout that runs; chosen once, before anything is drawn. */
export const getLayout = () => layout;
export const { get: getState, subscribe } = store;

export function dispatch(action: Action) {
  const previous = getState();
  const next = reduce(previous, action);
  if (next === previous) return;
  store.set(next);
  save(previous, getState);
}

/** Redraws the caller only when the selected value changes, so select single fields. */
export function useAppState<Value>(select: (state: AppState) => Value): Value {
  const read = () => select(getState());
  return useSyncExternalStore(subscribe, read, read);
}

/** Sets the state up for a layout and restores what an earlier launch kept. */
export async function openState(forLayout: Layout) {
  layout = forLayout;
  reduce = createReducer(layout);
  const initial = initialState(layout);
  const persistence = await openPersistence(layout, initial);
  save = persistence.save;
  store.set({ ...initial, ...persistence.restored });
}

import { useSyncExternalStore } from 'react';
import type { Action } from './actions';
import { initialState } from './initial';
import { openPersistence } from './persistence';
import type { AppState, Layout } from './records';
import { createReducer } from './reducer';

export type * from './records';

let layout: Layout = 'phone';
let reduce = createReducer(layout);
let state: AppState = initialState(layout);
let save: (previous: AppState, getState: () => AppState) => void = () => {};
const listeners = new Set<() => void>();

/** The layout that runs; chosen once, before anything is drawn. */
export const getLayout = () => layout;
export const getState = () => state;

export function dispatch(action: Action) {
  const previous = state;
  state = reduce(state, action);
  if (state === previous) return;
  save(previous, getState);
  for (const listener of [...listeners]) listener();
}

export function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Redraws the caller only when the selected value changes, so select single fields. */
export function useAppState<Value>(select: (state: AppState) => Value): Value {
  const read = () => select(state);
  return useSyncExternalStore(subscribe, read, read);
}

/** Sets the state up for a layout and restores what an earlier launch kept. */
export async function openState(forLayout: Layout) {
  layout = forLayout;
  reduce = createReducer(layout);
  const initial = initialState(layout);
  const persistence = await openPersistence(layout, initial);
  state = { ...initial, ...persistence.restored };
  save = persistence.save;
  for (const listener of [...listeners]) listener();
}

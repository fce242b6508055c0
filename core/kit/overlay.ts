import { useSyncExternalStore, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createStore, useStore } from '@/core/store';

export type OverlayButton = { text: string; color?: string; bold?: boolean };

export type AlertOptions = {
  title?: string;
  message?: string;
  /**
   * The buttons in order; a plain text gets the usual look. Without any, one button closes the
   * alert.
   */
  buttons?: readonly (string | OverlayButton)[];
  /** Has a touch outside close the alert in place of the back key. */
  closesOutside?: boolean;
};

export type ActionSheetOptions = {
  title?: string;
  items: readonly string[];
  /** Index of the option that is marked as the present choice. */
  selected?: number;
  cancelText?: string;
};

type ToastOptions = {
  place?: 'top' | 'middle' | 'bottom';
  style?: StyleProp<ViewStyle>;
};

type Question = { id: number; answer: (index: number) => void } & (
  ({ kind: 'alert' } & AlertOptions) | ({ kind: 'sheet' } & ActionSheetOptions)
);
type Toast = { id: number; text: string; ms: number; isLeaving?: boolean } & ToastOptions;
type Loading = { id: number; text: string; color?: string };
type Layer = { id: number; level: number; content: ReactNode };

export type Overlay = {
  /** Open questions. Only the first is shown; the others wait for its answer. */
  questions: readonly Question[];
  /** Running waits. Only the one started last is shown. */
  loadings: readonly Loading[];
  toast: Toast | null;
  /** Layers from back to front. */
  layers: readonly Layer[];
};

const overlay = createStore<Overlay>({ questions: [], loadings: [], toast: null, layers: [] });
let lastId = 0;

const change = (changes: Partial<Overlay>) => overlay.set({ ...overlay.get(), ...changes });

export const getOverlay = overlay.get;

export const useOverlay = () => useStore(overlay);

/**
 * Whether a window lies in front of the screens. Layers with a negative level don't count as such.
 */
export const useIsCovered = () =>
  useSyncExternalStore(overlay.subscribe, () => {
    const { layers, loadings, questions } = getOverlay();
    return loadings.length + questions.length > 0 || layers.some(({ level }) => level >= 0);
  });

const without = <Item extends { id: number }>(items: readonly Item[], id: number) =>
  items.filter((item) => item.id !== id);

function ask(
  question: ({ kind: 'alert' } & AlertOptions) | ({ kind: 'sheet' } & ActionSheetOptions),
) {
  return new Promise<number>((resolve) => {
    const id = ++lastId;
    const answer = (index: number) => {
      change({ questions: without(getOverlay().questions, id) });
      resolve(index);
    };
    change({ questions: [...getOverlay().questions, { ...question, id, answer }] });
  });
}

/**
 * Asks with a small window over everything else and answers with the pressed button's index.
 * Closing it without a button (the back key, Escape, a touch outside) answers -1, or 0 if there is
 * just one button; leaving the page below closes it with -1.
 */
export const showAlert = (options: AlertOptions) => ask({ kind: 'alert', ...options });

/** Lets the listener choose from a list and answers with the index; -1 when cancelled. */
export const showActionSheet = (options: ActionSheetOptions) => ask({ kind: 'sheet', ...options });

const TOAST_FADE_MS = 250;

/** Shows a short message for so many milliseconds; a newer one takes its place. */
export function showToast(text: string, ms = 1500, options: ToastOptions = {}) {
  const toast = { id: ++lastId, text, ms, ...options };
  const become = (next: Toast | null) => {
    if (getOverlay().toast?.id === toast.id) change({ toast: next });
  };
  change({ toast });
  setTimeout(() => become({ ...toast, isLeaving: true }), ms - TOAST_FADE_MS);
  setTimeout(() => become(null), ms);
}

/**
 * Covers the app while the listener has to wait. Call the returned function in every outcome;
 * its `setText` changes the words meanwhile. `color` lies over the app.
 */
export function showLoading(text = '', color?: string) {
  const id = ++lastId;
  change({ loadings: [...getOverlay().loadings, { id, text, color }] });
  const hide = () => change({ loadings: without(getOverlay().loadings, id) });
  const setText = (newText: string) =>
    change({
      loadings: getOverlay().loadings.map((loading) =>
        loading.id === id ? { ...loading, text: newText } : loading,
      ),
    });
  return Object.assign(hide, { setText });
}

/** Puts something that a screen draws in front of all screens; higher levels lie in front. */
export function openLayer(level: number) {
  const id = ++lastId;
  return {
    draw(content: ReactNode) {
      const layer = { id, level, content };
      const isOpen = getOverlay().layers.some((other) => other.id === id);
      const layers = isOpen
        ? getOverlay().layers.map((other) => (other.id === id ? layer : other))
        : [...getOverlay().layers, layer].sort((a, b) => a.level - b.level);
      change({ layers });
    },
    close: () => change({ layers: without(getOverlay().layers, id) }),
  };
}

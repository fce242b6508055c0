import { createStore } from '@/core/store';

export type Page = 'request' | 'agreement' | 'privacy';

interface ConsentState {
  page: Page;
  isTicked: boolean;
  /**
   * The note over the dialog: to tick the box, or to close the app by hand. Missing most of the
   * time.
   */
  hint?: 'tick' | 'close';
}

interface Outcomes {
  onAgree: () => void;
  onDecline: () => void;
}

const HINT_MS = 2600;

/** The way through the consent dialog, from the first question to an answer. */
export function createConsent({ onAgree, onDecline }: Outcomes) {
  const store = createStore<ConsentState>({ page: 'request', isTicked: false });
  let hintTimer: ReturnType<typeof setTimeout> | undefined;

  const change = (changes: Partial<ConsentState>) => store.set({ ...store.get(), ...changes });

  function showHint(hint: ConsentState['hint']) {
    clearTimeout(hintTimer);
    hintTimer = setTimeout(() => change({ hint: undefined }), HINT_MS);
    change({ hint });
  }

  return {
    state: store,
    toggleTick: () => change({ isTicked: !store.get().isTicked }),
    open: (page: Page) => change({ page }),
    agree() {
      if (store.get().isTicked) onAgree();
      else showHint('tick');
    },
    /** Closes the app. Where the system doesn't allow that, the listener is asked to do it. */
    decline() {
      onDecline();
      showHint('close');
    },
  };
}

export type Consent = ReturnType<typeof createConsent>;

/** The buttons of a page. On iPhones there is none to decline, as no app may close itself there. */
export function buttonsOf(page: Page, canDecline: boolean): ('exit' | 'back' | 'agree')[] {
  if (page !== 'request') return ['back'];
  return canDecline ? ['exit', 'agree'] : ['agree'];
}

import { createStore } from '@/core/store';
import type { SmartLabelRecord } from '@/shared/smartLabels/records';
import { BUBBLES } from './bubbles';
import { keepLabels, readKeptLabels, requestLabels, type LabelBatch } from './requests';

const RETRY_MS = 3000;

interface FeedState {
  labels: readonly SmartLabelRecord[];
  status: 'loading' | 'loaded' | 'failed';
  /** How many batches the listener has asked for by pulling. */
  pulls: number;
}

/** The labels seen so far, each once, in the order in which they came. */
function rememberSeen(seen: readonly number[], { objects, meta }: LabelBatch) {
  const ids = objects.map(({ smart_label_id }) => smart_label_id).filter((id) => id > -1);
  return [...new Set([...(meta.exclude_reset ? [] : seen), ...ids])];
}

/**
 * The labels around the figure, for one user. Each batch replaces the one before and brings labels
 * that weren't seen yet. Those of the last visit show at once; as long as they fill every place,
 * the server is only asked when the listener pulls for others.
 */
export class LabelFeed {
  private store = createStore<FeedState>({ labels: [], status: 'loading', pulls: 0 });
  private seen: readonly number[] = [];
  private asked = 0;
  private shown = 0;
  private isOpen = false;
  private retryTimer?: ReturnType<typeof setTimeout>;

  constructor(private userId: number) {}

  getState = this.store.get;
  subscribe = this.store.subscribe;

  private set(change: Partial<FeedState>) {
    this.store.set({ ...this.getState(), ...change });
  }

  open = async () => {
    this.isOpen = true;
    const kept = await readKeptLabels(this.userId);
    if (kept && this.shown === 0) {
      this.seen = rememberSeen(this.seen, { ...kept, meta: { exclude_reset: false } });
      this.set({ labels: kept.objects, status: 'loaded' });
    }
    if (kept?.objects.length !== BUBBLES) await this.load();
  };

  close = () => {
    this.isOpen = false;
    clearTimeout(this.retryTimer);
  };

  /** A newer batch that has arrived already makes an older one pointless. */
  private async ask(): Promise<LabelBatch | undefined> {
    const turn = ++this.asked;
    const batch = await requestLabels(this.seen);
    // The user may have signed out while the server answered.
    if (!batch || !this.isOpen) return undefined;
    clearTimeout(this.retryTimer);
    if (turn < this.shown) return undefined;
    this.shown = turn;
    this.seen = rememberSeen(this.seen, batch);
    return batch;
  }

  private async loadOnce() {
    const batch = await this.ask();
    if (batch) {
      this.set({ labels: batch.objects, status: 'loaded' });
      keepLabels(batch.objects, this.userId);
    } else if (this.shown === 0) this.set({ status: 'failed' });
  }

  private load = async () => {
    await this.loadOnce();
    if (this.getState().status !== 'failed' || !this.isOpen) return;
    clearTimeout(this.retryTimer);
    this.retryTimer = setTimeout(this.load, RETRY_MS);
  };

  retry = () => {
    this.set({ status: 'loading' });
    return this.loadOnce();
  };

  /** Loads another batch. The label that plays stays in it, so that it can be shown and named. */
  refresh = async (playing?: SmartLabelRecord) => {
    const batch = await this.ask();
    if (!batch) return;
    const isMissing =
      playing &&
      !batch.objects.some(({ smart_label_id }) => smart_label_id === playing.smart_label_id);
    this.set({
      labels: isMissing ? [...batch.objects, playing] : batch.objects,
      status: 'loaded',
      pulls: this.getState().pulls + 1,
    });
  };
}

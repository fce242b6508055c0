import type { SmartLabelRecord } from '@/shared/smartLabels/records';
import { BUBBLES } from './bubbles';
import { keepLabels, readKeptLabels, requestLabels, type LabelBatch } from './requests';

const RETRY_MS = 3000;

export interface FeedState {
  labels: readonly SmartLabelRecord[];
  status: 'loading' | 'loaded' | 'failed';
  /** Counts the batches that the listener pulled for. */
  pulls: number;
}

/** The labels seen so far, each once, in the order in which they came. */
function rememberSeen(seen: readonly number[], { labels, startsOver }: LabelBatch) {
  const ids = labels.map(({ smart_label_id }) => smart_label_id).filter((id) => id > -1);
  return [...new Set([...(startsOver ? [] : seen), ...ids])];
}

/**
 * The labels around the figure. Those of the last visit show at once; as long as they fill every
 * place, the server is only asked when the listener pulls for others.
 */
export class LabelFeed {
  private state: FeedState = { labels: [], status: 'loading', pulls: 0 };
  private seen: readonly number[] = [];
  private asked = 0;
  private shown = 0;
  private isOpen = false;
  private retryTimer?: ReturnType<typeof setTimeout>;
  private listeners = new Set<() => void>();

  getState = () => this.state;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  private set(change: Partial<FeedState>) {
    this.state = { ...this.state, ...change };
    for (const listener of [...this.listeners]) listener();
  }

  open = async () => {
    this.isOpen = true;
    const kept = await readKeptLabels();
    if (kept && this.shown === 0) {
      this.seen = rememberSeen(this.seen, { ...kept, startsOver: false });
      this.set({ labels: kept.labels, status: 'loaded' });
    }
    if (kept?.labels.length !== BUBBLES) await this.load();
  };

  close = () => {
    this.isOpen = false;
    clearTimeout(this.retryTimer);
  };

  /** A newer batch that has arrived already makes an older one pointless. */
  private async ask(): Promise<LabelBatch | undefined> {
    const turn = ++this.asked;
    const batch = await requestLabels(this.seen);
    if (!batch) return undefined;
    clearTimeout(this.retryTimer);
    if (turn < this.shown) return undefined;
    this.shown = turn;
    this.seen = rememberSeen(this.seen, batch);
    return batch;
  }

  private async loadOnce() {
    const batch = await this.ask();
    if (batch) {
      this.set({ labels: batch.labels, status: 'loaded' });
      keepLabels(batch.labels);
    } else if (this.shown === 0) this.set({ status: 'failed' });
  }

  private load = async () => {
    await this.loadOnce();
    if (this.state.status !== 'failed' || !this.isOpen) return;
    clearTimeout(this.retryTimer);
    this.retryTimer = setTimeout(this.load, RETRY_MS);
  };

  retry = () => {
    this.set({ status: 'loading' });
    return this.loadOnce();
  };

  /** Other labels. The one that plays stays among them, so that it can be shown and named. */
  refresh = async (playing?: SmartLabelRecord) => {
    const batch = await this.ask();
    if (!batch) return;
    const isMissing =
      playing &&
      !batch.labels.some(({ smart_label_id }) => smart_label_id === playing.smart_label_id);
    this.set({
      labels: isMissing ? [...batch.labels, playing] : batch.labels,
      status: 'loaded',
      pulls: this.state.pulls + 1,
    });
  };
}

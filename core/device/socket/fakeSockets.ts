import { vi } from 'vitest';

/** A socket at whose other end is the test. */
class FakeSocket {
  onopen?: () => void;
  onmessage?: (event: { data: unknown }) => void;
  onclose?: (event: { code?: number }) => void;
  onerror?: () => void;
  /** What the app has sent. */
  sent: string[] = [];
  isClosed = false;

  constructor(readonly address: string) {}
  send(text: string) {
    this.sent.push(text);
  }
  close() {
    this.isClosed = true;
  }

  /** Sends the app a text, or a value as JSON. */
  tell(frame: unknown) {
    this.onmessage?.({ data: typeof frame === 'string' ? frame : JSON.stringify(frame) });
  }
}

/** From now on sockets lead to the test. The list holds those that the app has opened. */
export function fakeSockets(): FakeSocket[] {
  const opened: FakeSocket[] = [];
  vi.stubGlobal(
    'WebSocket',
    class extends FakeSocket {
      constructor(address: string) {
        super(address);
        opened.push(this);
      }
    },
  );
  return opened;
}

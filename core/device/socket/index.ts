import { hasDevTools } from '../calls';
import { settings } from '../settings';

/** What a socket tells. After `onClose` or `onError` it tells nothing more. */
interface Listener {
  onOpen(): void;
  onText(text: string): void;
  /** Called when the socket has closed; `code` is missing when the other end gave none. */
  onClose(code?: number): void;
  onError(): void;
}

export interface Socket {
  /** Throws as long as the socket isn't open. */
  send(text: string): void;
  /** Closes the socket; the listener isn't called any more. */
  close(): void;
}

const thisDevice = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/i;

/** Everything is encrypted but what stays on this device, or goes to a developer's own server. */
function secured(address: string): string {
  const [, host = '', rest = ''] = address.match(/^wss?:\/\/([^/?#]+)(.*)$/i) ?? [];
  if (!host) throw new Error('no address of a socket');
  if (hasDevTools && settings.host === `http://${host}`) return `ws://${host}${rest}`;
  return thisDevice.test(host) ? address : `wss://${host}${rest}`;
}

/** Opens a socket. The system sends the session's cookie along, as it does with requests. */
export function openSocket(address: string, listener: Listener): Socket {
  const socket = new WebSocket(secured(address));
  let isOver = false;
  const unlessOver =
    <Event>(tell: (event: Event) => void, isEnd = false) =>
    (event: Event) => {
      if (isOver) return;
      isOver = isEnd;
      tell(event);
    };
  socket.onopen = () => {
    // Android can't close a socket that isn't open yet.
    if (isOver) socket.close();
    else listener.onOpen();
  };
  socket.onmessage = unlessOver(({ data }: { data?: unknown }) => {
    if (typeof data === 'string') listener.onText(data);
  });
  socket.onclose = unlessOver(({ code }: { code?: number }) => listener.onClose(code), true);
  socket.onerror = unlessOver(() => listener.onError(), true);
  return {
    send: (text) => socket.send(text),
    close() {
      isOver = true;
      socket.close();
    },
  };
}

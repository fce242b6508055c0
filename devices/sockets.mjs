import WebSocket from 'ws';

/** The native half of sockets. They lead to the stand-in server, with the session's cookie. */
export function createSockets({ platform, getCookie, tell }) {
  const sockets = new Map();
  return {
    connect(address, _protocols, _options, id) {
      const { pathname, search } = new URL(address);
      const socket = new WebSocket(platform.replace('http', 'ws') + pathname + search, {
        headers: { Cookie: getCookie() },
      });
      sockets.set(id, socket);
      // True after an end or a failure was reported, as only one of them may be.
      let isOver = false;
      const report = (event, details) => void (isOver || tell(event, { id, ...details }));
      socket.on('open', () => report('websocketOpen', { protocol: '' }));
      socket.on('message', (data) =>
        report('websocketMessage', { type: 'text', data: String(data) }),
      );
      socket.on('error', ({ message }) => {
        report('websocketFailed', { message });
        isOver = true;
      });
      socket.on('close', (code, reason) => {
        // Devices report an end without a code as a failure.
        if (code === 1006) report('websocketFailed', { message: 'Connection lost' });
        else report('websocketClosed', { code, reason: String(reason) });
        isOver = true;
        sockets.delete(id);
      });
    },
    send: (text, id) => sockets.get(id)?.send(text),
    close: (code, reason, id) => sockets.get(id)?.close(code, reason),
    closeAll() {
      for (const socket of sockets.values()) socket.terminate();
    },
  };
}

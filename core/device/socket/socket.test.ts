import { afterEach, expect, it, vi } from 'vitest';
import { openSocket } from '.';
import { fakeSockets } from './fakeSockets';

afterEach(() => vi.unstubAllGlobals());

function open(address = 'wss://a.example/ws/') {
  const told: unknown[] = [];
  const socket = openSocket(address, {
    onOpen: () => told.push('open'),
    onText: (text) => told.push(text),
    onClose: (code) => told.push(code),
    onError: () => told.push('error'),
  });
  return { socket, told };
}

it('tells of its texts and of one end, and of nothing once the app has closed it', () => {
  const sockets = fakeSockets();
  const [first, second, third] = [open(), open(), open()];
  for (const socket of sockets) socket.onopen!();
  first.socket.send('hello');
  sockets[0]!.tell('a');
  sockets[0]!.onclose!({ code: 4001 });
  sockets[0]!.tell('late');
  sockets[1]!.onerror!();
  sockets[1]!.onclose!({ code: 1006 });
  third.socket.close();
  sockets[2]!.tell('late');
  sockets[2]!.onclose!({ code: 1000 });
  expect(sockets[0]!.sent).toEqual(['hello']);
  expect(first.told).toEqual(['open', 'a', 4001]);
  expect(second.told).toEqual(['open', 'error']);
  expect(third.told).toEqual(['open']);
  expect(sockets[2]!.isClosed).toBe(true);
});

it('closes again what opens only after the app has closed it, which Android takes no notice of', () => {
  const sockets = fakeSockets();
  const { socket, told } = open();
  socket.close();
  sockets[0]!.isClosed = false;
  sockets[0]!.onopen!();
  expect(sockets[0]!.isClosed).toBe(true);
  expect(told).toEqual([]);
});

it.each([
  ['ws://a.example/ws/chat/?q=1', 'wss://a.example/ws/chat/?q=1'],
  ['ws://localhost.example/', 'wss://localhost.example/'],
  ['ws://a@localhost/', 'wss://a@localhost/'],
  ['ws://localhost:8090/ws/chat/', 'ws://localhost:8090/ws/chat/'],
  ['wss://127.0.0.1:9/', 'wss://127.0.0.1:9/'],
])('to %s it goes as %s', (address, opened) => {
  const sockets = fakeSockets();
  open(address);
  expect(sockets[0]!.address).toBe(opened);
});

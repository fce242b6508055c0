import type { IncomingMessage } from 'node:http';
import type { Socket } from 'node:net';
import type { Duplex } from 'node:stream';
import { setTimeout as pause } from 'node:timers/promises';
import WebSocket, { Server as SocketServer } from 'ws';
import type { createRequestLog } from '../dev/requestLog';
import type { createRules, Rule } from '../dev/rules';
import { TALK, type createRouter, type Match, type Talk } from './router';

type Tools = {
  find: ReturnType<typeof createRouter>;
  /** Answers one text that the app has sent, as the session's user. */
  answer(request: IncomingMessage, found: Match, text: string): unknown;
  rules: ReturnType<typeof createRules>;
  log: ReturnType<typeof createRequestLog>;
};

/** Ends a conversation; these two codes stand for an end without one. */
function close(socket: WebSocket, code: number) {
  if (code === 1006) socket.terminate();
  else if (code === 1005) socket.close();
  else socket.close(code);
}

async function sendAll(socket: WebSocket, talk: ReturnType<Talk>) {
  let step = await talk.next();
  while (!step.done && socket.readyState === WebSocket.OPEN) {
    socket.send(typeof step.value === 'string' ? step.value : JSON.stringify(step.value));
    step = await talk.next();
  }
  if (!step.done) await talk.return();
  else if (step.value) close(socket, step.value);
}

async function* follow({ frames = [], close: code }: Rule): ReturnType<Talk> {
  yield* frames;
  return code;
}

/** The conversations of the app with routes that `talk` has declared. */
export function createSockets({ find, answer, rules, log }: Tools) {
  const sockets = new SocketServer({ noServer: true });

  async function open(found: Match, request: IncomingMessage, connection: Duplex, head: Buffer) {
    const [path = '/', query = ''] = (request.url ?? '/').split('?');
    const texts: string[] = [];
    const entry = log.add({ method: TALK, path, query, body: texts, status: null });
    const rule = rules.take(TALK, path);
    if (rule?.delay_ms) await pause(rule.delay_ms);
    if (rule?.drop) return void connection.destroy();
    entry.status = rule?.status ?? 101;
    if (entry.status !== 101) {
      return void connection.end(`HTTP/1.1 ${entry.status} Refused\r\nConnection: close\r\n\r\n`);
    }
    const isScripted = rule?.frames !== undefined || rule?.close !== undefined;
    sockets.handleUpgrade(request, connection as Socket, head, (socket) => {
      let last = Promise.resolve();
      socket.on('message', (data) => {
        const text = String(data);
        texts.push(text);
        const talk = () =>
          isScripted ? follow(rule) : (answer(request, found, text) as ReturnType<Talk>);
        last = last
          .then(() => sendAll(socket, talk()))
          .catch((error) => {
            console.error('[platform]', path, error);
            socket.close(1011);
          });
      });
    });
  }

  return {
    /** Takes a connection over if a route talks there; else answers false. */
    upgrade(request: IncomingMessage, connection: Duplex, head: Buffer): boolean {
      const found = find(TALK, (request.url ?? '/').split('?')[0]!);
      if (found === null || found === 'wrong method') return false;
      open(found, request, connection, head).catch(() => connection.destroy());
      return true;
    },
    closeSockets() {
      for (const socket of sockets.clients) socket.terminate();
    },
  };
}

import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll } from 'vitest';
import { createServer } from '@/server';
import type { LoggedRequest } from '@/server/dev/requestLog';
import type { Rule } from '@/server/dev/rules';
import { findChromium } from '../scripts/chromium.mjs';

export type AppOptions = {
  device?: 'phone' | 'tablet';
  os?: 'android' | 'ios';
  /** The address to open, such as `/app/album/15`. */
  path?: string;
  /** What the key-value store holds before the app starts; objects are stored as JSON. */
  storage?: Record<string, unknown>;
  /** The system's language, such as `zh-CN`, `zh-TW` or `en-US`. */
  locale?: string;
  /** Whether the listener agreed to the terms on an earlier start. */
  consented?: boolean;
  viewport?: { width: number; height: number };
  /** One of the server's known users, who is signed in, and known to the app when the journey begins. */
  user?: string;
  /** Lets the journey move the clock with `page.clock`. */
  hasClock?: boolean;
};

const viewports = {
  phone: { width: 390, height: 844 },
  tablet: { width: 1180, height: 820 },
};

let browser: Browser;
let platform: Awaited<ReturnType<typeof createServer>>;
let contexts: BrowserContext[] = [];
let problems: string[] = [];
let expected: RegExp[] = [];

async function develop<T>(method: string, path: string, body?: unknown): Promise<T> {
  const reply = await fetch(`${platform.url}/__dev/${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const answer = await reply.text();
  if (!reply.ok) throw new Error(`${method} /__dev/${path} answered ${reply.status}: ${answer}`);
  return JSON.parse(answer) as T;
}

/** The stand-in platform server of this file's journeys. Each journey starts with its first content. */
export const server = {
  get url() {
    return platform.url;
  },
  /** The requests so far, in order; with a prefix only those whose path starts with it. */
  async requests(prefix = '/') {
    const all = await develop<LoggedRequest[]>('GET', 'requests');
    return all.filter(({ path }) => path.startsWith(prefix));
  },
  clearRequests: () => develop('DELETE', 'requests'),
  /** Answers differently from now on. The browser's complaints about such answers are expected. */
  async rule(rule: Rule) {
    await develop('POST', 'rules', rule);
    expectProblem(new RegExp(`Failed to load resource.*${escaped(rule.path.replace(/\*$/, ''))}`));
  },
  clearRules: () => develop('DELETE', 'rules'),
  /** Lets all addresses of sounds and films that were given out so far run out. */
  async endSignatures() {
    await develop('DELETE', 'signatures');
    expectProblem(/status of 403.*\/media\//);
  },
  changeUser: (username: string, changes: Record<string, unknown>) =>
    develop('PATCH', `users/${encodeURIComponent(username)}`, changes),
  reset: () => develop('POST', 'reset'),
  /** The code that was last mailed to an address. */
  async mailedCode(to: string) {
    const mails = await develop<{ code: string }[]>('GET', `mails?to=${encodeURIComponent(to)}`);
    return mails.at(-1)?.code ?? '';
  },
};

function escaped(text: string) {
  return text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
}

/** Console errors that match this don't fail the running journey. */
export function expectProblem(pattern: RegExp) {
  expected.push(pattern);
}

/**
 * Waits until the app has taken in the address: its pages follow addresses from then on, and give
 * each a number of its own.
 */
export const followsAddresses = (page: Page) =>
  page.waitForFunction(() => history.state?.id !== undefined);

/**
 * Journeys press faster than anybody could, which the app takes for double taps. So each click and
 * key is felt a second later after the last than it was made, but for the second of a double click.
 */
function pressAtLeisure() {
  const { get: felt } = Object.getOwnPropertyDescriptor(Event.prototype, 'timeStamp')!;
  let presses = 0;
  const get = function (this: Event) {
    return felt!.call(this) + presses * 1000;
  };
  Object.defineProperty(Event.prototype, 'timeStamp', { get, configurable: true });
  const count = (isNew: boolean) => {
    if (isNew) presses += 1;
  };
  addEventListener('mousedown', ({ detail }) => count(detail === 1), { capture: true });
  addEventListener('keydown', ({ repeat }) => count(!repeat), { capture: true });
}

/**
 * Opens the app in a browser of its own: nothing is shared with other journeys but the server. Its
 * first page is there, and follows addresses and presses.
 */
export async function openApp({
  device = 'phone',
  os = 'android',
  path = '/',
  storage = {},
  locale = 'zh-CN',
  consented = true,
  viewport = viewports[device],
  user,
  hasClock = false,
}: AppOptions = {}): Promise<Page> {
  const context = await browser.newContext({
    baseURL: platform.url,
    viewport,
    locale,
    hasTouch: true,
    isMobile: device === 'phone',
    permissions: ['clipboard-read', 'clipboard-write'],
  });
  contexts.push(context);
  context.setDefaultTimeout(40_000);

  const stored = consented ? { '@system:agreed': 'true', ...storage } : storage;
  const entries = Object.entries(stored).map(([key, value]): [string, string] => [
    key,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]);
  // Written once, before the app's first script; a reload finds what the app stored since.
  await context.addInitScript((first) => {
    if (sessionStorage.getItem('journey')) return;
    sessionStorage.setItem('journey', 'started');
    for (const [key, value] of first) localStorage.setItem(key, value);
  }, entries);

  await context.addInitScript(pressAtLeisure);

  if (user) {
    const data = { username_or_email: user, password: 'corvala-dev' };
    await context.request.post('/api/v1/user/login/', { data });
  }

  const page = await context.newPage();
  if (hasClock) await page.clock.install();
  page.on('pageerror', (error) => problems.push(String(error.stack ?? error)));
  page.on('console', (message) => {
    if (message.type() === 'error') problems.push(`${message.text()} ${message.location().url}`);
  });

  const address = new URL(path, platform.url);
  address.searchParams.set('device', device);
  address.searchParams.set('os', os);
  await page.goto(address.href);
  await followsAddresses(page);
  if (user)
    await page.waitForFunction(() => JSON.parse(localStorage.root ?? '{}').my_profile?.id > 0);
  return page;
}

beforeAll(async () => {
  const appFolder = process.env.CORVALA_APP_FOLDER;
  const executablePath = findChromium();
  if (!executablePath) throw new Error('No Chromium on the PATH; CHROMIUM_PATH can name one.');
  [browser, platform] = await Promise.all([
    chromium.launch({ executablePath }),
    createServer({ port: 0, appFolder, hasPlainSound: true }),
  ]);
});

afterEach(async () => {
  await Promise.all(contexts.map((context) => context.close()));
  const unexpected = problems.filter((text) => !expected.some((pattern) => pattern.test(text)));
  contexts = [];
  problems = [];
  expected = [];
  await server.reset();
  if (unexpected.length > 0) {
    throw new Error(`The app reported errors:\n${unexpected.join('\n')}`);
  }
});

afterAll(async () => {
  await browser?.close();
  await platform?.close();
});

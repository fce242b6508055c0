import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import { rowFor, type PageRow, type RouteTable } from '@/core/navigation/table';
import { textsFor } from '@/core/state/language';
import { expectProblem, followsAddresses } from './harness';

export const pathOf = (page: Page) => {
  const { pathname, search } = new URL(page.url());
  return pathname + search;
};

/** A visible button; pages below the top one keep theirs, but hidden. */
export const shown = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).filter({ visible: true });

/** Waits until a text shows. */
export const says = (page: Page, text: string | RegExp) =>
  page
    .getByText(text, { exact: typeof text === 'string' })
    .filter({ visible: true })
    .first()
    .waitFor();

/** The field of the top page that has this name. */
export const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last();

/**
 * Waits until no such part is there. What hasn't come yet is gone too, so wait first for what comes
 * in its place, or with it.
 */
export const gone = (parts: Locator) =>
  expect.poll(() => parts.count(), { message: String(parts) }).toBe(0);

/** Fills in the page that asks for an account, and sends it. */
export async function signIn(page: Page, account = 'listener') {
  await field(page, '岚栖号或邮箱').fill(account);
  await field(page, '密码').fill('corvala-dev');
  await field(page, '密码').press('Enter');
}

/** Waits for a message that covers the page, and presses one of its buttons. */
export async function answer(page: Page, text: string, name = '好的') {
  const dialog = page.getByRole('dialog');
  await dialog.getByText(text, { exact: true }).waitFor();
  await dialog.getByRole('button', { name, exact: true }).click();
  await dialog.getByText(text, { exact: true }).waitFor({ state: 'detached' });
}

/**
 * Opens another address without starting the app anew, as a link within the browser would, and
 * waits until the app has gone there.
 */
export async function follow(page: Page, address: string) {
  await page.evaluate((to) => {
    history.pushState({}, '', to);
    dispatchEvent(new PopStateEvent('popstate', { state: {} }));
  }, address);
  await followsAddresses(page);
}

/** Leaves the app for another one, and comes back at once. */
export const comeBack = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

/**
 * Has the device's clock go on from another moment, such as `2025-03-08T09:00`, or decides what the
 * app leaves to chance by a number from 0 up to 1. Both hold after a reload too.
 */
export async function decide(page: Page, given: { now?: string; chance?: number }) {
  const set = ({ now, chance }: typeof given) => {
    const tools: Partial<NonNullable<typeof corvalaDevice>> = {};
    const ahead = now ? Date.parse(now) - Date.now() : 0;
    if (now) tools.now = () => Date.now() + ahead;
    if (chance !== undefined) tools.random = () => chance;
    globalThis.corvalaDevice = Object.assign(globalThis.corvalaDevice ?? {}, tools) as never;
  };
  await page.addInitScript(set, given);
  await page.evaluate(set, given);
}

/**
 * Keeps back what the server answers at an address, and at those that begin with it, until the
 * returned function is called.
 */
export async function holdAnswers(page: Page, address: string) {
  let isHeld = true;
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(
    ({ pathname, search }) => (pathname + search).startsWith(address),
    async (route) => {
      if (!isHeld) return route.fallback();
      const response = await route.fetch();
      await released;
      await route.fulfill({ response });
    },
  );
  return () => {
    isHeld = false;
    release();
  };
}

/**
 * Waits until the app has kept a file whose name has this word and whose text fits, such as a reply
 * for the next visit.
 */
export const keeps = (page: Page, word: string, text = /./) =>
  expect
    .poll(() =>
      page.evaluate(
        (part) =>
          new Promise<string>((resolve) => {
            const opening = indexedDB.open('corvala');
            opening.onsuccess = () => {
              const store = opening.result.transaction('files').objectStore('files');
              const names = store.getAllKeys() as IDBRequest<string[]>;
              const files = store.getAll() as IDBRequest<File[]>;
              files.onsuccess = async () => {
                const found = files.result.filter((_, index) =>
                  names.result[index]!.includes(part),
                );
                resolve((await Promise.all(found.map((file) => file.text()))).join('\n'));
              };
            };
          }),
        word,
      ),
    )
    .toMatch(text);

/** Calls up the controls of a film, which disappear by themselves while it plays. */
export async function showControls(page: Page) {
  const bar = page.getByRole('slider', { name: '播放进度' });
  await expect
    .poll(async () => {
      if ((await bar.count()) === 0) await shown(page, '控制栏').press('Enter');
      return bar.count();
    })
    .toBe(1);
}

/**
 * Waits until a part stands still in the window and takes presses, and scrolls down or up to it if
 * it lies outside.
 */
export const rest = (part: Locator) =>
  part.evaluate(
    (element, name) =>
      new Promise<void>((resolve, reject) => {
        let last = '';
        let stillFrames = 0;
        let frames = 0;
        function scrollTo({ top, bottom }: DOMRect) {
          let scroller = element.parentElement;
          while (scroller && !/auto|scroll/.test(getComputedStyle(scroller).overflowY))
            scroller = scroller.parentElement;
          scroller?.scrollBy({ top: (top + bottom - innerHeight) / 2, behavior: 'instant' });
        }
        function look() {
          const place = element.getBoundingClientRect();
          const { left, top, right, bottom } = place;
          const isBeside = left < 0 || right > innerWidth;
          const isOutside = isBeside || top < 0 || bottom > innerHeight;
          // What lies beneath, or has just come back, takes neither touches nor keys.
          const isShut = element.closest('[inert]') !== null;
          const key = [left, top, right, bottom].join();
          stillFrames = key === last ? stillFrames + 1 : 0;
          last = key;
          if (stillFrames >= 5 && !isOutside && !isShut) return resolve();
          if (stillFrames === 5 && !isBeside) scrollTo(place);
          if (++frames > 600)
            return reject(new Error(`${name} doesn't rest in the window: ${key}`));
          requestAnimationFrame(look);
        }
        look();
      }),
    String(part),
  );

/** Where a part lies in the window, once it has come to rest. */
export async function placeOf(part: Locator) {
  await rest(part);
  return (await part.boundingBox())!;
}

/** Waits until a part can be pressed: what has only just come up can't be. */
export const pressable = (part: Locator) => part.click({ trial: true });

/** Presses a button of the top page, once that has slid in. */
export async function press(page: Page, name: string | RegExp, times: 'once' | 'twice' = 'once') {
  const button = shown(page, name).last();
  await rest(button);
  await button.click({ clickCount: times === 'twice' ? 2 : 1 });
}

/** Waits until no page is turning any more. */
export async function restOfPages(page: Page) {
  const places = () =>
    page.evaluate(() => [...document.querySelectorAll('div')].map((part) => part.scrollLeft));
  let last: number[] = [];
  await expect
    .poll(async () => {
      const before = last;
      last = await places();
      return last.join() === before.join();
    })
    .toBe(true);
}

export interface Point {
  x: number;
  y: number;
}

interface Move {
  steps?: number;
  /** Keeps the finger there until this has resolved. */
  until?: () => Promise<void>;
}

/** Moves a finger from one point of the window to another, or only holds it there. */
export async function moveFinger(
  page: Page,
  from: Point,
  to: Point,
  { steps = 15, until }: Move = {},
) {
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  const between = (start: number, end: number, step: number) =>
    start + ((end - start) * step) / steps;
  await touch('touchStart', from);
  const isMoved = from.x !== to.x || from.y !== to.y;
  for (let step = 1; isMoved && step <= steps; step++)
    await touch('touchMove', {
      x: between(from.x, to.x, step),
      y: between(from.y, to.y, step),
    });
  await until?.();
  await touch('touchEnd');
}

/** The button of the page that shows, among those of all pages that one swipes through. */
export const atRest = (page: Page, name: string | RegExp) =>
  shown(page, name).and(page.locator(':not([inert] *)'));

/** Turns the upright videos to another one, counted from 0. */
export const swipeTo = (page: Page, place: number) =>
  page.evaluate((to) => {
    const pager = [...document.querySelectorAll<HTMLElement>('[tabindex="0"]')].find((view) =>
      getComputedStyle(view).scrollSnapType.startsWith('y'),
    )!;
    pager.scrollTo({ top: to * pager.clientHeight });
  }, place);

/** Swipes to the next page with a finger. */
export async function swipeLeft(page: Page) {
  await restOfPages(page);
  const { width, height } = page.viewportSize()!;
  const y = height * 0.6;
  await moveFinger(page, { x: width * 0.8, y }, { x: width * 0.2, y }, { steps: 20 });
}

/** Swipes a row to the left with a finger. */
export async function swipeRow(page: Page, part: Locator) {
  const { x, y } = await placeOf(part);
  await moveFinger(page, { x: x + 90, y: y + 5 }, { x: x + 30, y: y + 5 });
}

/** The pages of each stack, without those that an earlier one shows in the same way. */
export function pagesByStack(table: RouteTable) {
  const known = new Set<string>();
  return Object.entries({ root: table.root, ...table.tabs }).map(([name, stack]) => {
    const routes = stack.routes.slice(1).filter((route) => {
      const look = JSON.stringify([route, stack.except[route]]);
      return !known.has(look) && known.add(look);
    });
    return { name, stack, routes };
  });
}

/** Where a page opens in a stack, with a number for every parameter that it needs. */
export function addressOf({ params = {} }: PageRow, route: string, stack: string) {
  const needed = Object.entries(params).filter(([, kind]) => !kind.endsWith('?'));
  return `${route}?${new URLSearchParams([['in', stack], ...needed.map(([name]) => [name, '7'])])}`;
}

/** The title that a page's header shows; any will do where the content brings its own. */
export function headerTitle({ header, title, isTitledByPage }: PageRow) {
  if (!header || !title) return undefined;
  return isTitledByPage ? /./ : textsFor({ title }, 'CHS').title;
}

/** Opens pages of a stack by their addresses, and looks for their titles and one way back. */
export async function visitPages(
  page: Page,
  table: RouteTable,
  { name, stack, routes }: ReturnType<typeof pagesByStack>[number],
  hasBack: (row: PageRow) => boolean = () => true,
) {
  // Some pages find nothing with the number 7, or belong to a signed-in user, and say so.
  expectProblem(/status of 40[14]/);
  for (const route of routes) {
    const row = rowFor(table, stack, route);
    if (row.handedBy) continue;
    await follow(page, `/app/${addressOf(row, route, name)}`);
    if (!hasBack(row)) continue;
    // Pages that come up from below are closed instead.
    const named = (name: RegExp) => page.getByRole('button', { name }).count();
    const ways = async () => (await named(/返回/)) || named(/^(关闭(岚|音乐贺卡|$)|收起家园)/);
    await expect.poll(ways, { message: `${name}: ${route}` }).toBe(1);
    const title = headerTitle(row);
    if (!title) continue;
    const heading = page.getByRole('heading', { name: title, exact: true });
    await heading.filter({ visible: true }).first().waitFor();
  }
}

/**
 * Taps like an impatient finger. Browsers believe what they are told of a tap's time, so the second
 * one is felt `ms` after the first, but surely meets `upcoming`. It hits the first one's spot, or
 * `next` if there is one.
 */
export async function tapTwice(part: Locator, ms: number, upcoming: Locator, next?: Locator) {
  await rest(part);
  const devtools = await part.page().context().newCDPSession(part.page());
  async function middleOf(one: Locator) {
    const { x, y, width, height } = (await one.boundingBox())!;
    return { x: x + width / 2, y: y + height / 2 };
  }
  async function tap(spot: Point, clickCount: number, at: number) {
    const click = { ...spot, clickCount, timestamp: at / 1000, button: 'left' } as const;
    for (const type of ['mousePressed', 'mouseReleased'] as const)
      await devtools.send('Input.dispatchMouseEvent', { ...click, type });
  }
  const start = Date.now();
  const spot = await middleOf(part);
  await tap(spot, 1, start);
  await rest(upcoming);
  await tap(next ? await middleOf(next) : spot, 2, start + ms);
}

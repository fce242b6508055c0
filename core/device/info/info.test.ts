import { afterEach, expect, it, vi } from 'vitest';

afterEach(() => void vi.unstubAllGlobals());

it('keeps the layout that an address chose for as long as the tab is open', async () => {
  const kept = new Map<string, string>();
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  });
  async function open(search: string) {
    vi.stubGlobal('location', { search });
    vi.resetModules();
    const { info } = await import('.');
    return `${info.layout} ${info.os}`;
  }
  expect(await open('')).toBe('phone android');
  expect(await open('?device=tablet&os=ios')).toBe('tablet ios');
  expect(await open('?device=fridge')).toBe('tablet ios');
  expect(await open('?device=phone')).toBe('phone ios');
});

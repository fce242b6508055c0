import { expect, test } from 'vitest';
import { onBothSystems, server } from './walk';

interface Reply {
  objects: { title: string }[];
  meta: { next: string | null };
}

const upright = { layout: 'tablet', size: { width: 1024, height: 1366 } } as const;

onBothSystems(({ open }) => {
  test.each([
    { path: 'ShortVideoComps', first: 'short_video_comp/?limit=12' },
    { path: 'Scores', first: 'score/?limit=16' },
    { path: 'ReadingRoom', first: 'article/?limit=10' },
  ])('$path goes on by itself until it fills a tablet held upright', async ({ path, first }) => {
    const { meta } = await server.read<Reply>(`/api/v1/${first}`);
    const { objects } = await server.read<Reply>(meta.next!);
    // Rows that come late follow an empty list.
    await server.rule({ path: `/api/v1/${first.split('?')[0]}`, delay_ms: 800, times: 1 });
    const { says } = await open({ ...upright, path });
    await says(objects[0]!.title);
  });

  test('the top of a grid stays there when a tablet is turned, and turned back', async () => {
    const { objects, meta } = await server.read<Reply>('/api/v1/article/?limit=10');
    const { objects: next } = await server.read<Reply>(meta.next!);
    const { see, drag, places, turn } = await open({ layout: 'tablet', path: 'ReadingRoom' });
    const placeOf = async (row: number, column: number) =>
      places.placeOf(await see(objects[3 * row + column]!.title));
    const { y } = await placeOf(0, 0);
    const height = (await placeOf(1, 0)).y - y;
    drag(await see(objects[0]!.title), { y: -2 * height });
    await expect.poll(async () => (await placeOf(2, 0)).y).toBeCloseTo(y, 0);
    await see(next[0]!.title);

    // The third card of a row becomes the first of another, and back.
    for (const isThird of [false, true]) {
      turn();
      await expect.poll(async () => (await placeOf(2, 2)).x > 500).toBe(isThird);
      // Its picture is as high as it is wide.
      await expect.poll(async () => Math.abs((await placeOf(2, 0)).y - y)).toBeLessThan(20);
    }
  });

  test('a list whose next page fails asks again only when it is told to', async () => {
    const path = '/api/v1/score/';
    const first = await server.read<Reply>(`${path}?limit=3`);
    const second = await server.read<Reply>(first.meta.next!);
    const next = '/api/v1/further/';
    await server.rule({ path, body: { ...first, meta: { ...first.meta, next } } });
    await server.rule({ path: next, status: 500 });
    const { see, tap, says } = await open({ ...upright, path: 'Scores' });
    const retry = '加载失败，点此重试';
    await see(retry);
    await server.rule({ path: next, body: { ...second, meta: { next: null } } });
    await tap(retry);
    await says(second.objects[0]!.title);
    const asked = await server.read<{ path: string }[]>('/__dev/requests');
    expect(asked.filter((request) => request.path === next)).toHaveLength(2);
  });
});

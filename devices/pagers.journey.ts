import { expect, test } from 'vitest';
import { onBothSystems, server } from './walk';

type Open = Parameters<Parameters<typeof onBothSystems>[0]>[0]['open'];
type Device = Awaited<ReturnType<Open>>;
type View = Device['roots'][number];

const holds = (view: View, kind: RegExp): boolean =>
  kind.test(view.view) || view.children.some((child: View) => holds(child, kind));

/** The pager in front, and what its native half tells of it. */
function pagerOf({ visible, fire, places }: Device) {
  const pager = () => visible(({ view }: View) => view === 'RNCViewPager').at(-1)!;
  const state = (pageScrollState: 'dragging' | 'settling' | 'idle') => () =>
    fire(pager(), 'topPageScrollStateChanged', { pageScrollState });
  return {
    pages: (): View[] => pager().children,
    shown: () => places.pageOf(pager()),
    drag: state('dragging'),
    settle: state('settling'),
    rest: state('idle'),
    select: (position: number) => fire(pager(), 'topPageSelected', { position }),
    resize: (width: number) => fire(pager(), 'topLayout', { layout: { width } }),
    scroll: (offset: number) => fire(pager(), 'topPageScroll', { position: 0, offset }),
  };
}

onBothSystems(({ os, open }) => {
  test('a swipe starts the next upright video, whether the pager first tells its page or its rest', async () => {
    const device = await open({ path: 'PortraitMusicVideosFlat' });
    const { drag, settle, select, rest } = pagerOf(device);
    await expect.poll(device.readTexts).toContain('长街灯火');
    const swipes = [
      [() => select(1), rest, '渡口来信'],
      [rest, () => select(2), '草木来函'],
    ] as const;
    for (const [first, second, title] of swipes) {
      for (const tell of [drag, settle, first, second]) tell();
      await expect.poll(device.readTexts).toContain(title);
      expect(device.readTexts()).not.toContain('长街灯火');
    }
  });

  test('pulling down the first upright video asks for new ones, and no scroller takes its swipes', async () => {
    const device = await open({ path: 'PortraitMusicVideosFlat' });
    await device.says('长街灯火');
    const { pages, drag, scroll, settle } = pagerOf(device);
    expect(pages().some((page) => holds(page, /ScrollView/))).toBe(false);

    const asked = async () =>
      (await server.read<{ path: string }[]>('/__dev/requests')).filter(({ path }) =>
        path.includes('music_video_flat'),
      ).length;
    const before = await asked();
    if (os === 'ios') {
      drag();
      scroll(-0.1);
      settle();
    } else {
      const isControl = ({ view }: View) => view === 'AndroidSwipeRefreshLayout';
      device.fire(device.visible(isControl).at(-1)!, 'topRefresh', {});
    }
    await expect.poll(asked).toBe(before + 1);
  });

  test('only a swipe turns the tablet’s sections, no late answer of their pager and no turn of an iPad', async () => {
    const device = await open({ layout: 'tablet' });
    const { pages, shown, select, drag, resize } = pagerOf(device);
    await device.tap('我的');
    await expect.poll(shown, { interval: 1 }).toBe(4);
    const isDrawn = (page: number) => holds(pages()[page]!, /Text/);
    select(1);
    // Each section is drawn when it is first turned to.
    await expect.poll(() => isDrawn(4)).toBe(true);
    drag();
    select(2);
    await expect.poll(() => isDrawn(2)).toBe(true);

    if (os === 'ios') {
      // A turn of the device may move the pages, too.
      resize(820);
      select(3);
      drag();
    }
    select(0);
    await expect.poll(device.readTexts).toContain('音乐包');
    expect([1, 3].filter(isDrawn)).toEqual([]);
  });
});

/*
 * Describes the creation pages as plain data: where they open, which parameters they take, how
 * their header looks and which module holds their screen. `satisfies PadPages` checks the rows yet
 * keeps their exact types, which `pages.ts` passes on when it spreads them into the whole table.
 */
import { headerButton } from './headerButton';
import { headers } from '../headers';
import { everywhere, unlessImmersive, type PadPages } from './stacks';

/** Pages to compose, and to work on themes together. */
export const creation = {
  Theme: {
    in: everywhere,
    params: { id: 'digits', immersiveTopBar: 'flag?' },
    link: 'theme/:id',
    topBar: 'hiddenWhenImmersive',
    identity: 'id',
    header: headers.plain,
    ...unlessImmersive,
    title: ['创作页', '創作頁'],
    headerRight: headerButton('ThemeRightButton'),
    // In the row above, `unlessImmersive` is spread after `header`, so its keys win over earlier
    // ones and lose to later ones.
    screen: () => import('@/pad/creation/Theme'),
    presentation: 'push',
  },
  Themes: {
    in: ['Discover'],
    params: { themeType: 'whole' },
    title: ['创作基地', '創作基地'],
    presentation: 'push',
    screen: () => import('@/pad/creation/Themes'),
  },
  NewComposition: {
    in: ['Discover'],
    header: undefined,
    title: ['AI作曲', 'AI作曲'],
    // Phones have further pages for the same, which are opened by these names.
    alsoCalled: ['ZivraMuse', 'Generate'],
    screen: () => import('@/shared/compositions/NewComposition'),
  },
  MyWork: {
    in: ['Discover'],
    title: ['我的创作', '我的創作'],
    screen: () => import('@/shared/compositions/MyWork'),
  },
} satisfies PadPages;

/*
 * Describes the pages for scores, books and articles, with the lists that lead to them. The three
 * detail pages are built alike: an `id` as identity, a link, a request for that id and a header
 * that depends on `immersiveTopBar`. They differ in presentation and in how their header button is
 * loaded.
 */
import { articleRequest, bookRequest, scoreRequest } from '@/shared/reading/requests';
import { headerButton } from './headerButton';
import { headers } from '../headers';
import { everywhere, titles, unlessImmersive, type PadPages } from './stacks';

/** Scores, books and articles. */
export const reading = {
  Score: {
    in: everywhere,
    params: { id: 'digits', immersiveTopBar: 'flag?', ...titles },
    link: 'score/:id',
    topBar: 'hiddenWhenImmersive',
    identity: 'id',
    header: headers.plain,
    ...unlessImmersive,
    title: ['琴谱', '琴譜'],
    isTitledByPage: true,
    asks: scoreRequest,
    // Names no presentation, whereas `Book` and `Article` are pushed.
    screen: () => import('@/pad/reading/Score'),
    // Imports the button's module directly, so that module needs a default export. `headerButton`,
    // which `Article` uses, resolves to the same `{ default }` shape but picks a named export from
    // a shared module.
    headerRight: () => import('@/pad/reading/ScoreHeaderRightButton'),
  },
  Scores: {
    in: ['Discover'],
    header: undefined,
    title: ['琴谱', '琴譜'],
    screen: () => import('@/pad/reading/Scores'),
  },
  Book: {
    in: everywhere,
    params: { id: 'digits', immersiveTopBar: 'flag?', ...titles },
    link: 'book/:id',
    topBar: 'hiddenWhenImmersive',
    identity: 'id',
    header: headers.plain,
    ...unlessImmersive,
    title: ['文集', '文集'],
    isTitledByPage: true,
    asks: bookRequest,
    screen: () => import('@/pad/reading/Book'),
    headerRight: () => import('@/pad/reading/BookHeaderRightButton'),
    presentation: 'push',
  },
  Article: {
    in: everywhere,
    params: { id: 'digits', immersiveTopBar: 'flag?', ...titles },
    link: 'article/:id',
    topBar: 'hiddenWhenImmersive',
    identity: 'id',
    header: headers.plain,
    ...unlessImmersive,
    title: ['文章', '文章'],
    isTitledByPage: true,
    headerRight: headerButton('ArticleRightButton'),
    presentation: 'push',
    asks: articleRequest,
    // `unlessImmersive` has to stay below `header` in this row, as in `Score` and `Book`, for its
    // keys to win.
    screen: () => import('@/pad/reading/Article'),
  },
  ReadingRoom: {
    in: ['MyPage', 'Discover'],
    title: ['阅读间', '閱讀間'],
    screen: () => import('@/shared/reading/ReadingRoom'),
    headerRight: () => import('@/shared/reading/ViewModeButton'),
  },
} satisfies PadPages;

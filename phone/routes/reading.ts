import { articleRequest, bookRequest, scoreRequest } from '@/shared/reading/requests';
import { headers } from '../headers';
import { shareable } from './shareable';
import { everywhere, type PhonePages } from './stacks';

/** Scores, books and articles. */
export const reading = {
  Score: {
    in: everywhere,
    params: { id: 'digits' },
    link: 'score/:id',
    identity: 'id',
    header: headers.plain,
    title: ['琴谱', '琴譜', 'Score'],
    ...shareable('score'),
    asks: scoreRequest,
    screen: () => import('@/phone/reading/Score'),
  },
  Book: {
    in: everywhere,
    params: { id: 'digits' },
    link: 'book/:id',
    identity: 'id',
    header: headers.plain,
    title: ['书籍', '書籍', 'Book'],
    ...shareable('book'),
    asks: bookRequest,
    screen: () => import('@/phone/reading/Book'),
  },
  Article: {
    in: everywhere,
    params: { id: 'digits' },
    link: 'article/:id',
    identity: 'id',
    header: headers.plain,
    title: ['文章', '文章', 'Article'],
    ...shareable('article'),
    asks: articleRequest,
    screen: () => import('@/phone/reading/Article'),
  },
  ReadingRoom: {
    in: ['DiscoverTab', 'MyPageTab'],
    header: headers.plain,
    title: ['岚栖书屋', '嵐棲書屋', 'Reading Room'],
    screen: () => import('@/shared/reading/ReadingRoom'),
    headerRight: () => import('@/shared/reading/ViewModeButton'),
  },
} satisfies PhonePages;

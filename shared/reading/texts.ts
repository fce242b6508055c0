import type { Texts } from '@/core/state/language';
import type { BoardTexts } from '@/shared/messages/texts';

export const articleTexts = {
  failed: [
    '- 网络有误，请稍后重试 -',
    '- 網絡有誤，請稍後重試 -',
    'Network error, please try again later.',
  ],
  author: ['作者：', '作者：', 'Author: '],
  album: ['点此进入专辑：', '點此進入專輯：', 'Enter Album: '],
  unlock: ['解锁该文章', '解鎖該文章', 'Unlock this Article'],
  membersOnly: [
    '* 开通会员，可解锁该文章',
    '* 開通會員，可解鎖該文章',
    '* Subscribe VIP to unlock this article',
  ],
  toBeBought: [
    '* 该文章包含需要购买才可解锁的内容。当前版本暂不支持该功能，请使用最新版本App查看。',
    '* 該文章包含需要購買才可解鎖的內容。當前版本暫不支持該功能，請使用最新版本App查看。',
    '* This article contains content that requires a purchase to unlock. This feature is not supported in the current version; please use the latest version of the app to view it.',
  ],
} satisfies Texts;

export const articleBoardTexts = {
  title: ['留言', '留言', 'Message'],
  placeholder: [
    '请留下您的感悟、思考',
    '請留下您的感悟、思考',
    'Record your insights and thoughts.',
  ],
  pending: ['待审核', '待審核', 'Pending review'],
} satisfies BoardTexts;

export const scoreTexts = {
  notLogin: ['您尚未登录', '您尚未登入', 'You are not logged in yet.'],
  signInFor: [
    '登录后可查看剩下的{count}页内容',
    '登入後可查看剩下的{count}頁內容',
    'After logging in, you can view the remaining {count} pages of content.',
  ],
  signIn: ['前往登录/注册', '前往登入/註冊', 'Login / Sign up'],
  videos: ['相关视频', '相關視訊', 'Related Videos'],
  unlock: ['解锁该琴谱', '解鎖該琴譜', 'Unlock this Score'],
  membersOnly: [
    '* 开通会员，可解锁该琴谱剩下的{count}页内容',
    '* 開通會員，可解鎖該琴譜剩下的{count}頁內容',
    '* By subscribing as a member, you can unlock the remaining {count} pages of this sheet music.',
  ],
  toBeBought: [
    '* 该琴谱包含需要购买才可解锁的内容。当前版本暂不支持该功能，请使用最新版本App查看。',
    '* 該琴譜包含需要購買才可解鎖的內容。當前版本暫不支援該功能，請使用最新版本App查看。',
    '* This sheet music includes content that requires a purchase to unlock. This feature is not supported in the current version. Please use the latest version of the app to view.',
  ],
  page: ['第{count}页', '第{count}頁', 'Page {count}'],
} satisfies Texts;

/** Signs before the titles of texts that aren't free. */
export const lockTexts = {
  members: ['[会员] ', '[會員] ', '[VIP] '],
  paid: ['[付费] ', '[付費] ', '[Pay] '],
} satisfies Texts;

/** Texts for the page of a book, where tablets use different words. */
export const bookTexts = {
  phone: {
    count: ['共有{count}篇文章', '共有{count}篇文章', '{count} articles in total'],
    toCards: ['点击切换为图文模式', '點選切換為圖文模式', 'Switch to image-text mode'],
    toContents: ['点击切换为列表模式', '點選切換為列錶模式', 'Switch to list mode'],
    empty: [
      '- 该文集暂无文章，敬请期待 -',
      '- 該文集暫無文章，敬請期待 -',
      'This book has no articles. Please stay tuned.',
    ],
  },
  tablet: {
    count: ['共 {count} 篇文章', '共 {count} 篇文章'],
    toCards: ['图文模式', '圖文模式'],
    toContents: ['列表模式', '列表模式'],
    empty: ['- 该文集暂无文章，敬请期待 -', '- 該文集暫無文章，敬請期待 -'],
  },
} satisfies Record<string, Texts>;

export const contentsTexts = { title: ['目录', '目錄', 'Contents'] } satisfies Texts;

export const withCount = (text: string, count: number) => text.replace('{count}', String(count));

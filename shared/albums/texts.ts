import type { Texts } from '@/core/state/language';

export const texts = {
  introduction: ['专辑介绍', '專輯介紹', 'Album Introduction'],
  statement: ['创作者自述', '創作者自述', "Creator's Statement"],

  playAlbum: ['播放专辑', '播放專輯', 'Play Album'],
  playAll: ['播放全部', '播放全部'],
  play: ['播放', '播放', 'Play'],
  favorite: ['收藏', '收藏', 'Add to favorites'],
  favorited: ['已收藏', '已收藏', 'Remove from favorites'],
  share: ['分享', '分享', 'Share'],

  masterTape: ['臻享母带', '臻享母帶', 'Master Tape'],
  masterHint: [
    '整辑母带合集 · 一轨收听',
    '整輯母帶合集 · 一軌收聽',
    'Full album masters · one track',
  ],

  videoComps: ['相关影视', '相關影視', 'Related Films'],
  products: ['相关产品', '相關產品', 'Related Products'],
  themes: ['相关创作页', '相關創作頁', 'Related Workhub'],
  musicVideos: ['相关视频', '相關視訊', 'Related Videos'],
  articles: ['相关文章', '相關文章', 'Related Articles'],
  scores: ['相关琴谱', '相關琴譜', 'Related Scores'],

  scoreLocked: [
    '开通会员，可解锁该琴谱',
    '開通會員，可解鎖該琴譜',
    'Subscribe VIP to unlock this score.',
  ],
  notNow: ['再看看', '再看看', 'Next time'],
  subscribe: ['前往开通', '前往開通', 'Subscribe'],
} satisfies Texts;

export const listTexts = {
  empty: ['暂无任何专辑', '暫無任何專輯', 'No albums'],
  isNew: ['新专辑', '新專輯', 'New album'],
} satisfies Texts;

import type { TextRow } from '@/core/state/language';

/** Titles of what was found. */
export const titles = {
  music: ['音乐：', '音樂：', 'Music: '],
  albums: ['专辑：', '專輯：', 'Albums: '],
  musicPackages: ['音乐包：', '音樂包：'],
  books: ['文集：', '文集：'],
  articles: ['文章：', '文章：'],
  musicVideos: ['视频：', '視訊：'],
  scores: ['琴谱：', '琴譜：'],
  themes: ['创作页：', '創作頁：', 'Workhub: '],
} satisfies Record<string, TextRow>;

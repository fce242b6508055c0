import type { Texts } from '@/core/state/language';

export const texts = {
  title: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  inProduction: [
    '该剧正在制作中，敬请期待',
    '該劇正在製作中，敬請期待',
    'The series is currently in production. Stay tuned!',
  ],
  empty: ['暂无任何内容', '暫無任何內容', 'No content'],
  close: ['关闭', '關閉', 'Close'],
} satisfies Texts;

import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';

const isPhone = info.layout === 'phone';

export const showcaseTexts = {
  benefits: ['会员权益', '會員權益', 'VIP Benefits'],
  planned: [
    '正在筹划内容，敬请期待',
    '正在籌劃內容，敬請期待',
    'Planning content, please stay tuned.',
  ],
  audios: ['会员音乐', '會員音樂', 'VIP Music'],
  discover: ['探索板块', '探索板塊', 'Discover Section'],
  skins: ['App美化主题', 'App美化主題', 'App Aesthetic Themes'],
  albums: isPhone ? ['原创专辑内容', '原創專輯內容', 'VIP Albums'] : ['视频', '視訊'],
  scores: isPhone ? ['琴谱内容', '琴譜內容', 'VIP Scores'] : ['琴谱', '琴譜'],
} satisfies Texts;

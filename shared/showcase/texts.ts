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
  noAudios: ['暂无相关会员音乐', '暫無相關會員音樂', 'No related VIP music'],
  discover: ['探索板块', '探索板塊', 'Discover Section'],
  skins: ['App美化主题', 'App美化主題', 'App Aesthetic Themes'],
  noSkins: ['暂无相关主题', '暫無相關主題', 'No related themes available'],
  albums: ['原创专辑内容', '原創專輯內容', 'VIP Albums'],
  soundtracks: isPhone ? ['配乐原声', '配樂原聲', 'OST Albums'] : ['原声带', '原聲帶'],
  originals: isPhone ? ['原创专辑', '原創專輯', 'Original Albums'] : ['个人辑', '個人輯'],
  noAlbums: ['暂无任何专辑', '暫無任何專輯', 'No albums'],
  scores: isPhone ? ['琴谱内容', '琴譜內容', 'VIP Scores'] : ['琴谱', '琴譜'],
  noScores: ['暂无任何琴谱', '暫無任何琴譜', 'No scores'],
} satisfies Texts;

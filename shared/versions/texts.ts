import type { Texts } from '@/core/state/language';

/** Words of an offer to upgrade, for which the server usually sends its own. */
export const offerTexts = {
  message: [
    '发现新版本，是否更新？',
    '發現新版本，是否更新？',
    'There is a newer version. Update now?',
  ],
  later: ['再看看', '再看看', 'Maybe Later'],
  upgrade: ['立即更新', '立即更新', 'Upgrade'],
} satisfies Texts;

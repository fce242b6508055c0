import { whileLoading } from '@/core/acting';
import { showToast } from '@/core/kit/overlay';
import { getState } from '@/core/state';
import { textsFor, type Texts } from '@/core/state/language';
import { handOver, type Channel } from '@/shared/sharing/channels';
import { getShareInfo } from '@/shared/sharing/requests';
import { downloadLink } from '@/shared/sharing/share';
import { ShareMenu } from './ShareMenu';

const texts = {
  sharing: ['正在发起分享', '正在發起分享', 'Sharing'],
  failed: [
    '分享失败，请稍后重试',
    '分享失敗，請稍後重試',
    'Sharing failed. Please try again later.',
  ],
} satisfies Texts;

async function share(channel: Channel) {
  const language = getState().current_language || 'CHS';
  const words = textsFor(texts, language);
  const card = await whileLoading(words.sharing, () => getShareInfo(language));
  if (card) handOver(channel, card);
  else showToast(words.failed, 2500);
}

const target = { share: (channel: Channel) => void share(channel), link: downloadLink };

/** The menu that shares the app itself. */
export default function AppShareMenu({ onClose }: { onClose: () => void }) {
  return <ShareMenu target={target} onClose={onClose} />;
}

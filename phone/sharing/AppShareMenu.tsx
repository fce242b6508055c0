import { settings } from '@/core/device/settings';
import { showLoading, showToast } from '@/core/kit/overlay';
import { getState } from '@/core/state';
import { textsFor } from '@/core/state/language';
import { handOver, type Channel } from '@/shared/sharing/channels';
import { getShareInfo } from '@/shared/sharing/requests';
import ShareMenu from './ShareMenu';
import { texts } from './texts';

async function shareApp(channel: Channel) {
  const language = getState().current_language || 'CHS';
  const words = textsFor(texts, language);
  const hideLoading = showLoading(words.sharing);
  const card = await getShareInfo(language);
  hideLoading();
  if (card) void handOver(channel, card);
  else showToast(words.failed, 2500);
}

/** Shares the app itself. */
export default function AppShareMenu({ onClose }: { onClose: () => void }) {
  return (
    <ShareMenu
      onClose={onClose}
      onShare={(channel) => void shareApp(channel)}
      link={() => `${settings.mobileSite}/download/app`}
    />
  );
}

import { settings } from '@/core/device/settings';
import { getState } from '@/core/state';
import { handOver } from '@/shared/sharing/channels';
import { copyLink, shareCard, type ContentKind } from './contents';
import ShareMenu from './ShareMenu';

export interface ContentShareMenuProps {
  kind: ContentKind;
  record: object;
  onClose: () => void;
}

/** Shares the content that a page shows. */
export default function ContentShareMenu({ kind, record, onClose }: ContentShareMenuProps) {
  const site = settings.mobileSite;
  return (
    <ShareMenu
      onClose={onClose}
      onShare={(channel) => {
        const { current_language, my_profile } = getState();
        const language = current_language || 'CHS';
        const sharer = { site, language, profileId: my_profile.id, time: Date.now() };
        void handOver(channel, shareCard(kind, record, sharer));
      }}
      link={() => copyLink(kind, record, site)}
    />
  );
}

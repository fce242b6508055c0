import { trackTarget } from '@/shared/sharing/share';
import { ShareMenu } from './ShareMenu';

/** Shares what plays. */
export default function TrackShareMenu({ onClose }: { onClose: () => void }) {
  return <ShareMenu target={trackTarget} onClose={onClose} />;
}

import { trackTarget } from '@/shared/sharing/share';
import { ShareMenu } from './ShareMenu';

/** The menu that shares the track that is playing. */
export default function TrackShareMenu({ onClose }: { onClose: () => void }) {
  return <ShareMenu target={trackTarget} onClose={onClose} closeOnBackKey />;
}

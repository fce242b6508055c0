import { useTexts } from '@/core/state/language';
import { contentTarget } from '@/shared/sharing/share';
import { tileTexts } from '@/shared/sharing/texts';
import { TileSheet } from '@/shared/sharing/TileSheet';
import { useShareEntries } from '@/shared/sharing/useShareEntries';

interface PortraitMusicVideoMenuProps {
  short_video: object | undefined;
  visible: boolean;
  onHide?: () => void;
}

/** Shares the music video that fills the page. */
export default function PortraitMusicVideoMenu({
  short_video,
  visible,
  onHide = () => {},
}: PortraitMusicVideoMenuProps) {
  const words = useTexts(tileTexts);
  const { entries = [], replies } = useShareEntries({
    target: contentTarget('portraitMusicVideo', short_video),
    onClose: onHide,
    words: tileTexts,
  });
  return (
    <TileSheet visible={visible} entries={entries} label={words.share} onClose={onHide}>
      {replies}
    </TileSheet>
  );
}

import { StyleSheet } from 'react-native';
import { Backdrop } from '@/core/kit/Backdrop';
import { useTexts } from '@/core/state/language';
import { DropDown } from '@/shared/sharing/DropDown';
import { shownFilmEpisode, type SharedFilm } from '@/shared/sharing/episodes';
import { contentTarget } from '@/shared/sharing/share';
import { texts } from '@/shared/sharing/texts';
import { useBriefShareEntries } from '@/shared/sharing/useShareEntries';

interface ZivraMovieDetailShareMenuProps {
  zivraMovie: SharedFilm | undefined;
  videoIndex?: number;
  menuTop?: number;
  menuRight?: number;
  onClose: () => void;
}

/** The menu at the top of a film's page, which shares the episode being watched. */
export default function ZivraMovieDetailShareMenu({
  zivraMovie,
  videoIndex,
  menuTop = 0,
  menuRight = 0,
  onClose,
}: ZivraMovieDetailShareMenuProps) {
  const words = useTexts(texts);
  const target = contentTarget('film', shownFilmEpisode(zivraMovie, videoIndex));
  const entries = useBriefShareEntries({ target, onClose });
  if (!entries) return null;
  return (
    <Backdrop color="transparent" onTouchOutside={onClose} onBack={onClose} style={styles.page}>
      <DropDown entries={entries} label={words.share} top={menuTop} right={menuRight} />
    </Backdrop>
  );
}

const styles = StyleSheet.create({ page: { zIndex: 3 } });

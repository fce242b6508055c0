import { StyleSheet } from 'react-native';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { record, text } from '@/core/loading/read';
import { useKnown } from '@/core/navigation';

const readCovered = record({ cover: text() });

interface PressedPictureProps {
  /** Address of a picture for pages that were opened by a link. */
  otherwise?: string;
}

/** Fills a player with the picture that led to it, until the video has one of its own. */
export function PressedPicture({ otherwise }: PressedPictureProps) {
  const source = useKnown(readCovered)?.cover || otherwise;
  return source ? (
    <ReloadableImage source={source} resizeMode="contain" style={styles.picture} />
  ) : null;
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});

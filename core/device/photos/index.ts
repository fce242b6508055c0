import { files } from '../files';
import { fileNameOf } from './fileNameOf';
import { squareSize, type Photos } from './types';

export type * from './types';

async function toSquareJpeg(uri: string): Promise<string> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const size = { width: squareSize, height: squareSize };
  const image = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  const saved = await image.saveAsync({ base64: true, format: SaveFormat.JPEG, compress: 0.9 });
  return saved.base64 ?? '';
}

export const photos: Photos = {
  // The system's picker brings its own texts.
  async pickSquare() {
    const { launchImageLibraryAsync } = await import('expo-image-picker');
    try {
      const { assets } = await launchImageLibraryAsync({
        mediaTypes: 'images',
        allowsEditing: true,
        aspect: [1, 1],
      });
      const photo = assets?.[0];
      if (!photo) return { missing: 'cancelled' };
      return { picture: await toSquareJpeg(photo.uri) };
    } catch (error) {
      const isForbidden = /permission/i.test((error as { code?: string }).code ?? '');
      return { missing: isForbidden ? 'forbidden' : 'cancelled' };
    }
  },

  async save(address) {
    const { requestPermissionsAsync, saveToLibraryAsync } =
      await import('expo-media-library/legacy');
    const { granted } = await requestPermissionsAsync(true);
    if (!granted) throw new Error('The photo library is closed to this app');
    if (!address.startsWith('http')) {
      await saveToLibraryAsync(await files.toShowable(address));
      return;
    }
    const copy = `${files.cache}/photos/${fileNameOf(address)}`;
    try {
      await files.download(address, copy);
      await saveToLibraryAsync(await files.toShowable(`file://${copy}`));
    } finally {
      await files.delete(copy);
    }
  },
};

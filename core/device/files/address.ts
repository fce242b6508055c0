import { Paths, type Directory } from 'expo-file-system';

import { toPath } from './paths';

export const folderPath = (folder: Directory) => toPath(decodeURI(folder.uri)).replace(/\/$/, '');

export const documents = folderPath(Paths.document);

/** The address of a file on a device, as its players and pictures take it. */
export function toUri(path: string): string {
  // An update of the app may move its folder on iOS; paths kept from before still name their file.
  const present = toPath(path).replace(/^.*\/Documents(?=\/)/, documents);
  return `file://${present.split('/').map(encodeURIComponent).join('/')}`;
}

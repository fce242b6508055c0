interface FileEntry {
  name: string;
  /** In bytes. */
  size: number;
}

/**
 * Files of the app's own. A path is plain text, `/…/a b.mp3`, and may have `file://` before it.
 * Folders come into being with the first file in them.
 */
export interface Files {
  /** Paths without a final slash: what stays, and what the system may clear. */
  documents: string;
  cache: string;

  exists(path: string): Promise<boolean>;
  /** The files in a folder, without those in folders below it; none when there is no folder. */
  list(folder: string): Promise<FileEntry[]>;
  /** Reading a file that doesn't exist is refused. */
  readText(path: string): Promise<string>;
  readBase64(path: string): Promise<string>;
  writeText(path: string, text: string): Promise<void>;
  writeBase64(path: string, base64: string): Promise<void>;
  /** Replaces what stands at the new path. */
  move(from: string, to: string): Promise<void>;
  /** A file, or a folder with all that is in it. Nothing happens when there is none. */
  delete(path: string): Promise<void>;
  /** Leaves a whole file or none; refused when the server answers anything but success. */
  download(
    address: string,
    path: string,
    onProgress?: (received: number, total: number) => void,
  ): Promise<void>;

  /** Addresses that players and pictures take; those of the web stay as they are. */
  toPlayable(url: string): Promise<string>;
  toShowable(url: string): Promise<string>;
}

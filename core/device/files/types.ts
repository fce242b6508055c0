interface FileEntry {
  name: string;
  /** Size in bytes. */
  size: number;
  /** When it was written, in milliseconds since the epoch; 0 when the system doesn't know. */
  modified: number;
}

/**
 * Files of the app's own. A path is plain text, `/…/a b.mp3`, and may have `file://` before it.
 * Folders come into being with the first file in them.
 */
export interface Files {
  /** Folder for what stays, and folder that the system may clear; both without a final slash. */
  documents: string;
  cache: string;

  exists(path: string): Promise<boolean>;
  /** The files in a folder, without those in folders below it; none when there is no folder. */
  list(folder: string): Promise<FileEntry[]>;
  /** Rejects when the file doesn't exist. */
  readText(path: string): Promise<string>;
  readBase64(path: string): Promise<string>;
  writeText(path: string, text: string): Promise<void>;
  writeBase64(path: string, base64: string): Promise<void>;
  /** Replaces a file that is already at the new path. */
  move(from: string, to: string): Promise<void>;
  /** Deletes a file, or a folder with all that is in it. Nothing happens when there is none. */
  delete(path: string): Promise<void>;
  /**
   * Downloads a whole file or leaves none; rejects when the server answers anything but success.
   */
  download(
    address: string,
    path: string,
    onProgress?: (received: number, total: number) => void,
    signal?: AbortSignal,
  ): Promise<void>;

  /** Turns an address into one that players and pictures take; web addresses stay as they are. */
  toPlayable(url: string): Promise<string>;
  toShowable(url: string): Promise<string>;
}

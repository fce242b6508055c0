export interface Installer {
  /**
   * Hands a downloaded package of the app to Android's installer; false when the file isn't this
   * app by the same maker, and then nothing is opened.
   */
  open(path: string): Promise<boolean>;
}

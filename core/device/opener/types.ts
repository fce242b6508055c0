export interface Opener {
  /** Leaves the app for a web page or another app; false when nothing on the device can open it. */
  open(address: string): Promise<boolean>;
  /** The app's own page in the system settings, where refused permissions are given. */
  openSettings(): Promise<void>;
  /** Only Android lets an app close itself. */
  exitApp(): void;
}

export type AppActivity = 'active' | 'inactive' | 'background';

export interface AppStateService {
  current(): AppActivity;
  /** Tells each change; 'active' when the app comes to the foreground. Returns the way to stop. */
  listen(listener: (activity: AppActivity) => void): () => void;
}

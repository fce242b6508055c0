import * as SplashScreen from 'expo-splash-screen';

export const launchScreen = {
  /** Call before the first drawing: the launch screen then stays until `hide`. */
  keep: () => void SplashScreen.preventAutoHideAsync(),
  hide: () => SplashScreen.hide(),
};

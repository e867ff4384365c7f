import { expoModule } from './modules-core';

/* expo-splash-screen 58.0, SplashScreenModule.kt and .swift. */

let isThere = true;

/** Whether the picture of the start still hides the app. */
export const isSplashThere = (): boolean => isThere;

export const splashScreen = expoModule('ExpoSplashScreen', {
  preventAutoHideAsync: async () => true,
  hide: () => void (isThere = false),
});

import { events } from './module';
import { soon } from './clock';

/* @react-native-firebase/app 26.4 and its analytics, as a build with the files of its service has them. */

const settings = {
  appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
  options: { appId: '1', apiKey: '1', projectId: '1' },
};

const done = () => soon(null);

export const firebaseModules = {
  NativeRNFBTurboApp: {
    getConstants: () => ({ NATIVE_FIREBASE_APPS: [settings], FIREBASE_RAW_JSON: '{}' }),
    eventsNotifyReady: () => {},
    eventsAddListener: () => {},
    eventsRemoveListener: () => {},
    ...events,
  },
  NativeRNFBTurboAnalytics: { logEvent: done, setUserId: done, setUserProperty: done },
};

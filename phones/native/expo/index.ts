/*
 * Gathers Expo's modules in one table and hands them out through the proxy on `expo`, beside the
 * base classes, folders and id maker that Expo's JavaScript expects there. A name is looked up
 * when it is read, and the modules themselves are made once, as their files load. A name outside
 * the table becomes a fault of the test, while a name listed as absent is simply undefined.
 */
import { EventEmitter, NativeModule, SharedObject, SharedRef, expoModule } from './modules-core';
import { aes, crypto, randomId } from './crypto';
import { caches, documents, fileSystem } from './file-system';
import { camera } from './camera';
import { clipboard } from './clipboard';
import { device } from './device';
import { fail } from '../faults';
import { fetchModule } from './fetch';
import { imageManipulator } from './image-manipulator';
import { imagePicker } from './image-picker';
import { keepAwake } from './keep-awake';
import { localization } from './localization';
import { location } from './location';
import { notificationModules } from './notifications';
import { secureStore } from './secure-store';
import { splashScreen } from './splash-screen';
import { storeReview } from './store-review';
import { taskManager } from './task-manager';
import { version } from 'expo/package.json';

/** What a build for stores hasn't. */
const absent: Readonly<Record<string, undefined>> = {
  ExpoUpdates: undefined,
  ExpoGo: undefined,
  NativeModulesProxy: undefined,
  NativeUnimoduleProxy: undefined,
  ExpoDomWebViewModule: undefined,
};

/**
 * Later entries win over earlier ones of the same name, so a module added below would hide its
 * entry in `absent`.
 */
const modules: Readonly<Record<string, object | undefined>> = {
  ...absent,
  ...notificationModules,
  ExpoCamera: camera,
  ExpoClipboard: clipboard,
  ExpoCrypto: crypto,
  ExpoCryptoAES: aes,
  ExpoDevice: device,
  ExpoFetchModule: fetchModule,
  ExpoImageManipulator: imageManipulator,
  ExpoKeepAwake: keepAwake,
  ExpoLocalization: localization,
  ExpoLocation: location,
  ExpoSecureStore: secureStore,
  ExpoSplashScreen: splashScreen,
  ExpoStoreReview: storeReview,
  ExpoTaskManager: taskManager,
  // expo-constants 59.0, ConstantsModule.kt and .swift: an app of its own.
  ExponentConstants: expoModule('ExponentConstants', {
    appOwnership: null,
    manifest: null,
    executionEnvironment: 'bare',
  }),
  ExponentImagePicker: imagePicker,
  FileSystem: fileSystem,
};

/** expo-modules-core, JSIContext.cpp: what Expo's JavaScript finds as the engine's own. */
export const expo = {
  EventEmitter,
  NativeModule,
  SharedObject,
  SharedRef,
  expoModulesCoreVersion: { version },
  cacheDir: `${caches}/`,
  documentsDir: `${documents}/`,
  uuidv4: randomId,
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  modules: new Proxy(modules, {
    get: (_all, name) => {
      // JavaScript itself may read symbols off an object, for instance to print it, and that must
      // not count as a missing module.
      if (typeof name === 'symbol') return undefined;
      // The test is `in`, not truthiness: ExpoGo is a key whose value is undefined and passes
      // quietly. For an unlisted name `fail` only records the fault and doesn't throw, so the read
      // still gives undefined.
      if (!(name in modules)) fail(new Error(`Nobody has written down Expo's module ${name}`));
      return modules[name];
    },
  }),
};

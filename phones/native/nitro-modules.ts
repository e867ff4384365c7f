/*
 * Puts a global NitroModulesProxy in place when `install` is called, through which libraries
 * create native objects by name. Each one comes wrapped by nativeModule, so an unknown member is
 * recorded as a fault.
 */
import { backgroundTimer } from './nitro-bg-timer';
import { fail } from './faults';
import { mmkvObjects } from './mmkv';
import { nativeModule } from './module';

/* react-native-nitro-modules 0.37, HybridNitroModulesProxy.cpp: makes the libraries' native objects by their names. */

const objects: Readonly<Record<string, object>> = { ...mmkvObjects, NitroBackgroundTimer: backgroundTimer };

const proxy = {
  createHybridObject: (name: string) => {
    const known = objects[name];
    if (known) return nativeModule(name, known);
    const error = new Error(`Nobody has written down ${name}`);
    // Recorded before it is thrown, so the test fails even if the library catches the error.
    fail(error);
    throw error;
  },
  hasHybridObject: (name: string) => name in objects,
};

export const nitroModules = {
  install: () => void Object.assign(globalThis, { NitroModulesProxy: proxy }),
};

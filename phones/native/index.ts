import './engine';
import './time';
import { appState, comeBack, putAway } from './react-native/app-state';
import { callable, emit, registerCallableModule } from './react-native/callable';
import { dispatch, roots, uiManager, windowInFront } from './react-native/views';
import { reactNativeGlobals, reactNativeModules } from './react-native/modules';
import { backgroundActions } from './background-actions';
import { bleManager } from './ble-manager';
import { expo } from './expo';
import { fail } from './faults';
import { firebaseModules } from './firebase';
import { gestureHandler } from './gesture-handler';
import { host } from './given';
import { maps } from './maps';
import { nativeModule } from './module';
import { nitroModules } from './nitro-modules';
import { pickerModules } from './datetimepicker';
import { runtimeScheduler } from './react-native/scheduler';
import { safeAreaContext } from './safe-area-context';
import { tcpSockets } from './tcp-socket';
import { timerGlobals } from './react-native/timers';
import { webView } from './webview';
import { wifiManager } from './wifi-reborn';

/* The native half of a phone: what the app's release bundle finds there. It runs in the app's world, right before it. */

export { faults } from './faults';
export { longTask } from './background-actions';
export { isSplashThere } from './expo/splash-screen';
export { pressNotification } from './expo/notifications';
export { receivePush } from './expo/task-manager';
export { drawing } from './react-native/views';
export { fields, isDrawn, press, pressables, read, swipe, type } from './screen';
export { appState, comeBack, putAway };

const modules: Readonly<Record<string, object | undefined>> = {
  ...reactNativeModules,
  ...firebaseModules,
  ...pickerModules,
  BleManager: bleManager,
  NitroModules: nitroModules,
  RNBackgroundActions: backgroundActions,
  RNCSafeAreaContext: safeAreaContext,
  RNGestureHandlerModule: gestureHandler,
  RNCWebViewModule: webView,
  RNMapsAirModule: maps,
  // react-native-screens 4.31 and react-native-svg 15.16: all that the app wants of them is in their views.
  RNSModule: {},
  RNSVGRenderableModule: {},
  RNSVGSvgViewModule: {},
  TcpSockets: tcpSockets,
  WifiManager: wifiManager,
};

/** What a release build hasn't, and React Native does without. */
const absent = new Set(['NativeUnimoduleProxy', 'EXDevLauncher', 'ExpoGo', 'ExpoUpdates']);

const made = new Map<string, object>([
  // react-native 0.89, ReactNativeFeatureFlagsOverridesOSSStable.h: all others are as React Native's JavaScript has them.
  ['NativeReactNativeFeatureFlagsCxx', { useSharedAnimatedBackend: () => true }],
]);

function moduleOf(name: string): object | null {
  const ready = made.get(name);
  if (ready) return ready;
  const known = modules[name];
  if (!known) {
    if (!absent.has(name)) fail(new Error(`Nobody has written down the native module ${name}`));
    return null;
  }
  const module = nativeModule(name, known);
  made.set(name, module);
  return module;
}

const world = globalThis as Record<string, unknown>;

Object.assign(world, timerGlobals, reactNativeGlobals, {
  global: world,
  window: world,
  self: world,
  RN$registerCallableModule: registerCallableModule,
  __turboModuleProxy: moduleOf,
  nativeModuleProxy: new Proxy(
    {},
    { get: (_all, name) => (typeof name === 'symbol' ? undefined : moduleOf(name)) },
  ),
  nativeFabricUIManager: uiManager,
  nativeRuntimeScheduler: runtimeScheduler,
  expo,
  // The engine's own, whose bytes are of this world.
  TextEncoder: class {
    encode(text = ''): Uint8Array {
      return Uint8Array.from(host.bytesOf(text));
    }
  },
});

const rootName = 'TavloApp';
let root = 11;

/** The phone's own part of the app starts its first screen. */
export const open = (): void =>
  callable('AppRegistry')?.runApplication(
    rootName,
    { initialProps: {}, rootTag: root, fabric: true, concurrentRoot: true },
    1,
  );

/** Android's Back goes to the window in front. */
export function goBack(): void {
  const window = windowInFront();
  if (window) dispatch(window.instance, 'topRequestClose', {});
  else emit('hardwareBackPress', null);
}

/** Android ends what is on the screen and makes it anew, for want of memory or in another language; the app goes on. */
export function makeAnew(): void {
  putAway();
  const { RN$stopSurface: stop } = world as { readonly RN$stopSurface?: (tag: number) => void };
  stop?.(root);
  roots.delete(root);
  root += 10;
  open();
  comeBack();
}

/*
 * Answers React Native's JavaScript in place of a phone, with a table of native modules by name
 * and the globals that it expects of its engine. Many answers are fixed or do nothing; those with
 * an effect hand over to the app state, the permissions, the timers, the fault reports or
 * `pocket`. Constants are worked out once, when this is loaded, so the platform, API level, locale
 * and first app state must be settled before the import. Methods look at the state when they are
 * called.
 */
import { appState, endHeadless, putAway } from './app-state';
import { ask, isAllowed, leaveFor } from '../leave';
import { elapsed, idleCallbacks } from './timers';
import { host, isAndroid, pocket } from '../given';
import { later, soon } from '../clock';
import { animatedModule } from './animated';
import { dom } from './dom';
import { events } from '../module';
import { fail } from '../faults';
import { mirroredLanguages } from '../../../src/platform/mirrored-languages';
import { screenSize } from './views';
import { version } from 'react-native/package.json';
import { webSocketModule } from './web-socket';

/* react-native 0.89, ReactAndroid/src/main/java and React/CoreModules: its own small modules. */

const withConstants = <V extends object, M extends object>(values: V, more?: M) => ({
  // Each call hands out the same object. `more` is spread last, so a method in it wins over one of
  // the same name in `events`.
  getConstants: () => values,
  ...events,
  ...more,
});

type Tell<T> = (value: T) => void;

/**
 * "0.89.1" becomes 0, 89 and 1; a part that is absent counts as 0.
 */
const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number);
const reactNativeVersion = { major, minor, patch };

const platformConstants = isAndroid
  ? {
      isTesting: false,
      isDisableAnimations: true,
      reactNativeVersion,
      Version: pocket.api,
      Release: '17',
      Serial: '',
      Fingerprint: '',
      Model: 'Phone',
      Brand: 'any',
      Manufacturer: 'any',
      ServerHost: '',
      uiMode: 'normal',
    }
  : {
      isTesting: false,
      isDisableAnimations: true,
      reactNativeVersion,
      forceTouchAvailable: false,
      osVersion: '26.1',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
      isMacCatalyst: false,
    };

const screen = { ...screenSize, scale: 3, fontScale: 1 };
/**
 * Android is told physical pixels, an iPhone points: at a scale of 3, 390 by 844 points are 1170
 * by 2532 pixels, and 480 dpi is three times Android's base of 160.
 */
const pixels = {
  ...screen,
  width: screenSize.width * screen.scale,
  height: screenSize.height * screen.scale,
  densityDpi: 480,
};

/** The native project allows it only for the languages of the app. */
const isMirrored = mirroredLanguages.includes(pocket.locale.split('-')[0] ?? '');

/**
 * Nothing opens: the address is noted in `pocket.visited`, in the order of the calls, and the
 * promise gives true. `openSettings` leaves its trace there too, as 'settings:'.
 */
const go = (where: string) => {
  pocket.visited.push(where);
  return soon(true);
};
const links = {
  getInitialURL: () => soon(null),
  openURL: go,
  canOpenURL: () => soon(true),
  openSettings: () => go('settings:'),
};

interface Exception {
  readonly message: string;
  readonly stack: readonly { readonly methodName: string; readonly lineNumber: number | null }[];
  readonly componentStack?: string;
}

/**
 * Answers within the call itself, before it returns, unlike `getCurrentAppState`, which goes
 * through `later`.
 */
const no = (tell: Tell<boolean>) => tell(false);

export const reactNativeModules: Readonly<Record<string, object | undefined>> = {
  PlatformConstants: withConstants(platformConstants),
  DeviceInfo: withConstants({
    Dimensions: isAndroid
      ? { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels }
      : { window: screen, screen },
    isEdgeToEdge: true,
    isIPhoneX_deprecated: true,
  }),
  SourceCode: withConstants({ scriptURL: 'file:///main.jsbundle' }),
  I18nManager: withConstants({
    isRTL: isMirrored,
    doLeftAndRightSwapInRTL: true,
    localeIdentifier: pocket.locale.replace('-', '_'),
  }),
  StatusBarManager: withConstants(
    { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
    { setStyle: () => {}, setColor: () => {}, setHidden: () => {}, setTranslucent: () => {} },
  ),
  Appearance: { getColorScheme: () => 'light', setColorScheme: () => {}, ...events },
  AppState: withConstants(
    { initialAppState: appState() },
    {
      // The state is read when the answer goes out, not when the question comes in, so a change in
      // between is told.
      getCurrentAppState: (tell: Tell<{ readonly app_state: string }>) =>
        later(() => tell({ app_state: appState() })),
    },
  ),
  NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => void Promise.resolve().then(run).catch(fail) },
  NativeIdleCallbacksCxx: idleCallbacks,
  NativePerformanceCxx: {
    now: elapsed,
    timeOrigin: () => 0,
    mark: () => {},
    measure: () => {},
    reportMark: () => {},
    reportMeasure: () => {},
    clearMarks: () => {},
    clearMeasures: () => {},
    getMarkTime: () => 0,
  },
  ExceptionsManager: {
    reportException: ({ message, stack, componentStack = '' }: Exception) => {
      const way = stack.slice(0, 12).map(({ methodName, lineNumber }) => `  ${methodName} ${lineNumber}`);
      fail([message, ...way, componentStack].join('\n'));
    },
    updateExceptionMessage: () => {},
    dismissRedbox: () => {},
  },
  AccessibilityInfo: {
    isReduceMotionEnabled: no,
    isTouchExplorationEnabled: no,
    isHighTextContrastEnabled: no,
    isInvertColorsEnabled: no,
    isGrayscaleEnabled: no,
    isAccessibilityServiceEnabled: no,
    announceForAccessibility: () => {},
    setAccessibilityFocus: () => {},
  },
  AccessibilityManager: {
    ...events,
    getCurrentVoiceOverState: no,
    getCurrentReduceMotionState: no,
    getCurrentBoldTextState: no,
    getCurrentGrayscaleState: no,
    getCurrentInvertColorsState: no,
    getCurrentReduceTransparencyState: no,
    getCurrentDarkerSystemColorsState: no,
    getCurrentPrefersCrossFadeTransitionsState: no,
    announceForAccessibility: () => {},
    announceForAccessibilityWithOptions: () => {},
    setAccessibilityFocus: () => {},
  },
  PermissionsAndroid: {
    checkPermission: (name: string) => soon(isAllowed(name)),
    shouldShowRequestPermissionRationale: () => soon(false),
    // The last argument is a function, so `leaveFor` isn't read before `ask` calls it.
    requestPermission: (name: string) => ask('react-native', [name], () => leaveFor(name)),
    // Several names give an object by name: ['A', 'B'] becomes one with the keys A and B, and no
    // names an empty one.
    requestMultiplePermissions: (names: readonly string[]) =>
      ask('react-native', names, () => Object.fromEntries(names.map(name => [name, leaveFor(name)]))),
  },
  IntentAndroid: links,
  LinkingManager: { ...links, ...events },
  DeviceEventManager: { invokeDefaultBackPressHandler: () => later(putAway) },
  HeadlessJsTaskSupport: {
    notifyTaskFinished: endHeadless,
    // No retry is planned. On false React Native ends the task itself through
    // `notifyTaskFinished`, and so reaches `endHeadless`.
    notifyTaskRetry: () => soon(false),
  },
  KeyboardObserver: events,
  SoundManager: { playTouchSound: () => {} },
  BlobModule: withConstants(
    { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' },
    { createFromParts: () => {}, release: () => {} },
  ),
  NativeAnimatedModule: animatedModule,
  NativeDOMCxx: dom,
  WebSocketModule: webSocketModule,
};

/** By this the app knows its engine, which has its own. */
const engineItself = { hasPromise: () => true, getRuntimeProperties: () => ({}), enableDebugger: () => {} };

/** What React Native's JavaScript finds as the engine's own. */
export const reactNativeGlobals = {
  ...(!('HermesInternal' in globalThis) && { HermesInternal: engineItself }),
  RN$Bridgeless: true,
  // True tells React Native that the error is dealt with, after `fail` has got it.
  RN$handleException: (error: unknown) => {
    fail(error);
    return true;
  },
  nativePerformanceNow: elapsed,
  // `level` is the place in the list, from 0 to 3: 2 prints "warn: " before the text.
  nativeLoggingHook: (text: string, level: number) =>
    host.print(`${['debug', 'info', 'warn', 'error'][level]}: ${text}`),
  // NativeComponentRegistryBinding.cpp: iPhones have a map of their own.
  __nativeComponentRegistry__hasComponent: (name: string) => name !== 'AIRGoogleMap',
};

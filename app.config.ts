import {
  AndroidConfig,
  IOSConfig,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
  withPodfile,
  withPodfileProperties,
  withXcodeProject,
} from 'expo/config-plugins';
import { appendFile, mkdir, readFile, writeFile } from 'node:fs/promises';
import { build, missingSettings, services } from './src/config/settings.ts';
import type { ExpoConfig } from 'expo/config';
import type { PushTexts } from './src/locales/en/push.ts';
import { createRequire } from 'node:module';
import { phone as enPhone } from './src/locales/en/phone.ts';
import { push as enPush } from './src/locales/en/push.ts';
import { iconFont } from './src/components/icons/font.ts';
import { mirroredLanguages } from './src/platform/mirrored-languages.ts';
import { notices } from './tools/notices.ts';
import { palettes } from './src/styles/palette.ts';
import { readdirSync } from 'node:fs';

const { ink, leaf, 'leaf-ground': lawn } = palettes.light;

/** What sets the two editions of the app apart. */
const variant = {
  retail: { name: 'Tavlo', slug: 'tavlo', bundleId: 'app.tavlo.garden', icon: 'icon', ground: lawn },
  pro: { name: 'Tavlo Pro', slug: 'tavlo-pro', bundleId: 'app.tavlo.pro', icon: 'icon-pro', ground: ink },
}[build.variant];

/** The files that tell Firebase which app this is. They are no part of the repository. */
const { GOOGLE_SERVICES_PLIST, GOOGLE_SERVICES_JSON } = process.env;
const hasGoogleServices = GOOGLE_SERVICES_PLIST !== undefined && GOOGLE_SERVICES_JSON !== undefined;

const missing = missingSettings({ GOOGLE_SERVICES_PLIST, GOOGLE_SERVICES_JSON });
if (missing.length > 0) {
  throw new Error(`A build for "${build.environment}" needs these settings: ${missing.join(', ')}`);
}

/**
 * iOS itself puts the cloud's messages into words, and its own questions; it marks the places for names and numbers in
 * its own way.
 */
function textsForIos(messages: PushTexts, questions: typeof enPhone) {
  const entries = Object.entries(messages).map(([key, text]) => [key, text.replace(/(%\d\$)s/g, '$1@')]);
  return { ios: { ...questions, 'Localizable.strings': Object.fromEntries(entries) } };
}

/** Of every language that has all of them. Hebrew has two codes: phones know the newer one. */
function textsByLanguage(): ExpoConfig['locales'] {
  const folder = `${process.cwd()}/src/locales`;
  const load = createRequire(`${folder}/`);
  const languages = readdirSync(folder, { withFileTypes: true }).filter(entry => entry.isDirectory());
  const texts = languages.flatMap(({ name }) => {
    const { push }: { push: PushTexts } = load(`./${name}/push.ts`);
    const { phone }: { phone: typeof enPhone } = load(`./${name}/phone.ts`);
    const isWhole = Object.keys({ ...enPush, ...enPhone }).every(key => key in push || key in phone);
    return isWhole ? [[name.replace('iw', 'he'), textsForIos(push, phone)] as const] : [];
  });
  return Object.fromEntries(texts);
}

const config: ExpoConfig = {
  name: variant.name,
  slug: variant.slug,
  scheme: 'tavlo',
  version: build.version,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  icon: `./assets/${variant.icon}.png`,
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  ios: {
    bundleIdentifier: variant.bundleId,
    buildNumber: String(build.number),
    supportsTablet: true,
    googleServicesFile: GOOGLE_SERVICES_PLIST,
    infoPlist: {
      NSLocalNetworkUsageDescription: enPhone.NSLocalNetworkUsageDescription,
      UIBackgroundModes: ['bluetooth-central'],
    },
    entitlements: {
      // To see and to join the Wi-Fi network of a timer.
      'com.apple.developer.networking.wifi-info': true,
      'com.apple.developer.networking.HotspotConfiguration': true,
    },
  },
  android: {
    package: variant.bundleId,
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/one-colour-icon.png',
      backgroundColor: variant.ground,
    },
    versionCode: build.number,
    // Maps stay empty without it. iPhones bring their own.
    config: { googleMaps: { apiKey: services.EXPO_PUBLIC_GOOGLE_API_KEY } },
    googleServicesFile: GOOGLE_SERVICES_JSON,
    // What the app keeps is encrypted with a key that never leaves the phone: a backup could not be read.
    allowBackup: false,
    permissions: [
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'ACCESS_LOCAL_NETWORK',
      'ACCESS_NETWORK_STATE',
      'ACCESS_WIFI_STATE',
      'BLUETOOTH',
      'BLUETOOTH_ADMIN',
      'BLUETOOTH_CONNECT',
      'BLUETOOTH_SCAN',
      'CAMERA',
      'CHANGE_NETWORK_STATE',
      'CHANGE_WIFI_STATE',
      'FOREGROUND_SERVICE',
      'FOREGROUND_SERVICE_CONNECTED_DEVICE',
      'POST_NOTIFICATIONS',
      'WAKE_LOCK',
    ].map(name => `android.permission.${name}`),
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      // The analytics bring it; firebase.json keeps them from asking for it.
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  locales: textsByLanguage(),
  plugins: [
    ['expo-font', { fonts: [`./public/${iconFont}.ttf`] }],
    [
      'expo-camera',
      {
        cameraPermission: enPhone.NSCameraUsageDescription,
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: enPhone.NSLocationWhenInUseUsageDescription,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-notifications',
      {
        icon: './assets/notification-icon.png',
        largeIcon: `./assets/${variant.icon}.png`,
        color: leaf,
        defaultChannel: 'garden',
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: enPhone.NSPhotoLibraryUsageDescription,
        cameraPermission: enPhone.NSCameraUsageDescription,
        microphonePermission: false,
      },
    ],
    ['react-native-ble-manager', { bluetoothAlwaysPermission: enPhone.NSBluetoothAlwaysUsageDescription }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 160, backgroundColor: ink }],
    ...(hasGoogleServices ? ['@react-native-firebase/app'] : []),
  ],
};

const rootName = 'TavloApp';

/** The native projects start the root component by its name, which they otherwise take to be "main". */
function withRootName(given: ExpoConfig): ExpoConfig {
  const onAndroid = withMainActivity(given, activity => {
    activity.modResults.contents = activity.modResults.contents.replace(
      /(getMainComponentName\(\): String = )"main"/,
      `$1"${rootName}"`,
    );
    return activity;
  });
  return withAppDelegate(onAndroid, delegate => {
    delegate.modResults.contents = delegate.modResults.contents.replace(
      /^( *)var window: UIWindow\?$/m,
      `$&\n$1var reactNativeFactoryModuleName: String { "${rootName}" }`,
    );
    return delegate;
  });
}

/** Firebase starts before anything that uses it; its own plugin doesn't know this kind of project. */
const withFirebaseStart = (given: ExpoConfig): ExpoConfig =>
  withAppDelegate(given, delegate => {
    delegate.modResults.contents = delegate.modResults.contents.replace(
      /^( *)let delegate = ReactNativeDelegate\(\)$/m,
      '$1FirebaseApp.configure()\n$&',
    );
    return delegate;
  });

/** What shows React Native's or Expo's own headers in its public ones: no framework may do so. */
const noFrameworks = [
  'RNFBApp',
  'RNFBAnalytics',
  'EXConstants',
  'ExpoFileSystem',
  'ExpoLocation',
  'ExpoTaskManager',
];

/** Before all else: Firebase comes by CocoaPods, and without what reads the phone's advertising ID. */
const podSettings = `$RNFirebaseDisableSPM = true
$RNFirebaseAnalyticsWithoutAdIdSupport = true
`;

/** Firebase's iOS parts have to be linked as frameworks; static ones go with all other libraries. */
function withFrameworks(given: ExpoConfig): ExpoConfig {
  const linked = withPodfileProperties(given, properties => {
    properties.modResults['ios.useFrameworks'] = 'static';
    properties.modResults['ios.forceStaticLinking'] = JSON.stringify(noFrameworks);
    return properties;
  });
  return withPodfile(linked, podfile => {
    podfile.modResults.contents = podSettings + podfile.modResults.contents;
    return podfile;
  });
}

/** What Android's release build has to know of libraries that don't say it themselves. */
const releaseRules = `
# The background timer is made by its name alone, which the build can't see.
-keep class com.margelo.nitro.backgroundtimer.** { *; }

# The Bluetooth library writes each message that it sends into the phone's log, keys included.
-assumenosideeffects class android.util.Log {
  public static int d(...);
}
`;

const withReleaseRules = (given: ExpoConfig): ExpoConfig =>
  withDangerousMod(given, [
    'android',
    async project => {
      const file = `${project.modRequest.platformProjectRoot}/app/proguard-rules.pro`;
      if (!(await readFile(file, 'utf8')).includes(releaseRules)) await appendFile(file, releaseRules);
      return project;
    },
  ]);

/** Android lets a service run on without a screen only for the reason that the app has told it beforehand. */
const withLongTasks = (given: ExpoConfig): ExpoConfig =>
  withAndroidManifest(given, manifest => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    const name = 'com.asterinet.react.bgactions.RNBackgroundActionsTask';
    const others = application.service?.filter(({ $ }) => $['android:name'] !== name) ?? [];
    const service = { 'android:name': name, 'android:foregroundServiceType': 'connectedDevice' } as const;
    application.service = [...others, { $: service }];
    return manifest;
  });

const noticesName = 'notices.txt';

/** Puts what the licences of the libraries ask for into the app. */
function withNotices(given: ExpoConfig): ExpoConfig {
  const onAndroid = withDangerousMod(given, [
    'android',
    async project => {
      const folder = `${project.modRequest.platformProjectRoot}/app/src/main/assets`;
      await mkdir(folder, { recursive: true });
      await writeFile(`${folder}/${noticesName}`, await notices());
      return project;
    },
  ]);
  return withXcodeProject(onAndroid, async project => {
    const { platformProjectRoot, projectName = '' } = project.modRequest;
    const filepath = `${projectName}/${noticesName}`;
    await writeFile(`${platformProjectRoot}/${filepath}`, await notices());
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath,
      groupName: projectName,
      project: project.modResults,
      isBuildFile: true,
    });
    return project;
  });
}

/** What people change in the phone's settings, or by unfolding it, while the app runs. */
const liveChanges = ['density', 'fontScale', 'fontWeightAdjustment', 'layoutDirection', 'locale'];

/** Android would make the screen anew for these, and people would be back at home. */
const withSteadyScreen = (given: ExpoConfig): ExpoConfig =>
  withAndroidManifest(given, manifest => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const known = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...known, ...liveChanges])].join('|');
    return manifest;
  });

/** Android would mirror the app for every language that is read from the right, also for those that it doesn't speak. */
const mirroring = `
    com.facebook.react.modules.i18nmanager.I18nUtil.instance
      .allowRTL(this, resources.configuration.locales[0].language in setOf(${mirroredLanguages.map(name => `"${name}"`).join()}))`;

const withOwnMirroring = (given: ExpoConfig): ExpoConfig =>
  withMainApplication(given, application => {
    application.modResults.contents = application.modResults.contents.replace(
      /super\.onCreate\(\)/,
      `$&${mirroring}`,
    );
    return application;
  });

const changes = [
  withRootName,
  withFrameworks,
  withReleaseRules,
  withLongTasks,
  withSteadyScreen,
  withOwnMirroring,
  withNotices,
];
const app = changes.reduce((given, change) => change(given), config);

export default hasGoogleServices ? withFirebaseStart(app) : app;

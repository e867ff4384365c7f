/*
 * Builds a complete configuration for each environment once, while the module loads. The shared
 * settings come first, the server's addresses are laid over them, and the environment's own
 * switches come last, because a later entry replaces an earlier one of the same name. All
 * addresses of a server derive from one base address. A dev build accepts each of the four servers
 * as known, other builds only those whose address was set.
 */
import type { AppConfig, EnvironmentName, ServerConfig } from '@/schema/config';
import { build, redirectHosts, serverUrls, services, testBuilds } from './settings';
import { simulatorUrl } from '@/platform/simulator';

/**
 * Tells for which environment the build was made, not which entry is being put together: in a dev
 * build even the prod entry falls back to the simulator.
 */
const isDevelopment = build.environment === 'dev';

/**
 * Runs once per environment and only puts strings together; nothing is contacted here.
 */
function serverOf(server: EnvironmentName): ServerConfig {
  // Names ending in .invalid are reserved and never resolve, so requests to a server without an
  // address fail, and the host name tells which one it was.
  const unset = isDevelopment ? simulatorUrl : `https://the-${server}-url-is-not-set.invalid`;
  // One slash at the end goes, since the paths below bring their own; otherwise they would start
  // with two.
  const base = (serverUrls[server] ?? unset).replace(/\/$/, '');
  // The outer group runs up to the next slash and keeps the port, the inner one also stops at a
  // colon: localhost:8090 gives that as host and localhost as hostname. If the base doesn't match,
  // both are empty strings.
  const [, host = '', hostname = ''] = /^https?:\/\/(([^/:]+)[^/]*)/.exec(base) ?? [];
  // Replacing only the leading http turns https into wss, since the s stays. The gateways are one
  // comma-separated list for all servers or, where none is set, this server's name without its
  // port, while the credential host keeps the port.
  return {
    server,
    'web-service-url': `${base}/api`,
    'web-socket-url': `${base.replace(/^http/, 'ws')}/socket`,
    'system-status-url': `${base}/status/system-status.json`,
    'for-you-url': `${base}/for-you`,
    'help-content-url': `${base}/help`,
    'device-gateway-urls': services.EXPO_PUBLIC_DEVICE_GATEWAYS?.split(',') ?? [hostname],
    'credential-hosts': [host],
  };
}

/** The addresses of each environment's cloud. */
export const urls: Readonly<Record<EnvironmentName, ServerConfig>> = {
  dev: serverOf('dev'),
  alpha: serverOf('alpha'),
  rc: serverOf('rc'),
  prod: serverOf('prod'),
};

/** Whether this build knows that server. A test build that was on the phone before may have chosen another one. */
export const isKnownServer = (name: unknown): name is EnvironmentName =>
  typeof name === 'string' &&
  Object.hasOwn(urls, name) &&
  (isDevelopment || serverUrls[name as EnvironmentName] !== undefined);

/** What all environments have in common. */
const appConfig = {
  app_version: build.version,
  app_build_number: build.number,
  'nebix-app-id': build.variant === 'pro' ? 'tavlo-pro' : 'tavlo',
  'device-page-size': 20,
  'timer-host': '192.168.10.1',
  'timer-port': 5_001,
  'app-store-url': services.EXPO_PUBLIC_APP_STORE_URL ?? `${simulatorUrl}/apps/ios`,
  'play-store-url': services.EXPO_PUBLIC_PLAY_STORE_URL ?? `${simulatorUrl}/apps/android`,
  'help-url': services.EXPO_PUBLIC_HELP_URL ?? `${simulatorUrl}/help/topics`,
  'derovive-app-ios-url': services.EXPO_PUBLIC_DEROVIVE_IOS_URL ?? `${simulatorUrl}/apps/derovive-ios`,
  'derovive-app-android-url':
    services.EXPO_PUBLIC_DEROVIVE_ANDROID_URL ?? `${simulatorUrl}/apps/derovive-android`,
  'flume-url': services.EXPO_PUBLIC_FLUME_URL ?? `${simulatorUrl}/help/flume`,
  'support-url': services.EXPO_PUBLIC_SUPPORT_URL ?? `${simulatorUrl}/help/support`,
  'forum-url': services.EXPO_PUBLIC_FORUM_URL ?? `${simulatorUrl}/help/forum`,
  'drought-url': services.EXPO_PUBLIC_DROUGHT_URL ?? `${simulatorUrl}/help/drought`,
  'shop-url': services.EXPO_PUBLIC_SHOP_URL ?? `${simulatorUrl}/for-you/shop`,
  'tl1g1-purchase-url': services.EXPO_PUBLIC_TL1G1_PURCHASE_URL ?? `${simulatorUrl}/for-you/shop/tl1g1`,
  'tl1g2-purchase-url': services.EXPO_PUBLIC_TL1G2_PURCHASE_URL ?? `${simulatorUrl}/for-you/shop/tl1g2`,
  'geocoding-url': services.EXPO_PUBLIC_GEOCODING_URL ?? `${simulatorUrl}/geocoding`,
  'google-api-key': services.EXPO_PUBLIC_GOOGLE_API_KEY ?? '',
  'chat-api-url': services.EXPO_PUBLIC_CHAT_API_URL ?? (isDevelopment ? `${simulatorUrl}/chat` : ''),
  'chat-region': services.EXPO_PUBLIC_CHAT_REGION ?? '',
  'chat-app': services.EXPO_PUBLIC_CHAT_APP ?? '',
  'redirect-hosts': redirectHosts,
  'pdg-enabled?': true,
  'can-skip-onboarding-firmware-updates?': true,
  'can-fake-firmware-downgrades?': false,
  'group-programming-enabled?': true,
  'overlap-enabled?': false,
  'show-pending?': true,
} satisfies Partial<AppConfig>;

/** Only who has an account there is offered test builds. */
function updateInfo(): Pick<AppConfig, 'update-info'> {
  const { url = isDevelopment ? `${simulatorUrl}/apps` : undefined, email, password } = testBuilds;
  const isSet = url !== undefined && email !== undefined && password !== undefined;
  return isSet ? { 'update-info': { url, email, password } } : {};
}

/** The settings of each environment. */
export const config: Readonly<Record<EnvironmentName, AppConfig>> = {
  dev: {
    ...appConfig,
    ...urls.dev,
    ...updateInfo(),
    env: 'dev',
    'overlap-enabled?': true,
  },
  alpha: {
    ...appConfig,
    ...urls.alpha,
    ...updateInfo(),
    env: 'alpha',
    'can-fake-firmware-downgrades?': true,
  },
  rc: { ...appConfig, ...urls.rc, ...updateInfo(), env: 'rc' },
  prod: {
    ...appConfig,
    ...urls.prod,
    env: 'prod',
    'pdg-enabled?': false,
    'can-skip-onboarding-firmware-updates?': false,
  },
};

import type { EnvironmentName } from '@/schema/config';

/*
 * What a build is told from outside. Every name is written out in full, since the bundler puts the value in the
 * place of exactly this text.
 */

/** Which edition and environment this build is; an unknown environment does not get as far as a build. */
export const build = {
  version: '1.0.0',
  number: Number(process.env.EXPO_PUBLIC_BUILD_NUMBER ?? 1),
  variant: process.env.EXPO_PUBLIC_VARIANT === 'pro' ? 'pro' : 'retail',
  environment: (process.env.EXPO_PUBLIC_ENV ?? 'dev') as EnvironmentName,
} as const;

/** For those who translate: shows languages as far as they are, and an invented one with long texts ("en-XA"). */
export const showsAllLanguages = process.env.EXPO_PUBLIC_ALL_LANGUAGES === 'true';

/** The cloud of each environment. */
export const serverUrls: Readonly<Record<EnvironmentName, string | undefined>> = {
  dev: process.env.EXPO_PUBLIC_DEV_URL,
  alpha: process.env.EXPO_PUBLIC_ALPHA_URL,
  rc: process.env.EXPO_PUBLIC_RC_URL,
  prod: process.env.EXPO_PUBLIC_PROD_URL,
};

/** The addresses and keys of all other services. */
export const services = {
  EXPO_PUBLIC_DEVICE_GATEWAYS: process.env.EXPO_PUBLIC_DEVICE_GATEWAYS,
  EXPO_PUBLIC_APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL,
  EXPO_PUBLIC_PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL,
  EXPO_PUBLIC_DEROVIVE_IOS_URL: process.env.EXPO_PUBLIC_DEROVIVE_IOS_URL,
  EXPO_PUBLIC_DEROVIVE_ANDROID_URL: process.env.EXPO_PUBLIC_DEROVIVE_ANDROID_URL,
  EXPO_PUBLIC_FLUME_URL: process.env.EXPO_PUBLIC_FLUME_URL,
  EXPO_PUBLIC_HELP_URL: process.env.EXPO_PUBLIC_HELP_URL,
  EXPO_PUBLIC_SUPPORT_URL: process.env.EXPO_PUBLIC_SUPPORT_URL,
  EXPO_PUBLIC_FORUM_URL: process.env.EXPO_PUBLIC_FORUM_URL,
  EXPO_PUBLIC_DROUGHT_URL: process.env.EXPO_PUBLIC_DROUGHT_URL,
  EXPO_PUBLIC_SHOP_URL: process.env.EXPO_PUBLIC_SHOP_URL,
  EXPO_PUBLIC_TL1G1_PURCHASE_URL: process.env.EXPO_PUBLIC_TL1G1_PURCHASE_URL,
  EXPO_PUBLIC_TL1G2_PURCHASE_URL: process.env.EXPO_PUBLIC_TL1G2_PURCHASE_URL,
  EXPO_PUBLIC_GEOCODING_URL: process.env.EXPO_PUBLIC_GEOCODING_URL,
  EXPO_PUBLIC_GOOGLE_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_API_KEY,
  EXPO_PUBLIC_CHAT_API_URL: process.env.EXPO_PUBLIC_CHAT_API_URL,
  EXPO_PUBLIC_CHAT_REGION: process.env.EXPO_PUBLIC_CHAT_REGION,
  EXPO_PUBLIC_CHAT_APP: process.env.EXPO_PUBLIC_CHAT_APP,
  EXPO_PUBLIC_OPERATOR_NAME: process.env.EXPO_PUBLIC_OPERATOR_NAME,
  EXPO_PUBLIC_OPERATOR_ADDRESS: process.env.EXPO_PUBLIC_OPERATOR_ADDRESS,
  EXPO_PUBLIC_OPERATOR_EMAIL: process.env.EXPO_PUBLIC_OPERATOR_EMAIL,
  EXPO_PUBLIC_DATA_LOCATION: process.env.EXPO_PUBLIC_DATA_LOCATION,
};

/** Where partners may send people back to, once these have agreed there. Unless it is set, that may be anywhere. */
export const redirectHosts: readonly string[] = (process.env.EXPO_PUBLIC_REDIRECT_HOSTS ?? '')
  .split(',')
  .filter((host: string) => host !== '');

/** Show the way to a place when its latitude and longitude follow. Unless they are set, the phones' usual maps do. */
export const directionsUrls = {
  ios: process.env.EXPO_PUBLIC_IOS_MAPS_URL ?? 'https://maps.apple.com/?daddr=',
  android:
    process.env.EXPO_PUBLIC_MAPS_URL ??
    'https://www.google.com/maps/dir/?api=1&dir_action=navigate&destination=',
} as const;

/** Who runs the cloud and answers for it. The agreements name them. */
export const operator = {
  name: services.EXPO_PUBLIC_OPERATOR_NAME ?? 'Tavlo',
  address: services.EXPO_PUBLIC_OPERATOR_ADDRESS ?? 'Not set in this build',
  email: services.EXPO_PUBLIC_OPERATOR_EMAIL ?? 'Not set in this build',
  /** The countries in which the servers stand. */
  dataLocation: services.EXPO_PUBLIC_DATA_LOCATION ?? 'Not set in this build',
};

const isForStores = process.env.EXPO_PUBLIC_ENV === 'prod';

/** Where test builds are handed out, and the account that may see them. The bundler keeps it out of store builds. */
export const testBuilds = {
  url: isForStores ? undefined : process.env.EXPO_PUBLIC_TEST_BUILDS_URL,
  email: isForStores ? undefined : process.env.EXPO_PUBLIC_TEST_BUILDS_EMAIL,
  password: isForStores ? undefined : process.env.EXPO_PUBLIC_TEST_BUILDS_PASSWORD,
};

type Settings = Readonly<Record<string, string | undefined>>;

/** The settings that a build for people can't do without and that nobody has set. */
export function missingSettings(more: Settings = {}): readonly string[] {
  if (build.environment === 'dev') return [];
  const needed: Settings = {
    ...more,
    [`EXPO_PUBLIC_${build.environment.toUpperCase()}_URL`]: serverUrls[build.environment],
    ...services,
  };
  return Object.keys(needed).filter(name => (needed[name] ?? '') === '');
}

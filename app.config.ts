import type { ExpoConfig } from 'expo/config';

/** What sets the two editions of the app apart. */
const variants = {
  retail: { name: 'Tavlo', slug: 'tavlo', bundleId: 'app.tavlo.garden' },
  pro: { name: 'Tavlo Pro', slug: 'tavlo-pro', bundleId: 'app.tavlo.pro' },
};

const variant = variants[process.env.EXPO_PUBLIC_VARIANT === 'pro' ? 'pro' : 'retail'];

const config: ExpoConfig = {
  name: variant.name,
  slug: variant.slug,
  scheme: 'tavlo',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single' },
  ios: { bundleIdentifier: variant.bundleId, supportsTablet: true },
  android: { package: variant.bundleId },
};

export default config;

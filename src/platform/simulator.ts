const isDevelopment = (process.env.EXPO_PUBLIC_ENV ?? 'dev') === 'dev';

/**
 * Where the simulator is, which plays the cloud during development and, in a browser, what a phone has and a
 * browser lacks. It also serves the app there, so a browser finds it without a setting. Builds for people know none.
 */
export const simulatorUrl: string = isDevelopment
  ? (process.env.EXPO_PUBLIC_SIMULATOR_URL ??
    (typeof document === 'undefined' ? 'http://localhost:8090' : document.location.origin))
  : 'https://there-is-no-simulator.invalid';

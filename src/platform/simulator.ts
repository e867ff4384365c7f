/**
 * Where the simulator is, which plays the cloud during development and, in a browser, what a phone has and a
 * browser lacks. It also serves the app there, so a browser finds it without a setting.
 */
export const simulatorUrl: string =
  process.env.EXPO_PUBLIC_SIMULATOR_URL ??
  (typeof document === 'undefined' ? 'http://localhost:8090' : document.location.origin);

/*
 * Checks the configuration under different environment variables. These are read while the modules
 * load, so each test stubs them first and imports the modules afterwards.
 */
import { afterEach, expect, it, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllEnvs();
  // Without this the next import would return the modules already loaded, with the values of the
  // test before.
  vi.resetModules();
});

async function configure(settings: Readonly<Record<string, string>>) {
  for (const [name, value] of Object.entries(settings)) vi.stubEnv(name, value);
  return { ...(await import('./db')), ...(await import('./settings')) };
}

it('runs against the simulator unless told otherwise', async () => {
  const { config, missingSettings } = await configure({});
  expect(missingSettings()).toEqual([]);
  expect(config.dev).toMatchObject({
    env: 'dev',
    'web-service-url': 'http://localhost:8090/api',
    'web-socket-url': 'ws://localhost:8090/socket',
    'credential-hosts': ['localhost:8090'],
  });
});

it('names what a release lacks and never turns it to the simulator', async () => {
  const { config, isKnownServer, missingSettings } = await configure({
    EXPO_PUBLIC_ENV: 'rc',
    EXPO_PUBLIC_RC_URL: 'https://cloud.example/',
    EXPO_PUBLIC_SHOP_URL: '',
  });
  // An empty string counts as missing just as undefined does, and names handed in are checked
  // along with the build's own.
  expect(missingSettings({ GOOGLE_SERVICES_JSON: undefined })).toEqual(
    expect.arrayContaining(['GOOGLE_SERVICES_JSON', 'EXPO_PUBLIC_SHOP_URL', 'EXPO_PUBLIC_SUPPORT_URL']),
  );
  expect(missingSettings()).not.toContain('EXPO_PUBLIC_RC_URL');
  expect(config.rc['web-socket-url']).toBe('wss://cloud.example/socket');
  // No address is set for prod here, and only a dev build falls back to the simulator.
  expect(config.prod['web-service-url']).toMatch(/\.invalid\/api$/);
  // Only rc has an address here; __proto__ is refused because isKnownServer asks for own keys.
  expect(['rc', 'alpha', '__proto__', undefined].map(isKnownServer)).toEqual([true, false, false, false]);
  expect(config.prod).toMatchObject({
    'pdg-enabled?': false,
    'can-skip-onboarding-firmware-updates?': false,
  });
});

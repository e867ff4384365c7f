import { type Variant, buildApp } from './web-build';
import { join } from 'node:path';
import { readdir } from 'node:fs/promises';

export const platforms = ['android', 'ios'] as const;
export type Platform = (typeof platforms)[number];

/** By this the app knows the simulated cloud; the chat's library takes no other name for this machine. */
export const cloudHost = '127.0.0.1:8090';

/** The folder of the app for both phones, its script still readable. */
export const buildPhones = (variant: Variant = 'retail'): Promise<string> =>
  buildApp({
    variant,
    cache: '.cache/phones',
    kept: 4,
    options: [...platforms.flatMap(name => ['--platform', name]), '--no-bytecode', '--no-minify'],
    settings: { EXPO_PUBLIC_SIMULATOR_URL: `http://${cloudHost}` },
  });

/** Where in such a folder the phone's script lies. */
export async function scriptIn(folder: string, platform: Platform): Promise<string> {
  const scripts = join(folder, '_expo/static/js', platform);
  const [name] = (await readdir(scripts)).filter(file => file.endsWith('.js'));
  if (name === undefined) throw new Error(`No script for ${platform} in ${folder}`);
  return join(scripts, name);
}

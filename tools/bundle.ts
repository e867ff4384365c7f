import { rm } from 'node:fs/promises';
import { run } from './processes';

const variants = ['retail', 'pro'] as const;

/** The release bundles of both phones, in both editions. */
async function main() {
  await rm('dist', { recursive: true, force: true });
  const outcomes = await Promise.all(
    variants.map(async variant => {
      const platforms = ['--platform', 'android', '--platform', 'ios'];
      const { ok, output, seconds } = await run(
        'expo',
        ['export', ...platforms, '--output-dir', `dist/${variant}`],
        {
          EXPO_PUBLIC_VARIANT: variant,
        },
      );
      console.log(`${ok ? '✓' : '✗'} dist/${variant} ${seconds.toFixed(1)} s`);
      if (!ok) console.log(output);
      return ok;
    }),
  );
  process.exitCode = outcomes.every(ok => ok) ? 0 : 1;
}

void main();

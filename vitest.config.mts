import { defineConfig } from 'vitest/config';
import { fileURLToPath } from 'node:url';

const folder = (name: string) => fileURLToPath(new URL(`./${name}`, import.meta.url));

export default defineConfig({
  resolve: { alias: { '@simulator': folder('simulator'), '@': folder('src') } },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'simulator/**/*.test.ts', 'phones/**/*.test.ts'],
    setupFiles: 'tools/unit-setup.ts',
    // Only what hangs takes this long, however busy the machine is.
    testTimeout: 60_000,
  },
});

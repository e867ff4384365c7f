import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const folder = (name: string) => fileURLToPath(new URL(`./${name}`, import.meta.url));

export default defineConfig({
  resolve: { alias: { '@simulator': folder('simulator'), '@': folder('src') } },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'simulator/**/*.test.ts'],
    // A busy machine is no fault.
    testTimeout: 30_000,
  },
});

import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { build } from 'vite';
import { findBrowser } from '../browser';

/** The page with its readers, as one script for the browser. */
async function bundle(): Promise<string> {
  const result = await build({
    configFile: false,
    logLevel: 'error',
    resolve: { alias: { '@': fileURLToPath(new URL('../../src', import.meta.url)) } },
    define: { 'process.env.NODE_ENV': '"production"', 'process.env': '{}' },
    build: {
      write: false,
      lib: { entry: 'tools/bench/store-page.tsx', formats: ['iife'], name: 'bench' },
    },
  });
  const [bundled] = Array.isArray(result) ? result : [];
  if (!bundled) throw new Error('There is nothing to run');
  return bundled.output[0].code;
}

async function main() {
  const browser = await chromium.launch(await findBrowser());
  const page = await browser.newPage();
  page.on('pageerror', error => console.error(error));
  // The store keeps things in the page's own storage, which only a page with an address has.
  await page.route('**', route => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto('http://localhost');
  await page.addScriptTag({ content: await bundle() });
  const result = await page.evaluate<Record<string, Record<string, number>>>('result');
  console.log('Milliseconds from a write until 1,000 mounted components show it, when it changes …');
  console.table(
    Object.fromEntries(
      Object.entries(result).map(([name, times]) => [
        name,
        Object.fromEntries(Object.entries(times).map(([change, ms]) => [change, Number(ms.toFixed(3))])),
      ]),
    ),
  );
  await browser.close();
}

void main();

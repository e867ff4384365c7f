import type { Page } from '@playwright/test';
import { build } from 'vite';
import { resolve } from 'node:path';

/** The script with the modules of the app that it uses, as one for the browser. */
async function bundle(entry: string): Promise<string> {
  const result = await build({
    configFile: false,
    logLevel: 'error',
    resolve: { alias: { '@': resolve('src') } },
    define: { 'process.env.NODE_ENV': '"production"', 'process.env': '{}' },
    build: { write: false, lib: { entry, formats: ['iife'], name: 'script' } },
  });
  const [bundled] = Array.isArray(result) ? result : [];
  if (!bundled) throw new Error('There is nothing to run');
  return bundled.output[0].code;
}

/** Runs a script on an empty page, for what needs no more than a few parts of the app. */
export async function runOnPage(page: Page, entry: string): Promise<void> {
  // The store keeps things in the page's own storage, which only a page with an address has.
  await page.route('**', route => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto('http://localhost');
  await page.addScriptTag({ content: await bundle(entry) });
}

import type { Page } from '@playwright/test';
import { scriptOf } from './script';

/** Runs a script on an empty page, for what needs no more than a few parts of the app. */
export async function runOnPage(page: Page, entry: string): Promise<void> {
  // The store keeps things in the page's own storage, which only a page with an address has.
  await page.route('**', route => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto('http://localhost');
  await page.addScriptTag({ content: scriptOf(entry, 'script') });
}

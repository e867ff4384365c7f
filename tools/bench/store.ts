/*
 * Opens an empty page in a browser, runs the store benchmark in it and prints the times as a
 * table, one row for each way of reading.
 */
import { chromium } from '@playwright/test';
import { findBrowser } from '../browser';
import { runOnPage } from '../page-script';

async function main() {
  const browser = await chromium.launch(await findBrowser());
  const page = await browser.newPage();
  // Errors thrown in the page would otherwise not show up in this terminal.
  page.on('pageerror', error => console.error(error));
  await runOnPage(page, 'tools/bench/store-page.tsx');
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

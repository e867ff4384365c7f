/*
 * Checks how a photo gets into the app, from a file and from the camera. The first story runs the
 * photo module by itself and measures the picture that it returns; the others use the whole app,
 * with a drawn canvas as the camera. Their init scripts replace functions of the browser and must
 * be added before the app opens, since they run ahead of the page's own scripts.
 */
import { expect, test } from './fixtures';
import type { choosePhoto } from '@/platform/photo-library';
import { readFile } from 'node:fs/promises';
import { runOnPage } from '../tools/page-script';

/**
 * Lives in the page only; the declaration lets the function given to evaluate be type-checked
 * here.
 */
declare const script: { readonly choosePhoto: typeof choosePhoto };

test('a chosen picture becomes a small photo, and one that can’t be read is told', async ({ page }) => {
  await runOnPage(page, 'src/platform/photo-library.ts');
  /** The size of the photo that comes of choosing the file. */
  const choose = async (name: string, buffer: Buffer) => {
    const chooser = page.waitForEvent('filechooser');
    // Not awaited yet: the photo can only come once a file is set below, so waiting here would
    // never end.
    const size = page.evaluate(async () => {
      const image = new Image();
      image.src = `data:image/jpeg;base64,${await script.choosePhoto()}`;
      await image.decode();
      return [image.width, image.height];
    });
    // Keeps a failure from counting as an unhandled rejection while the file is being set. The
    // caller still gets it, as size itself is returned.
    size.catch(() => undefined);
    await (await chooser).setFiles({ name, mimeType: 'image/png', buffer });
    return size;
  };
  expect(await choose('splash.png', await readFile('assets/splash.png'))).toEqual([768, 768]);
  expect(await choose('icon.png', await readFile('assets/icon.png'))).toEqual([800, 800]);
  // The type says PNG, but the bytes are plain text, so decoding has to fail.
  await expect(choose('notes.png', Buffer.from('no picture'))).rejects.toThrow('decoded');
});

test('a new photo of a zone comes from the camera, once the app may use it', async ({ app }) => {
  const { page, simulator } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const url = () => simulator.tables.devices.find('balcony')?.zones?.[0]?.image_url;
  // A browser without a camera: what it would see is drawn, and it first refuses to show that.
  await page.addInitScript(() => {
    const canvas = document.createElement('canvas');
    // A captured canvas gives new frames only when it is painted, hence the steady repainting.
    setInterval(() => canvas.getContext('2d')?.fillRect(0, 0, 100 * Math.random(), 100), 50);
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream(10);
    // Each query takes one answer: the first is refused, the one after the settings is granted.
    const answers: PermissionState[] = ['denied', 'granted'];
    navigator.permissions.query = async () => ({ state: answers.shift() }) as PermissionStatus;
  });
  await app.openAs('demo@tavlo.test', 'zones.zone-details?device_id=balcony&station=1');
  const before = url();
  await button('Change the photo').click();
  await button('Take a photo').click();
  await expect(page.getByRole('dialog')).toContainText('The camera is off');
  await button('Open settings').click();
  await button('Take a photo').click();
  await expect(page.locator('video')).toBeVisible();
  // The width stays 0 until the video knows its picture; a shutter pressed before that would have
  // nothing to take.
  await expect
    .poll(() => page.evaluate(() => document.querySelector('video')?.videoWidth ?? 0))
    .toBeGreaterThan(0);
  await page.getByTestId('shutter').click();
  await expect.poll(url).not.toBe(before);
  await expect(page.locator('video')).toHaveCount(0);
  expect(simulator.requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
});

test('who closes the camera while it works on a photo is back at the zone', async ({ app }) => {
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await page.addInitScript(() => {
    const canvas = document.createElement('canvas');
    setInterval(() => canvas.getContext('2d')?.fillRect(0, 0, 100 * Math.random(), 100), 50);
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream(10);
    navigator.permissions.query = async () => ({ state: 'granted' }) as PermissionStatus;
    // The picture is ready when the test says so.
    HTMLImageElement.prototype.decode = () =>
      new Promise(resolve => window.addEventListener('go-on', () => resolve()));
  });
  await app.openAs('demo@tavlo.test', '', 'balcony');
  await page.getByRole('tab', { name: 'Zones' }).click();
  await page.getByTestId('ZoneCard-1').click();
  await button('Change the photo').click();
  await button('Take a photo').click();
  await expect
    .poll(() => page.evaluate(() => document.querySelector('video')?.videoWidth ?? 0))
    .toBeGreaterThan(0);
  await page.getByTestId('shutter').click();
  // decode waits for go-on, so the camera closes while the photo is still unfinished. Its late end
  // must not bring the camera back.
  await page.getByTestId('close-camera').click();
  await page.evaluate(() => window.dispatchEvent(new Event('go-on')));
  await expect(page.locator('video')).toHaveCount(0);
  await button('Change the photo').click();
  await expect(button('Take a photo')).toBeVisible();
});

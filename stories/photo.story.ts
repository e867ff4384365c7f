import { expect, test } from './fixtures';
import type { choosePhoto } from '@/platform/photo-library';
import { readFile } from 'node:fs/promises';
import { runOnPage } from '../tools/page-script';

declare const script: { readonly choosePhoto: typeof choosePhoto };

test('a chosen picture becomes a small photo, and one that can’t be read is told', async ({ page }) => {
  await runOnPage(page, 'src/platform/photo-library.ts');
  /** The size of the photo that comes of choosing the file. */
  const choose = async (name: string, buffer: Buffer) => {
    const chooser = page.waitForEvent('filechooser');
    const size = page.evaluate(async () => {
      const image = new Image();
      image.src = `data:image/jpeg;base64,${await script.choosePhoto()}`;
      await image.decode();
      return [image.width, image.height];
    });
    size.catch(() => undefined);
    await (await chooser).setFiles({ name, mimeType: 'image/png', buffer });
    return size;
  };
  expect(await choose('splash.png', await readFile('assets/splash.png'))).toEqual([768, 768]);
  expect(await choose('icon.png', await readFile('assets/icon.png'))).toEqual([800, 800]);
  await expect(choose('notes.png', Buffer.from('no picture'))).rejects.toThrow('decoded');
});

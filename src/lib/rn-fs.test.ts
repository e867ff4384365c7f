/*
 * Takes files through making a folder, loading, reading, listing and deleting, with fetch replaced
 * by a prepared answer.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { downloadFile, exists, mkdir, pathify, readDir, readFile, unlink } from './rn-fs';

afterEach(() => vi.unstubAllGlobals());

const answer = (body: BodyInit, status = 200) =>
  vi.stubGlobal('fetch', () => Promise.resolve(new Response(body, { status })));

describe('files in the app folder', () => {
  it('finds a relative path below the folder and refuses one that leaves it', async () => {
    expect(pathify('firmware//img.bin')).toBe('/documents/firmware/img.bin');
    expect(pathify('/photos/a.jpg')).toBe('/photos/a.jpg');
    // Since readFile is async, the error that pathify throws arrives as a rejection.
    await expect(readFile('firmware/../../secret')).rejects.toThrow('leaves');
  });

  it('downloads a file, reads it back as base64 and deletes it', async () => {
    await mkdir('firmware');
    // The bits of 0, 255 and 7 in groups of six are 0, 15, 60 and 7, which base64 writes as AP8H.
    answer(new Uint8Array([0, 255, 7]));
    expect(await downloadFile('https://files.test/img', 'firmware/img.bin')).toBe(3);
    expect(await readFile('firmware/img.bin')).toBe('AP8H');
    expect(await readDir('firmware')).toEqual([
      { name: 'img.bin', path: '/documents/firmware/img.bin', size: 3, isFile: true, isDirectory: false },
    ]);
    await unlink('firmware/img.bin');
    // The second call finds nothing and must still resolve.
    await unlink('firmware/img.bin');
    expect(await exists('firmware/img.bin')).toBe(false);
  });

  it('keeps no error page as a file', async () => {
    // A 404 answer has a body too, which must not end up on the disk.
    answer('not found', 404);
    await expect(downloadFile('https://files.test/gone', 'firmware/gone.bin')).rejects.toThrow('404');
    expect(await exists('firmware/gone.bin')).toBe(false);
  });
});

import * as db from '@/db/core';
import * as files from '@/lib/rn-fs';
import { beforeEach, expect, it, vi } from 'vitest';
import { NoImage } from './failures';
import { withImage } from './image';

vi.mock('@/lib/rn-fs');

const whole = Buffer.from('new software');
const release = {
  firmware_version: '0043',
  url: 'https://files.test/rk42_0043.bin',
  firmware_file: 'rk42_0043.bin',
  firmware_file_size: whole.length,
};

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, 'log').mockReturnValue();
  db.write('config.env', 'prod');
  vi.mocked(files.readFile).mockResolvedValue(whole.toString('base64'));
});

const load = (changes: object = {}) => withImage({ ...release, ...changes }, new AbortController().signal);

it('an image is all that the cloud has announced', async () => {
  expect(await load()).toEqual({ ...release, buffer: Uint8Array.from(whole) });
});

it.each([
  ['part of it', { firmware_file_size: whole.length + 1 }],
  ['one that anybody could have changed on its way', { url: 'http://files.test/rk42_0043.bin' }],
  ['one that would be kept elsewhere', { firmware_file: '../session' }],
  ['one without a version', { firmware_version: undefined }],
])('no device gets %s', async (_name, changes) => {
  await expect(load(changes)).rejects.toThrow(NoImage);
});

import { crc32 } from 'node:zlib';
import { createHash } from 'node:crypto';

/** Of a size that leaves a last block which isn't full. */
const usualSize = 4_090;
const sumSize = 4;

/** New firmware as devices know it: its version, what makes it work, and a sum over all of that. */
export function buildImage(hardware: string, version: number, size = usualSize): Uint8Array {
  const image = Buffer.alloc(size);
  let part: Buffer = Buffer.from(`${hardware} ${version}`);
  for (let at = 0; at < size; at += part.length) {
    part = createHash('sha256').update(part).digest();
    part.copy(image, at);
  }
  image.writeUInt16LE(version);
  image.writeUInt32LE(crc32(image.subarray(0, -sumSize)), size - sumSize);
  return image;
}

/** The version that the image makes of a device; undefined for anything that isn't whole. */
export function versionIn(bytes: Uint8Array): string | undefined {
  const image = Buffer.from(bytes);
  const isWhole =
    image.length > sumSize &&
    crc32(image.subarray(0, -sumSize)) === image.readUInt32LE(image.length - sumSize);
  return isWhole ? String(image.readUInt16LE()).padStart(4, '0') : undefined;
}

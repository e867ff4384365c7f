/*
 * Checks that update messages are encoded as their bare fields and decoded back, and that wrong
 * lengths and sizes are handled.
 */
import { decode, encode } from './ota-v2';
import { expect, it } from 'vitest';
import type { BleMessage } from '@/schema/ble';
import { otaV2Spec } from '@/lib/protocol/ota-v2';

/**
 * 258 is 0x0102, so its bytes 2, 1, 0, 0 prove that the lowest comes first.
 */
const image = { 'ota-image-id': 0, 'ota-image-version': 43, 'ota-image-size': 258 };

it.each<[BleMessage & { readonly event: keyof typeof otaV2Spec }, readonly number[]]>([
  [{ event: 'start-update', ...image, 'ota-image-crc': 0x31_c3 }, [0, 43, 0, 0, 0, 2, 1, 0, 0, 0xc3, 0x31]],
  [
    { event: 'ota-block-request', ...image, 'block-offset': 128, 'max-block-size': 512 },
    [0, 43, 0, 0, 0, 2, 1, 0, 0, 128, 0, 0, 0, 0, 2],
  ],
  [{ event: 'ota-block-chunk', 'block-chunk': Uint8Array.of(1, 2) }, [1, 2]],
])('an update message is its fields: %j', (message, bytes) => {
  const { 'message-flag': flag, fields } = otaV2Spec[message.event];
  expect([...encode(message)]).toEqual(bytes);
  expect(decode(flag, Uint8Array.from(bytes))).toEqual(message);
  // A raw field takes whatever bytes there are, so it can be neither too long nor cut off.
  if (fields[0][1] === 'raw') return;
  expect(decode(flag, Uint8Array.from([...bytes, 9]))).toEqual(message);
  expect(() => decode(flag, Uint8Array.from(bytes.slice(0, -1)))).toThrow('is cut off');
  // 2 ** 32 is the first number that four bytes can't hold.
  expect(() => encode({ ...message, 'ota-image-version': 2 ** 32 })).toThrow('does not fit');
});

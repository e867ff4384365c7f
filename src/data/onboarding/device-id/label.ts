import { macAddressPrefix, modelByCode } from '@/models/device-types';
import type { DeviceModel } from '@/models/device-hierarchy';
import { base64ToBytes } from '@/util/bytes';
import { bytesToHex } from '@noble/ciphers/utils.js';
import { error } from '@/util/log';

/** One of the devices that a label lists. */
export interface LabeledDevice {
  readonly device_model: DeviceModel;
  readonly mac_address: string;
}

/** Nobody knows what the first byte is for. Each device has two for its kind and three for its address. */
const headSize = 1;
const entrySize = 5;

/** The devices that the code on a label lists; undefined for a code that names none, or is something else. */
export function parseDevices(payload: string): readonly LabeledDevice[] | undefined {
  try {
    const bytes = base64ToBytes(payload);
    const found: LabeledDevice[] = [];
    for (let at = headSize; at + entrySize <= bytes.length; at += entrySize) {
      const device_model = modelByCode('label', bytes[at]! * 256 + bytes[at + 1]!);
      const mac_address = macAddressPrefix + bytesToHex(bytes.subarray(at + 2, at + entrySize));
      if (device_model !== undefined) found.push({ device_model, mac_address });
    }
    return found.length === 0 ? undefined : found;
  } catch (failure) {
    error('Could not parse devices from QR code: ', payload, failure);
    return undefined;
  }
}

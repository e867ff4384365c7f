import { advertisedFlags, advertisedTypes, manufacturerPrefixes } from '@/lib/protocol/advertising';
import type { DeviceState } from '../devices/state';

/** The code of the device's type; undefined for a device without Bluetooth. */
function typeCodeOf(hardwareVersion: string): number | undefined {
  const [name = ''] = hardwareVersion.toLowerCase().split('-');
  return advertisedTypes.find(([, one]) => one === name)?.[0];
}

const knownFlags = Buffer.of(2, 0x01, 0x06);

/** What the device sends out for everybody to hear, in parts that each begin with their length. */
export function advertisementOf(
  { mac_address, hardware_version, is_in_bootloader }: DeviceState,
  hasKey: boolean,
) {
  const code = typeCodeOf(hardware_version);
  const [prefix = []] = manufacturerPrefixes;
  if (code === undefined) return undefined;
  const flags =
    advertisedFlags.hasAddress |
    (hasKey ? 0 : advertisedFlags.isNotProvisioned) |
    (is_in_bootloader === true ? advertisedFlags.isInBootloader : 0);
  const end = Buffer.from(mac_address.slice(6), 'hex').reverse();
  const own = Buffer.from([0xff, ...prefix, code, flags, 0, ...end]);
  return [...knownFlags, own.length, ...own];
}

import { advertisedFlags, manufacturerPrefixes } from '@/lib/protocol/advertising';
import { macAddressPrefix, modelByCode } from '@/models/device-types';
import { read, write } from '@/db/core';
import type { Advertisement } from './central';
import type { BleDeviceRecord } from '@/schema/ble';
import { isEqual } from '@/util/equal';
import { notifySubscribers } from '../socket';
import { stateIsa } from './state-machine';

const hex = (byte: number) => byte.toString(16).padStart(2, '0');

/** The maker's data begins with one of two bytes; on Android other things may come before it. */
function findOwnData(bytes: readonly number[]): readonly number[] | undefined {
  const start = bytes.findIndex((byte, at) =>
    manufacturerPrefixes.some(([first, second]) => byte === first && bytes[at + 1] === second),
  );
  return start < 0 ? undefined : bytes.slice(start, start + 8);
}

/** The end of the address: by the name that the device goes by, else by what it sends along. */
function addressEnd(name: string | undefined, flags: number, sent: readonly number[]): string | undefined {
  const named = /^tavlo_([0-9a-f]{6})$/.exec(name?.toLowerCase() ?? '')?.[1];
  if (named !== undefined) return named;
  const isSent = (flags & advertisedFlags.hasAddress) !== 0 && sent.length === 3;
  return isSent ? sent.toReversed().map(hex).join('') : undefined;
}

/** What the advertisement says of the device; undefined for everything that is none of ours. */
export function buildTavloDevice(heard: Advertisement): BleDeviceRecord | undefined {
  const [, , code = -1, flags = 0, , ...sent] = findOwnData(heard.bytes) ?? [];
  const model = modelByCode('advertises', code);
  const end = addressEnd(heard.name, flags, sent);
  if (model === undefined || end === undefined) return undefined;
  return {
    raw: heard,
    'ble-id': heard.id,
    mac_address: `${macAddressPrefix}${end}`,
    'device-model': model,
    'bootloader-mode': (flags & advertisedFlags.isInBootloader) !== 0,
    'adv-bit-6': (flags & advertisedFlags.bit6) !== 0,
    provisioned: (flags & advertisedFlags.isNotProvisioned) === 0,
  };
}

export const getDevice = ({ mac_address = '' }: { readonly mac_address?: string | undefined }) =>
  read(['sockets', 'ble', 'devices', mac_address]);

/** What everybody may know of the device: neither its key nor the way to write to it. */
export function shownOf(device: BleDeviceRecord) {
  const { raw: _raw, service: _service, 'network-key': _key, ...shown } = device;
  return shown;
}

/** Devices repeat themselves several times in a second: lists of them need not be drawn anew each time. */
function isNews(device: BleDeviceRecord): boolean {
  const known = getDevice(device);
  return known === undefined || !isEqual(shownOf(known), shownOf(device));
}

/** Notes a device that is near. One that the phone links to is known: what it sent before would undo what is noted. */
export function onDiscoverPeripheral(heard: Advertisement): void {
  const device = stateIsa('ble-phase/scan') ? buildTavloDevice(heard) : undefined;
  if (device === undefined) return;
  if (isNews(device)) write(['sockets', 'ble', 'devices', device.mac_address], device);
  notifySubscribers('ble', {
    event: 'device_discovered',
    mac_address: device.mac_address,
    device: shownOf(device),
  });
}

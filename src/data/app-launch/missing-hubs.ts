import { deviceIsa } from '@/models/device-models';
import { fetch } from '@/data/fetch';
import { read } from '@/db/core';

/** Fetches the hubs by which devices reach the cloud and that are not among the loaded ones. */
export async function fetchMissingDeviceHubs(signal?: AbortSignal): Promise<void> {
  const devices = Object.values(read('records.devices', {}));
  const present = new Set(
    devices
      .filter(device => deviceIsa(device, 'device-feature/mesh-bridge'))
      .map(device => device.mac_address),
  );
  // A device in a mesh names its hub by the address with which its topic begins.
  const wanted = devices
    .filter(device => deviceIsa(device, 'device-feature/uses-mesh'))
    .flatMap(({ device_gateway_topic: topic }) => topic?.split('-')[0] ?? []);
  const missing = [...new Set(wanted)].filter(address => address !== '' && !present.has(address));
  if (missing.length > 0) await fetch('devices', { mac_address: missing.join('|') }, { signal });
}

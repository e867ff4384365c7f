import { MeshService } from './mesh-service';
import { OTAV1Service } from './ota-v1-service';
import { ProtoService } from './proto-service';
import type { ServiceBuilder } from '../service';
import { isa } from '@/models/device-models';
import { read } from '@/db/core';

/** The service that speaks as the device does. A device in its bootloader understands nothing else, whatever it is. */
export const buildService: ServiceBuilder = (mac_address, blm) => {
  const device = read(['sockets', 'ble', 'devices', mac_address]);
  const options = {
    blm,
    mac_address,
    'ble-id': device?.['ble-id'] ?? '',
    'mesh-device-id': device?.['mesh-device-id'],
    'network-key': device?.['network-key'],
  };
  if (device?.['bootloader-mode'] === true) return new OTAV1Service(options);
  return isa(device?.['device-model'], 'comm-model/ble-mesh')
    ? new MeshService(options)
    : new ProtoService(options);
};

import type { Behaviour, SimulatedDevice } from '../device';
import { newDevice } from '../state';

const learn = (device: SimulatedDevice, news: Parameters<SimulatedDevice['change']>[0]) => {
  device.change(news);
  device.moved();
};

/** It is as new: it belongs to no network, and to nobody's garden. */
export function forgetAll(device: SimulatedDevice): void {
  const { mac_address, hardware_version, firmware_version, num_stations, status, battery } = device.state;
  device.restart({
    ...newDevice({ mac_address, hardware_version, firmware_version, num_stations }),
    status: { ...status, watering_status: null, rain_delay: 0 },
    ...(battery && { battery }),
  });
}

/** Learns to whom it belongs: the key of its network, its own number there, and that of its hub. */
export const joinsGroups: Behaviour = {
  hears: {
    set_network_enc_key: (device, { network_enc_key: network_key }) => learn(device, { network_key }),
    set_mesh_device_id: (device, { mesh_device_id }) => learn(device, { mesh_device_id }),
    mesh_assign_device_id: (device, { mesh_device_id }) => learn(device, { mesh_device_id }),
    mesh_assign_bridge_device_id: (device, { bridge_device_id }) => learn(device, { bridge_device_id }),
    reset_device: forgetAll,
    clear_network_settings: device =>
      learn(device, { network_key: undefined, mesh_device_id: undefined, bridge_device_id: undefined }),
  },
};

import type { Behaviour, SimulatedDevice } from '../device';

const learn = (device: SimulatedDevice, news: Parameters<SimulatedDevice['change']>[0]) => {
  device.change(news);
  device.moved();
};

/** Learns to whom it belongs: the key of its network, its own number there, and that of its hub. */
export const joinsGroups: Behaviour = {
  hears: {
    set_network_enc_key: (device, { network_enc_key: network_key }) => learn(device, { network_key }),
    set_mesh_device_id: (device, { mesh_device_id }) => learn(device, { mesh_device_id }),
    mesh_assign_device_id: (device, { mesh_device_id }) => learn(device, { mesh_device_id }),
    mesh_assign_bridge_device_id: (device, { bridge_device_id }) => learn(device, { bridge_device_id }),
    clear_network_settings: device =>
      learn(device, { network_key: undefined, mesh_device_id: undefined, bridge_device_id: undefined }),
  },
};

import type { Behaviour } from '../device';

/** The Wi-Fi that reaches as far as the garden. */
const accessPoints = [
  { ssid: 'Garden', sec_type: 'wpa2', rssi: -52 },
  { ssid: 'Neighbours', sec_type: 'wpa3', rssi: -78 },
] as const;

/** Tells how it is connected, and what it could connect to. */
export const tellsNetwork: Behaviour = {
  hears: {
    get_ap_list: device => device.say({ event: 'ap_list', entries: accessPoints }),
    get_network_status: (device, { network_interface }) =>
      device.say({
        event: 'network_status',
        network_interface,
        network_interface_state: 'networkInterfaceState_connected',
        network_interface_status: 'networkInterfaceStatus_ok',
        server_interface_state: 'serverInterfaceState_connected',
        server_interface_status: 'serverInterfaceStatus_ok',
        cell_status: device.state.status.cellular_network_status,
      }),
  },
};

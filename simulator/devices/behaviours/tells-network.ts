import type { Behaviour } from '../device';

/** Tells how it is connected. */
export const tellsNetwork: Behaviour = {
  hears: {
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

/*
 * Answers commands to go by Wi-Fi, cable or mobile network. The result of a join is settled when
 * the command arrives, from the networks around or the faults set on the device, but it reaches
 * state.uplinks only after a wait spent as connecting. Status questions read that same state, so
 * what they tell depends on when they come.
 */
import type { Behaviour, SimulatedDevice } from '../device';
import { type Uplink, type Way, uplinks } from '../uplinks';
import { heardNetworks, joinNetwork } from '../../wifi/networks';

const ways = {
  wifi_interface: 'wifi',
  ethernet_interface: 'ethernet',
  cellular_interface: 'cellular',
} as const satisfies Readonly<Record<string, Way>>;

/** How long it takes to join a network, or to find out that it can't be joined. */
const joinsWithinMs = 1_500;
const scansWithinMs = 800;

function setUplink(device: SimulatedDevice, way: Way, uplink: Uplink) {
  // The uplinks of the other ways stay as they are; moved() comes after the change so that it
  // finds the new one.
  device.change({ uplinks: { ...device.state.uplinks, [way]: uplink } });
  device.moved();
}

function take(device: SimulatedDevice, way: Way, outcome: Uplink) {
  setUplink(device, way, uplinks.connecting);
  device.later(`join-${way}`, joinsWithinMs, () => {
    // Compares the interface state alone, so an outcome that shares it with connected clears
    // is_wifi_open too.
    if (way === 'wifi' && outcome.network_interface_state === uplinks.connected.network_interface_state) {
      device.change({ is_wifi_open: false });
    }
    setUplink(device, way, outcome);
  });
}

/**
 * The first fault found decides: without a module it answers withoutCable, even if the SIM is
 * missing too.
 */
function cellularOutcome(device: SimulatedDevice): Uplink {
  if (device.has('noCellModule')) return uplinks.withoutCable;
  if (device.has('noSim')) return uplinks.withoutSim;
  return device.has('slowMobileNetwork') ? uplinks.waitingForInit : uplinks.connected;
}

const operator = { network_type: 'LTE', network_operator: 'Meadow Mobile', rssi: -84 };

function uplinkOf(device: SimulatedDevice, way: Way): Uplink {
  const uplink = device.state.uplinks[way] ?? uplinks.unused;
  // Being offline shows only on a way that would otherwise be connected; a failed join keeps its
  // own reason. The comparison is by identity, so the state must hold the very object from
  // uplinks.
  return device.has('offline') && uplink === uplinks.connected ? uplinks.withoutInternet : uplink;
}

/** Joins the networks that it is told to, and tells how it gets on with them and what else it could join. */
export const joinsNetworks: Behaviour = {
  hears: {
    get_ap_list: device =>
      device.later('scan', scansWithinMs, () =>
        device.say({
          event: 'ap_list',
          entries: heardNetworks().map(({ ssid, sec_type, rssi }) => ({ ssid, sec_type, rssi })),
        }),
      ),
    ap_connect: (device, command) => {
      take(device, 'wifi', joinNetwork(command));
      device.change({ wifi_name: command.ssid });
    },
    network_connect: device =>
      take(device, 'ethernet', device.has('noCable') ? uplinks.withoutCable : uplinks.connected),
    connect_cellular: device => {
      const outcome = cellularOutcome(device);
      take(device, 'cellular', outcome);
      if (outcome === uplinks.connected) device.note({ cellular_network_status: operator });
    },
    get_network_status: (device, { network_interface }) =>
      device.say({
        event: 'network_status',
        network_interface: `${ways[network_interface]}Interface`,
        ...uplinkOf(device, ways[network_interface]),
        ...(network_interface === 'wifi_interface' && { ssid: device.state.wifi_name }),
        ...(network_interface === 'cellular_interface' && {
          cell_status: device.state.status.cellular_network_status,
        }),
      }),
    get_ap_connect_status: device =>
      device.say({
        event: 'ap_connect_status',
        status: uplinkOf(device, 'wifi').network_interface_status,
      }),
  },
};

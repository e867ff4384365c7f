import type { DeviceEvent } from '@/lib/protocol/events';

/** How a device can get to the cloud by itself. */
export type Way = 'wifi' | 'ethernet' | 'cellular';

/** How it stands with one of these ways, in the device's own words. */
export type Uplink = Pick<
  DeviceEvent<'network_status'>,
  | 'network_interface_state'
  | 'network_interface_status'
  | 'server_interface_state'
  | 'server_interface_status'
>;

const failed = (reason: string): Uplink => ({
  network_interface_state: 'networkInterfaceState_disconnected',
  network_interface_status: `networkInterfaceStatus_error_${reason}`,
  server_interface_state: 'serverInterfaceState_disconnected',
  server_interface_status: 'serverInterfaceStatus_unknown',
});

const joined = (server_interface_state: string, server_interface_status: string): Uplink => ({
  network_interface_state: 'networkInterfaceState_connected',
  network_interface_status: 'networkInterfaceStatus_ok',
  server_interface_state: `serverInterfaceState_${server_interface_state}`,
  server_interface_status: `serverInterfaceStatus_${server_interface_status}`,
});

const waiting = (network_interface_state: string): Uplink => ({
  network_interface_state: `networkInterfaceState_${network_interface_state}`,
  network_interface_status: 'networkInterfaceStatus_ok',
  server_interface_state: 'serverInterfaceState_disconnected',
  server_interface_status: 'serverInterfaceStatus_unknown',
});

export const uplinks = {
  unused: waiting('disconnected'),
  connecting: waiting('connecting'),
  /** The mobile network lets it wait. */
  waitingForInit: waiting('waitingForInit'),
  connected: joined('connected', 'ok'),
  /** It has joined the network, but the internet is not there. */
  withoutInternet: joined('retryDelay', 'unknown'),
  withoutNames: joined('retryDelay', 'error_unableToResolveHostAddress'),
  notLetIn: failed('unableToJoinAp'),
  withoutAddress: failed('unknown'),
  withoutCable: failed('cableUnplugged'),
  withoutSim: failed('noSimDetected'),
} satisfies Readonly<Record<string, Uplink>>;

export const isUp = (uplink: Uplink | undefined): boolean =>
  uplink?.server_interface_state === uplinks.connected.server_interface_state;

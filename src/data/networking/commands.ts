import type { Ipv4Config, WifiForm } from '@/schema/network';
import type { CellularSettings } from '@/schema/device';
import type { DeviceCommand } from '@/lib/protocol/commands';
import { addressesIn } from './ipv4';

/* What a device is told of the network that it shall use. */

export const joinCommand = ({
  ssid = '',
  sec_type,
  sec,
  password = '',
  use_dhcp = true,
  ...address
}: WifiForm): DeviceCommand<'ap_connect'> => ({
  event: 'ap_connect',
  ssid,
  ...(sec_type !== undefined && { sec_type }),
  ...(sec !== undefined && { sec }),
  ...(password !== '' && { password }),
  use_dhcp,
  ...addressesIn(address),
});

/** With the address that the network gives it, or with a fixed one. */
export const cableCommand = (config?: Ipv4Config): DeviceCommand<'network_connect'> => ({
  event: 'network_connect',
  use_dhcp: config === undefined,
  interface: 'ethernetInterface',
  ...addressesIn(config ?? {}),
});

export const cellularCommand = ({
  sleep_settings,
}: CellularSettings = {}): DeviceCommand<'connect_cellular'> => ({
  event: 'connect_cellular',
  ...(sleep_settings && { sleep_settings }),
});

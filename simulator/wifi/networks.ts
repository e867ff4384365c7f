import { type Uplink, uplinks } from '../devices/uplinks';
import type { DeviceCommand } from '@/lib/protocol/commands';

/** A Wi-Fi network around the garden. */
export interface WifiNetwork {
  readonly ssid: string;
  readonly sec_type: string;
  readonly rssi: number;
  readonly password?: string;
  /** It doesn't tell its name: people have to type it. */
  readonly isHidden?: true;
  /** What comes of it when somebody is let in; else all is well. */
  readonly trouble?: Uplink;
}

/** By what each is good for. */
export const wifi = {
  home: { ssid: 'Garden', sec_type: 'wpa2', rssi: -52, password: 'watering-can' },
  open: { ssid: 'Garden guests', sec_type: 'open', rssi: -55 },
  hidden: { ssid: 'Attic', sec_type: 'wpa2', rssi: -60, password: 'old-books', isHidden: true },
  handsOutNoAddress: {
    ssid: 'Old router',
    sec_type: 'wpa1',
    rssi: -64,
    password: 'dusty-cable',
    trouble: uplinks.withoutAddress,
  },
  hasNoInternet: {
    ssid: 'Garage',
    sec_type: 'wpaMixed',
    rssi: -68,
    password: 'spare-wheel',
    trouble: uplinks.withoutInternet,
  },
  findsNoServer: {
    ssid: 'Holiday flat',
    sec_type: 'open',
    rssi: -71,
    trouble: uplinks.withoutNames,
  },
  neighbours: { ssid: 'Neighbours', sec_type: 'wpa3', rssi: -78, password: 'not-yours' },
  /** It is heard, but does not hear. */
  outOfReach: {
    ssid: 'Summer house',
    sec_type: 'wpa2',
    rssi: -93,
    password: 'lake-view',
    trouble: uplinks.notLetIn,
  },
} as const satisfies Readonly<Record<string, WifiNetwork>>;

const networks: readonly WifiNetwork[] = Object.values(wifi);

/** What a device hears when it listens. */
export const heardNetworks = (): readonly WifiNetwork[] => networks.filter(({ isHidden }) => !isHidden);

/** What comes of it when a device tries to join. */
export function joinNetwork({ ssid, password = '', ...how }: DeviceCommand<'ap_connect'>): Uplink {
  const network = networks.find(one => one.ssid === ssid);
  if (network === undefined || (network.password ?? password) !== password) return uplinks.notLetIn;
  const bringsAddress = how.use_dhcp === false && how.ipv4_address !== undefined;
  const isSolved = network.trouble === uplinks.withoutAddress && bringsAddress;
  return isSolved ? uplinks.connected : (network.trouble ?? uplinks.connected);
}

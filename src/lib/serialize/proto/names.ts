import type { protoEnums } from '@/lib/protocol/proto';

type Interface = keyof (typeof protoEnums)['Interface'];

export const modeNames = { auto: 'autoMode', off: 'offMode', manual: 'manualMode' } as const;

/** What the app calls the ways by which a device is changed or reached. */
const interfaceMap = {
  wifi: 'wifiInterface',
  ethernet: 'ethernetInterface',
  cellular: 'cellularInterface',
  ble: 'bleInterface',
  local: 'localInterface',
} as const satisfies Readonly<Record<string, Interface>>;

const interfaces = Object.entries(interfaceMap);

/** The device's word for "wifi" or "wifi_interface". */
export const interfaceOf = (name: string | undefined): Interface | undefined =>
  interfaces.find(([own]) => own === name || `${own}_interface` === name)?.[1];

/** The app's word for it. */
export const interfaceName = (value: Interface | undefined): string | undefined =>
  interfaces.find(([, one]) => one === value)?.[0];

export const modeName = (value: string | undefined): string | undefined =>
  Object.entries(modeNames).find(([, one]) => one === value)?.[0];

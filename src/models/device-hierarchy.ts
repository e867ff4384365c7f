/*
 * What each device is: its family, how it talks and what it can do. Screens and device flows never ask for a
 * model by its name but whether a device "is a" word of this table, so a new model is one more line here.
 */

/** Runs on batteries at the tap, with a button that starts a preset run. */
const hoseTimer = [
  'device-model/sprinkler-timer',
  'device-feature/hose-tap',
  'device-feature/battery-operated',
  'device-feature/three-volt-battery',
  'device-feature/has-preset-runtime',
  'device-feature/runs-seconds',
  'device-feature/ble-updatable',
] as const;

/** Reaches the cloud through a second-generation hub, together with all that share the hub's network key. */
const behindHub = [
  'comm-model/bridged-g2',
  'device-feature/uses-network-topology',
  'device-feature/network-topology-client',
] as const;

/** Takes commands over Bluetooth as well and keeps a network key of its own. */
const bluetooth = ['comm-model/ble-protobuf', 'device-feature/ble-key-on-device'] as const;

/** Is updated over Bluetooth in its normal mode, which needs long packets. */
const updatedByBlocks = ['device-feature/ota-v2', 'device-feature/larger-mtu'] as const;

const buttonsAndLights = ['device-feature/ui-lockout', 'device-feature/ui-lights'] as const;

const parents = {
  'comm-model/app-connect-method': [],
  'comm-model/wifi': ['comm-model/app-connect-method'],
  'comm-model/wifi-json': ['comm-model/wifi'],
  'comm-model/ethernet': ['comm-model/app-connect-method'],
  'comm-model/cellular': ['comm-model/app-connect-method'],
  'comm-model/ble-mesh': ['comm-model/app-connect-method'],
  'comm-model/bridged-g2': ['comm-model/app-connect-method'],
  'comm-model/ble-protobuf': [],

  'device-feature/battery-operated': [],
  'device-feature/ble-key-on-device': [],
  'device-feature/ble-updatable': [],
  'device-feature/coordinate-location': [],
  'device-feature/four-volt-battery': [],
  'device-feature/three-volt-battery': [],
  'device-feature/has-flow-sensor': [],
  'device-feature/has-external-flow-sensor': ['device-feature/has-flow-sensor'],
  'device-feature/has-internal-flow-sensor': ['device-feature/has-flow-sensor'],
  'device-feature/has-preset-runtime': [],
  'device-feature/hose-tap': [],
  'device-feature/hourly-interval': [],
  'device-feature/is-group-programmable': [],
  'device-feature/larger-mtu': [],
  'device-feature/local-display-program-name': [],
  'device-feature/local-display-zone-name': [],
  'device-feature/local-ui-settings': [],
  'device-feature/ui-lights': ['device-feature/local-ui-settings'],
  'device-feature/ui-lockout': ['device-feature/local-ui-settings'],
  'device-feature/master-valve': [],
  'device-feature/mesh-bridge': [],
  'device-feature/network-topology-bridge': [],
  'device-feature/network-topology-client': [],
  'device-feature/not-shareable': [],
  'device-feature/ota-v1': [],
  'device-feature/ota-v2': [],
  'device-feature/program-start-and-end-dates': [],
  'device-feature/qarvo': [],
  'device-feature/runs-seconds': [],
  'device-feature/single-zone-timer': [],
  'device-feature/static-ip-firmware-broken': [],
  'device-feature/supports-wpa3': [],
  'device-feature/three-slot-programmable': [],
  'device-feature/uses-mesh': [],
  'device-feature/uses-network-topology': [],
  'device-feature/zone-assignable-rain-sensors': [],

  'device-model/device': [],
  'device-model/sprinkler-timer': ['device-model/device'],
  'device-model/indoor-timer': ['device-model/sprinkler-timer'],
  'device-model/bridge': ['device-model/device'],
  'device-model/flood-sensor': ['device-model/device'],

  'device-model/rk40': [
    'device-model/indoor-timer',
    'comm-model/wifi',
    'device-feature/three-slot-programmable',
    ...bluetooth,
  ],
  'device-model/rk40i': ['device-model/rk40'],
  'device-model/rk40f': ['device-model/rk40'],
  'device-model/rk40fh': ['device-model/rk40f', 'device-feature/qarvo'],
  'device-model/rk40h': ['device-model/rk40', 'device-feature/qarvo'],
  'device-model/rk40hi': ['device-model/rk40h'],
  'device-model/rk40e': ['device-model/rk40'],
  'device-model/rk40ei': ['device-model/rk40e'],
  'device-model/rk40eh': ['device-model/rk40e', 'device-feature/qarvo'],
  'device-model/rk40sh': ['device-model/rk40', 'device-feature/qarvo'],

  'device-model/rk41': [
    'device-model/sprinkler-timer',
    'comm-model/wifi',
    'device-feature/three-slot-programmable',
  ],
  'device-model/rk41g1': ['device-model/rk41', 'comm-model/wifi-json'],
  'device-model/rk41g1h': ['device-model/rk41g1', 'device-feature/qarvo'],
  'device-model/rk41g2': ['device-model/rk41', ...bluetooth, ...buttonsAndLights],
  'device-model/rk41g2h': ['device-model/rk41g2', 'device-feature/qarvo'],
  'device-model/rk41e': ['device-model/rk41g2'],
  'device-model/rk41eh': ['device-model/rk41e', 'device-feature/qarvo'],
  'device-model/rk41f': ['device-model/rk41g2'],
  'device-model/rk41fh': ['device-model/rk41f', 'device-feature/qarvo'],
  'device-model/rk41s': ['device-model/rk41g2'],
  'device-model/rk41sh': ['device-model/rk41s', 'device-feature/qarvo'],

  'device-model/rk42': [
    'device-model/sprinkler-timer',
    'comm-model/wifi',
    'device-feature/three-slot-programmable',
    'device-feature/supports-wpa3',
    ...bluetooth,
    ...buttonsAndLights,
  ],
  'device-model/rk42h': ['device-model/rk42', 'device-feature/qarvo'],
  'device-model/rk42i': ['device-model/rk42h'],
  'device-model/kzx700': [
    'device-model/sprinkler-timer',
    'comm-model/wifi',
    'device-feature/three-slot-programmable',
    'device-feature/supports-wpa3',
    'device-feature/qarvo',
    ...bluetooth,
  ],

  'device-model/dp41': [
    ...hoseTimer,
    'comm-model/ble-mesh',
    'device-feature/uses-mesh',
    'device-feature/ota-v1',
    'device-feature/single-zone-timer',
    'device-feature/has-internal-flow-sensor',
  ],
  'device-model/dp41a': ['device-model/dp41'],
  'device-model/dp41g2': [
    ...hoseTimer,
    ...behindHub,
    ...updatedByBlocks,
    'comm-model/ble-protobuf',
    'device-feature/single-zone-timer',
    'device-feature/has-internal-flow-sensor',
    'device-feature/program-start-and-end-dates',
  ],
  'device-model/dp5x': [
    ...hoseTimer,
    ...behindHub,
    ...updatedByBlocks,
    'comm-model/ble-protobuf',
    'device-feature/hourly-interval',
    'device-feature/program-start-and-end-dates',
  ],
  'device-model/dp51': ['device-model/dp5x', 'device-feature/single-zone-timer'],
  'device-model/dp51a': ['device-model/dp51'],
  'device-model/dp52': ['device-model/dp5x'],
  'device-model/dp52a': ['device-model/dp52'],
  'device-model/dp54': ['device-model/dp5x'],
  'device-model/dp54a': ['device-model/dp54'],

  'device-model/jnv': [
    'device-model/sprinkler-timer',
    'comm-model/wifi',
    'comm-model/ethernet',
    'comm-model/cellular',
    ...bluetooth,
    'device-feature/has-external-flow-sensor',
    'device-feature/is-group-programmable',
    'device-feature/larger-mtu',
    'device-feature/local-display-program-name',
    'device-feature/local-display-zone-name',
    'device-feature/master-valve',
    'device-feature/program-start-and-end-dates',
    'device-feature/supports-wpa3',
    'device-feature/zone-assignable-rain-sensors',
  ],
  'device-model/pdg': [
    'device-model/sprinkler-timer',
    'comm-model/cellular',
    ...updatedByBlocks,
    'device-feature/battery-operated',
    'device-feature/four-volt-battery',
    'device-feature/ble-key-on-device',
    'device-feature/ble-updatable',
    'device-feature/coordinate-location',
    'device-feature/has-external-flow-sensor',
    'device-feature/is-group-programmable',
    'device-feature/not-shareable',
    'device-feature/program-start-and-end-dates',
  ],

  /* A hub takes part in the mesh that it bridges, but has a way to the cloud of its own. */
  'device-model/tl1': [
    'device-model/bridge',
    'comm-model/wifi',
    'comm-model/ble-protobuf',
    'device-feature/mesh-bridge',
    'device-feature/uses-mesh',
  ],
  'device-model/tl1g1': ['device-model/tl1'],
  'device-model/tl1g2': [
    'device-model/tl1',
    'device-feature/network-topology-bridge',
    'device-feature/supports-wpa3',
    'device-feature/uses-network-topology',
  ],
  'device-model/tl1s': ['device-model/tl1g2'],

  'device-model/wd1': [
    'device-model/flood-sensor',
    ...behindHub,
    'device-feature/battery-operated',
    'device-feature/three-volt-battery',
  ],
} as const;

/** Any word that a device can be asked for: a model or family, a way of talking, a feature. */
export type DeviceKeyword = keyof typeof parents;
export type DeviceModel = Extract<DeviceKeyword, `device-model/${string}`>;

const hierarchy: Readonly<Record<DeviceKeyword, readonly DeviceKeyword[]>> = parents;
const keywords = Object.keys(parents) as DeviceKeyword[];

const isKeyword = (text: string): text is DeviceKeyword => Object.hasOwn(parents, text);

const withAncestors = (keyword: DeviceKeyword): readonly DeviceKeyword[] => [
  keyword,
  ...hierarchy[keyword].flatMap(withAncestors),
];

const kinds = new Map<string, ReadonlySet<DeviceKeyword>>();

/** An account has devices of a few models: only theirs are worked out. */
function kindsOf(keyword: string): ReadonlySet<DeviceKeyword> {
  let found = kinds.get(keyword);
  if (found === undefined) {
    found = new Set(isKeyword(keyword) ? withAncestors(keyword) : []);
    kinds.set(keyword, found);
  }
  return found;
}

/** Whether the first keyword is the second or derives from it. */
export const isa = (keyword: string | undefined, ancestor: DeviceKeyword): boolean =>
  keyword !== undefined && kindsOf(keyword).has(ancestor);

export const isDeviceModel = (text: string | undefined): text is DeviceModel =>
  text?.startsWith('device-model/') === true && isKeyword(text);

export const deviceModels: readonly DeviceModel[] = keywords.filter(isDeviceModel);

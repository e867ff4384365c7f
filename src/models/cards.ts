/*
 * Describes device models as data: their abilities, the codes and numbers they are recognized by,
 * and their picture, help and way of resetting. Shared lists are spread into `series` and `cards`,
 * and an entry of `is` may name a series or another card, to be followed in turn: rk42i leads to
 * rk42h, which leads to rk42 and adds qarvo. Only abilities pass along that chain; each card
 * states its other fields itself. Card order carries meaning, and codes overlap: what begins with
 * 'rk42h' also begins with 'rk42', whose card stands earlier.
 */
import type { DeviceKeyword } from './abilities';

/** All that the app has to know of a model. Every line must be there: undefined says that the model has none. */
interface Card {
  /** Its family, how it talks and what it can do; or another model, all of whose abilities it has. */
  readonly is: readonly (DeviceKeyword | `device-model/${string}`)[];
  /** What its hardware versions begin with. */
  readonly codes: readonly [string, ...string[]];
  /** By which number it makes itself known over Bluetooth. ASSUMED, until the firmware confirms them. */
  readonly advertises: number | undefined;
  /** The number of its kind on the label that it is sold with. */
  readonly label: number | undefined;
  /** Its stock picture, which `components/art` draws. */
  readonly picture: string;
  /** Whose help fits it: `data/help/models` names them. */
  readonly help: string;
  /** Whose way of resetting it has; undefined where only the maker's page tells it. */
  readonly reset: string | undefined;
}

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

/**
 * Both words imply 'device-feature/local-ui-settings' in `abilities`, so it need not be listed
 * here. Only rk42 and rk41g2 spread this list; models that name one of them in `is`, such as rk41e
 * or kzx700, get it that way, while rk41g1 builds on the rk41 series and goes without. `as const`
 * keeps the exact words: as plain strings they would fail the check against DeviceKeyword.
 */
const buttonsAndLights = ['device-feature/ui-lockout', 'device-feature/ui-lights'] as const;

/** Models that people set up as the same thing: what they share. */
export const series = {
  /** A hub takes part in the mesh that it bridges, but has a way to the cloud of its own. */
  'device-model/tl1': [
    'device-model/bridge',
    'comm-model/wifi',
    'comm-model/ble-protobuf',
    'device-feature/mesh-bridge',
    'device-feature/uses-mesh',
  ],
  'device-model/rk41': [
    'device-model/outdoor-timer',
    'comm-model/wifi',
    'device-feature/three-slot-programmable',
  ],
  'device-model/dp5x': [
    ...hoseTimer,
    ...behindHub,
    ...updatedByBlocks,
    'comm-model/ble-protobuf',
    'device-feature/hourly-interval',
    'device-feature/program-start-and-end-dates',
  ],
} as const satisfies Readonly<Record<`device-model/${string}`, readonly DeviceKeyword[]>>;

/**
 * Card demands a `label` line even where there is no number, so the missing label is spelled out
 * as undefined; leaving the key away would not compile. The `like…` objects below take it in,
 * except the one for tl1, whose models differ: tl1g2 has label 41, and the other two write
 * undefined themselves.
 */
const noLabel = { label: undefined } as const;
/**
 * Fields that tl1g2, tl1g1 and tl1s have in common. A card cannot get them by naming another model
 * in `is`, which hands on abilities alone, so each spreads this object. It holds no label, since
 * that one differs among the three. All of them show the help of tl1g2, the older tl1g1 included.
 */
const likeTl1 = { picture: 'hub', help: 'tl1g2', reset: 'tl1' } as const;
/**
 * Shared by rk42, rk42h, rk42i and also kzx700, which has a code of its own but builds on rk42. A
 * new variant needs both halves: 'device-model/rk42' or a descendant in `is` for what it can do,
 * and this object for picture, help and reset.
 */
const likeRk42 = { ...noLabel, picture: 'outdoor-timer', help: 'rk42', reset: 'rk42' } as const;
/**
 * Serves all cards that descend from the rk41 series, in both generations. The help is that of
 * rk41g2 even for rk41g1 and rk41g1h, which have no Bluetooth and so no number in `advertises`.
 * Whatever that help says about connecting is therefore shown for models that talk in different
 * ways.
 */
const likeRk41 = { ...noLabel, picture: 'outdoor-timer', help: 'rk41g2', reset: 'rk41' } as const;
/**
 * The help is deliberately not named after this family: rk40 models share that of rk41g2, while
 * their picture and way of resetting are their own. An edit to the help of rk41g2 thus reaches
 * these indoor timers too, and pdg as well.
 */
const likeRk40 = { ...noLabel, picture: 'indoor-timer', help: 'rk41g2', reset: 'rk40' } as const;
/**
 * Used by dp41, dp41a and dp41g2. They look alike and are reset alike, yet dp41g2 does not name
 * dp41 in `is`: that would also give it 'comm-model/ble-mesh', 'device-feature/ota-v1' and
 * 'device-feature/may-turn-deaf', while it talks through a hub and is updated by the second way.
 * What these two have in common as abilities comes from `hoseTimer` and a few words listed in
 * both.
 */
const likeDp41 = { ...noLabel, picture: 'hose-timer-flow', help: 'dp41', reset: 'dp41' } as const;
/**
 * Has no picture, because that depends on the number of outlets: dp51 shows 'hose-timer-1', dp52
 * 'hose-timer-2' and dp54 'hose-timer-4'. A card that spreads this and forgets the picture fails
 * the check against Card. The variants ending in 'a' repeat the picture of their base model for
 * the same reason: dp52a gets its two programs through dp52, but no picture. Help and reset are
 * the same for all six.
 */
const likeDp5x = { ...noLabel, help: 'dp52', reset: 'dp5x' } as const;

/** Every model. What a hardware version or a family says of several models is true of the first one. */
export const cards = {
  'device-model/tl1g2': {
    is: [
      'device-model/tl1',
      'device-feature/network-topology-bridge',
      'device-feature/supports-wpa3',
      'device-feature/uses-network-topology',
    ],
    codes: ['tl1g2'],
    advertises: 41,
    ...likeTl1,
    label: 41,
  },
  'device-model/tl1g1': {
    is: ['device-model/tl1'],
    codes: ['tl1'],
    advertises: 40,
    ...likeTl1,
    label: undefined,
  },
  'device-model/rk42': {
    is: [
      'device-model/outdoor-timer',
      'comm-model/wifi',
      'device-feature/three-slot-programmable',
      'device-feature/supports-wpa3',
      ...bluetooth,
      ...buttonsAndLights,
    ],
    codes: ['rk42'],
    advertises: 19,
    ...likeRk42,
  },
  'device-model/rk42h': {
    is: ['device-model/rk42', 'device-feature/qarvo'],
    codes: ['rk42h'],
    advertises: 20,
    ...likeRk42,
  },
  'device-model/rk42i': {
    is: ['device-model/rk42h'],
    codes: ['rk42hi'],
    advertises: 21,
    ...likeRk42,
  },
  'device-model/rk41g2h': {
    is: ['device-model/rk41g2', 'device-feature/qarvo'],
    codes: ['rk41g2h'],
    advertises: 12,
    ...likeRk41,
  },
  'device-model/rk41g2': {
    is: ['device-model/rk41', ...bluetooth, ...buttonsAndLights],
    codes: ['rk41g2'],
    advertises: 11,
    ...likeRk41,
  },
  'device-model/rk41g1h': {
    is: ['device-model/rk41g1', 'device-feature/qarvo'],
    codes: ['rk41h', 'kzx600'],
    advertises: undefined,
    ...likeRk41,
  },
  'device-model/rk41e': {
    is: ['device-model/rk41g2'],
    codes: ['rk41e'],
    advertises: 13,
    ...likeRk41,
  },
  'device-model/rk41eh': {
    is: ['device-model/rk41e', 'device-feature/qarvo'],
    codes: ['rk41eh'],
    advertises: 14,
    ...likeRk41,
  },
  'device-model/rk41f': {
    is: ['device-model/rk41g2'],
    codes: ['rk41f'],
    advertises: 15,
    ...likeRk41,
  },
  'device-model/rk41fh': {
    is: ['device-model/rk41f', 'device-feature/qarvo'],
    codes: ['rk41fh'],
    advertises: 16,
    ...likeRk41,
  },
  'device-model/rk41g1': {
    is: ['device-model/rk41', 'comm-model/wifi-json'],
    codes: ['rk41'],
    advertises: undefined,
    ...likeRk41,
  },
  'device-model/rk40': {
    is: [
      'device-model/indoor-timer',
      'comm-model/wifi',
      'device-feature/three-slot-programmable',
      ...bluetooth,
    ],
    codes: ['rk40'],
    advertises: 1,
    ...likeRk40,
  },
  'device-model/rk40i': {
    is: ['device-model/rk40'],
    codes: ['rk40i'],
    advertises: 2,
    ...likeRk40,
  },
  'device-model/rk40f': {
    is: ['device-model/rk40'],
    codes: ['rk40f'],
    advertises: 8,
    ...likeRk40,
  },
  'device-model/rk40fh': {
    is: ['device-model/rk40f', 'device-feature/qarvo'],
    codes: ['rk40fh'],
    advertises: 9,
    ...likeRk40,
  },
  'device-model/rk40h': {
    is: ['device-model/rk40', 'device-feature/qarvo'],
    codes: ['rk40h', 'kzx610'],
    advertises: 3,
    ...likeRk40,
  },
  'device-model/rk40hi': {
    is: ['device-model/rk40h'],
    codes: ['rk40hi', 'kzx610i'],
    advertises: 4,
    ...likeRk40,
  },
  'device-model/rk40e': {
    is: ['device-model/rk40'],
    codes: ['rk40e'],
    advertises: 5,
    ...likeRk40,
  },
  'device-model/rk40ei': {
    is: ['device-model/rk40e'],
    codes: ['rk40ei'],
    advertises: 6,
    ...likeRk40,
  },
  'device-model/rk40eh': {
    is: ['device-model/rk40e', 'device-feature/qarvo'],
    codes: ['rk40eh'],
    advertises: 7,
    ...likeRk40,
  },
  'device-model/dp51': {
    is: ['device-model/dp5x', 'device-feature/single-zone-timer', 'device-feature/one-basic-program'],
    codes: ['dp51'],
    advertises: 26,
    ...likeDp5x,
    picture: 'hose-timer-1',
  },
  'device-model/dp52': {
    is: ['device-model/dp5x', 'device-feature/two-basic-programs'],
    codes: ['dp52'],
    advertises: 28,
    ...likeDp5x,
    picture: 'hose-timer-2',
  },
  'device-model/dp54': {
    is: ['device-model/dp5x', 'device-feature/four-basic-programs'],
    codes: ['dp54'],
    advertises: 30,
    ...likeDp5x,
    picture: 'hose-timer-4',
  },
  'device-model/dp41': {
    is: [
      ...hoseTimer,
      'comm-model/ble-mesh',
      'device-feature/blink-codes',
      'device-feature/has-internal-flow-sensor',
      'device-feature/may-turn-deaf',
      'device-feature/notices-stuck-valve',
      'device-feature/ota-v1',
      'device-feature/single-zone-timer',
      'device-feature/uses-mesh',
    ],
    codes: ['dp41'],
    advertises: 23,
    ...likeDp41,
  },
  'device-model/dp41g2': {
    is: [
      ...hoseTimer,
      ...behindHub,
      ...updatedByBlocks,
      'comm-model/ble-protobuf',
      'device-feature/has-internal-flow-sensor',
      'device-feature/program-start-and-end-dates',
      'device-feature/single-zone-timer',
    ],
    codes: ['dp41g2'],
    advertises: 25,
    ...likeDp41,
  },
  'device-model/kzx700': {
    is: ['device-model/rk42', 'device-feature/qarvo'],
    codes: ['kzx700'],
    advertises: 22,
    ...likeRk42,
  },
  'device-model/jnv': {
    is: [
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
      'device-feature/many-zones',
      'device-feature/master-valve',
      'device-feature/overlapping-programs',
      'device-feature/program-start-and-end-dates',
      'device-feature/supports-wpa3',
      'device-feature/zone-assignable-rain-sensors',
      'device-feature/zone-modules',
    ],
    codes: ['jnv'],
    advertises: 32,
    label: undefined,
    picture: 'controller',
    help: 'jnv',
    reset: undefined,
  },
  'device-model/pdg': {
    is: [
      'device-model/sprinkler-timer',
      'comm-model/cellular-reports',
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
      'device-feature/sleep-plan',
      'device-feature/smart-accessories',
    ],
    codes: ['pdg'],
    advertises: 33,
    label: undefined,
    picture: 'monitoring-system',
    help: 'rk41g2',
    reset: undefined,
  },
  'device-model/wd1': {
    is: [
      'device-model/flood-sensor',
      ...behindHub,
      'device-feature/battery-operated',
      'device-feature/three-volt-battery',
    ],
    codes: ['wd1'],
    advertises: 42,
    label: 42,
    picture: 'flood-sensor',
    help: 'wd1',
    reset: 'flood-sensor',
  },
  'device-model/tl1s': {
    is: ['device-model/tl1g2'],
    codes: ['tl1s'],
    advertises: 43,
    ...likeTl1,
    label: undefined,
  },
  'device-model/rk41s': {
    is: ['device-model/rk41g2'],
    codes: ['rkg5s'],
    advertises: 17,
    ...likeRk41,
  },
  'device-model/rk41sh': {
    is: ['device-model/rk41s', 'device-feature/qarvo'],
    codes: ['rkg5sh'],
    advertises: 18,
    ...likeRk41,
  },
  'device-model/rk40sh': {
    is: ['device-model/rk40', 'device-feature/qarvo'],
    codes: ['rkg4sh'],
    advertises: 10,
    ...likeRk40,
  },
  'device-model/dp51a': {
    is: ['device-model/dp51'],
    codes: ['dp51a'],
    advertises: 27,
    ...likeDp5x,
    picture: 'hose-timer-1',
  },
  'device-model/dp52a': {
    is: ['device-model/dp52'],
    codes: ['dp52a'],
    advertises: 29,
    ...likeDp5x,
    picture: 'hose-timer-2',
  },
  'device-model/dp54a': {
    is: ['device-model/dp54'],
    codes: ['dp54a'],
    advertises: 31,
    ...likeDp5x,
    picture: 'hose-timer-4',
  },
  'device-model/dp41a': {
    is: ['device-model/dp41'],
    codes: ['dp41a'],
    advertises: 24,
    ...likeDp41,
  },
} as const satisfies Readonly<Record<`device-model/${string}`, Card>>;

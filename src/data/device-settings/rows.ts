/*
 * Decides which settings a device's page shows, card by card. One table gives each setting its
 * card, the keywords that the device must meet and, for some, a further condition. settingsOf goes
 * through the cards in page order, keeps the settings whose rule the device fulfils, hides from
 * people without control those that only serve to change something, and drops empty cards. Some
 * conditions read the store on each call, so the same record can give another list later.
 */
import { type AttachedKind, idsInUse, placesFor } from '@/data/attached/kinds';
import { isOwner, mayControl } from '@/data/device/access';
import { isPro, read } from '@/db/core';
import type { DeviceKeyword } from '@/models/device-models';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { getFlumeDevices } from '@/data/partners/flume';
import { isCellInterface } from '@/data/device';

/** The cards of a device's page, in their order. */
const settingSections = [
  'alarms',
  'mode',
  'at-device',
  'weather',
  'notes',
  'season',
  'people',
  'connection',
] as const;

/**
 * Ties a setting to its card and to the devices that have it. The section must be one of the list
 * above, so a misspelt card doesn't compile.
 */
interface SettingRule {
  readonly section: (typeof settingSections)[number];
  /** What a device has to be to have this setting: all of these. */
  readonly isa: readonly DeviceKeyword[];
  /**
   * A further condition, asked only once all keywords match. Without it the keywords alone decide.
   */
  readonly only?: (device: DeviceRecord) => boolean;
}

const timer = 'device-model/sprinkler-timer';
const sensor = 'device-model/flood-sensor';
const isNoSensor = (device: DeviceRecord) => !deviceIsa(device, sensor);
/**
 * As long as no environment is stored it counts as 'prod', and the developers' setting stays
 * hidden.
 */
const isForDevelopers = () => read('config.env', 'prod') !== 'prod';

/** Whoever has room for one can have the first one set up here. */
const attached = (kind: AttachedKind) =>
  ({ section: 'season', isa: [timer], only: device => placesFor(device, kind) > 0 }) satisfies SettingRule;

/** All that can be set of devices, in the order of their page, and which devices have it. */
const settingRules = {
  'flood-alerts': { section: 'alarms', isa: [sensor] },
  'temp-alerts': { section: 'alarms', isa: [sensor] },
  'set-alert-temps': { section: 'alarms', isa: [sensor] },
  'auto-shut-off': { section: 'alarms', isa: [sensor] },

  'run-mode': { section: 'mode', isa: [timer] },

  'ui-lockout': { section: 'at-device', isa: [timer, 'device-feature/ui-lockout'] },
  'ui-lights': { section: 'at-device', isa: [timer, 'device-feature/ui-lights'] },
  'preset-runtime': { section: 'at-device', isa: [timer, 'device-feature/has-preset-runtime'] },

  'weather-delays': { section: 'weather', isa: [timer] },
  'flume-device': {
    section: 'weather',
    isa: [timer],
    // Strictly true: a user who isn't loaded yet gives undefined, and the row stays away.
    only: () => read('records.user.has_flume') === true && getFlumeDevices().length > 0,
  },
  'watering-restrictions': { section: 'weather', isa: [timer] },

  'weather-adjustments': { section: 'weather', isa: [timer] },

  notes: { section: 'notes', isa: [timer], only: isPro },

  'system-on-off': { section: 'season', isa: [timer] },
  'master-valve-pump-start': attached('pump'),
  'pump-delays': { section: 'season', isa: [timer], only: device => idsInUse(device, 'pump').length > 0 },
  'flow-meters': attached('flow-meter'),
  'rain-sensors': attached('rain-sensor'),
  'accessory-setup': { section: 'season', isa: ['device-feature/smart-accessories'] },

  'device-sharing': {
    section: 'people',
    isa: [timer],
    only: device => !deviceIsa(device, 'device-feature/not-shareable'),
  },

  'update-firmware': { section: 'connection', isa: [], only: isNoSensor },
  'downgrade-firmware': {
    section: 'connection',
    isa: [],
    // Needs both: the flag alone must not bring the row to flood sensors, since the empty isa lets
    // every device through.
    only: device => isNoSensor(device) && read('config.can-fake-firmware-downgrades?') === true,
  },
  'move-to-device-group': { section: 'connection', isa: [timer, 'comm-model/ble-mesh'], only: isOwner },
  'update-wifi': { section: 'connection', isa: ['comm-model/wifi'] },
  'configure-ethernet': { section: 'connection', isa: ['comm-model/ethernet'] },
  'configure-cellular': { section: 'connection', isa: ['comm-model/cellular'] },
  'configure-cellular-power': {
    section: 'connection',
    isa: ['device-feature/sleep-plan'],
    only: isCellInterface,
  },
  'reset-connection': { section: 'connection', isa: [], only: isNoSensor },
  'led-blink-codes': { section: 'connection', isa: ['device-feature/blink-codes'] },
  'enable-debug-output': { section: 'connection', isa: ['comm-model/ble-protobuf'], only: isForDevelopers },
} as const satisfies Readonly<Record<string, SettingRule>>;

/**
 * Drawn from the table's keys, which 'as const satisfies' keeps as literals while still checking
 * each rule. A new entry becomes a valid name by itself.
 */
export type SettingName = keyof typeof settingRules;

/**
 * Keys come in the order in which the table is written, so moving an entry moves its row within
 * the card.
 */
const names = Object.keys(settingRules) as readonly SettingName[];

/**
 * An empty isa matches every device, which is why the firmware and reset rules shut out sensors by
 * their condition. A missing condition gives undefined, which is not false, and so passes.
 */
const has = (device: DeviceRecord, { isa, only }: SettingRule): boolean =>
  isa.every(keyword => deviceIsa(device, keyword)) && only?.(device) !== false;

/** These say nothing of how the device is set: they are there to change something. */
const onlyToChange: readonly string[] = [
  'people',
  'connection',
  'weather-adjustments',
  'pump-delays',
  'accessory-setup',
];
/**
 * The list holds names of cards as well as of settings, so both are looked up. 'update-wifi' falls
 * with its card 'connection'; 'pump-delays' falls by its own name, while 'flow-meters' on the same
 * card stays.
 */
const tellsSomething = (name: SettingName) =>
  !onlyToChange.includes(name) && !onlyToChange.includes(settingRules[name].section);

/** What can be set of this device, card by card. Who may only look sees how it is set. */
export const settingsOf = (
  device: DeviceRecord,
): readonly { readonly section: SettingRule['section']; readonly settings: readonly SettingName[] }[] =>
  settingSections
    .map(section => ({
      section,
      settings: names.filter(
        name =>
          settingRules[name].section === section &&
          has(device, settingRules[name]) &&
          (mayControl(device) || tellsSomething(name)),
      ),
    }))
    .filter(({ settings }) => settings.length > 0);

/*
 * Checks what the modules of this folder work out from a device record: its way to the cloud, the
 * words for its zones and owner, flow sensors, battery, Bluetooth control, status and rain delay.
 * The functions take the device as an argument but find hubs, groups and the signed-in person in
 * the shared store, so tests write those before they call them. Before each test the records are
 * emptied and the clock is set to a fixed noon, from which the expected ages and remaining hours
 * are counted.
 */
import { batteryPercent, isLowBattery, isWarningBattery } from './battery';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, write } from '@/db/core';
import { defaultDeviceName, deviceToOwnerName, hasLocation } from './identity';
import { devicesBehind, getMeshBridgeId } from './hubs';
import { getRainDelay, getRunModeString, withLatestStatus, withNewsSince } from './status';
import { getZoneFlowSensors, stationHasFlowSensor } from './flow-sensors';
import { isAsleep, isCloudCapable, isCloudConnected, isCloudLinkKnown } from './connectivity';
import {
  isSmartAccessoryConnected,
  zoneName,
  zoneNumberName,
  zoneSerialNumber,
  zoneTextNumberName,
} from './zones';
import { momentNow, noteHeard } from './heard';
import type { AppConfig } from '@/schema/config';
import type { DeviceRecord } from '@/schema/device';
import { canControlBle } from './bluetooth';
import { recordFetch } from '@/data/fetch-times';

const me = 'me';
/**
 * Fields that are passed in win over the defaults, so a user_id of 'you' makes the device a shared
 * one, and an explicit undefined leaves it without an owner.
 */
const own = (device: Omit<DeviceRecord, 'id'> = {}): DeviceRecord => ({ id: 'd', user_id: me, ...device });

beforeEach(() => {
  clear('records', 'config');
  write('common.session', { user_id: me });
  write('system.locale-state.locale', 'en_US');
  vi.useFakeTimers({ now: Date.parse('2024-05-01T12:00:00Z') });
});

describe('the way to the cloud', () => {
  const meshHub = own({ id: 'hub', device_model: 'device-model/tl1g1' } as DeviceRecord);

  // Makes the same hub the bridge of mesh 'm' and of network 'n'. Only the hub gets a device
  // record: 'gone' and 'd' are named as bridges too but aren't loaded, so lookups have to cope
  // with ids that lead nowhere.
  const withHubs = (hub: Partial<DeviceRecord>) => {
    write('records.meshes', {
      m: {
        id: 'm',
        bridge_device_id: 'hub',
        devices: [{ device_id: 'd' }, { device_id: 'hub', ble_device_id: '7' }],
      },
    });
    write('records.network_topologies', {
      n: { id: 'n', bridge_devices: [{ device_id: 'gone' }, { device_id: 'd' }, { device_id: 'hub' }] },
    });
    write('records.devices', { hub: { ...meshHub, ...hub } });
  };
  const hubOnline = { is_connected: true };
  const secondHub = { hardware_version: 'TL1G2-0001' };
  const hose = own({ hardware_version: 'DP41-0001', is_connected: true, mesh_id: 'm' });
  const outlet = own({ hardware_version: 'DP54-0001', is_connected: true, network_topology_id: 'n' });
  // Being online isn't enough for this kind: it also has to use the cellular interface and report
  // a known network with an operator. The row on a cable reports an operator, so the interface
  // alone makes it fail.
  const pdg = (network: object, network_interface: DeviceRecord['network_interface'] = 'cellular') =>
    own({
      hardware_version: 'PDG-0001',
      is_connected: true,
      network_interface,
      status: { cellular_network_status: network },
    });

  // In the hub column undefined leaves the store without a hub, while {} loads one that is
  // offline. So a hose timer can't reach the cloud at all in the first case, and merely isn't
  // connected in the second. The shared hose timer counts as connected without a hub, because
  // another owner's device is judged by its own online state before any hub is looked up.
  it.each<[string, DeviceRecord, Partial<DeviceRecord> | undefined, capable: boolean, connected: boolean]>([
    ['a timer on Wi-Fi', own({ hardware_version: 'RK42-0001', is_connected: true }), undefined, true, true],
    ['a timer on Wi-Fi that is off', own({ hardware_version: 'RK42-0001' }), undefined, true, false],
    ['a hose timer without a hub', hose, undefined, false, false],
    ['a hose timer with its hub', hose, hubOnline, true, true],
    ['a hose timer whose hub is off', hose, {}, true, false],
    ['a hose timer of somebody else', { ...hose, user_id: 'you' }, undefined, true, true],
    ['an outlet timer without a hub', outlet, undefined, false, false],
    ['an outlet timer with its hub', outlet, { ...secondHub, ...hubOnline }, true, true],
    ['an outlet timer whose hub is off', outlet, secondHub, true, false],
    [
      'a cellular system in a network',
      pdg({ network_type: 'LTE', network_operator: 'Air' }),
      undefined,
      true,
      true,
    ],
    [
      'a cellular system in no network',
      pdg({ network_type: 'Unknown', network_operator: 'Air' }),
      undefined,
      true,
      false,
    ],
    ['a cellular system on a cable', pdg({ network_operator: 'Air' }, 'ethernet'), undefined, true, false],
  ])('of %s', (_what, device, hub, capable, connected) => {
    if (hub !== undefined) withHubs(hub);
    expect([isCloudCapable(device), isCloudConnected(device)]).toEqual([capable, connected]);
  });

  it('isn’t known before the hub is, or before the cloud has said that there is none', () => {
    const known = () => [hose, outlet].map(isCloudLinkKnown);
    expect(known()).toEqual([false, false]);
    withHubs(hubOnline);
    expect(known()).toEqual([true, false]);
    // The network still names 'gone' and 'd', which have no records. Once a fetch with these ids
    // is noted, their absence counts as an answer and the outlet's link is known.
    recordFetch('devices', 'gone', 'd');
    expect(known()).toEqual([true, true]);
    clear('records.devices.hub');
    // Without the hub's record both links are unknown again. A hose timer that is itself offline
    // is known all the same, since no hub could make it connected.
    expect([...known(), isCloudLinkKnown({ ...hose, is_connected: false })]).toEqual([false, false, true]);
  });

  // The hub belongs to the very mesh that it bridges, so the search can come from the hub back to
  // the hub. The set of visited ids ends it there; without that the calls could go on until the
  // stack is full. The test only asks for an answer, whichever it is.
  it('is not looked for in a circle of hubs', () => {
    write('records.meshes', { m: { id: 'm', bridge_device_id: 'hub' } });
    const circle = { ...meshHub, hardware_version: 'TL1-0001', mesh_id: 'm', is_connected: true };
    write('records.devices', { hub: circle });
    expect(typeof isCloudConnected(hose)).toBe('boolean');
  });

  // The number comes from the hub's own entry in the mesh, where it is the text '7'. The outlet
  // has no mesh, hence no number.
  it('knows the hub’s number in the mesh', () => {
    withHubs({});
    expect([getMeshBridgeId(hose), getMeshBridgeId(outlet)]).toEqual([7, undefined]);
  });

  it('knows who is cut off without a hub', () => {
    withHubs(secondHub);
    write(['records', 'devices', 'hose'], { ...hose, id: 'hose' });
    write(['records', 'devices', 'outlet'], { ...outlet, id: 'outlet' });
    // This timer is in the network too, but reaches the cloud over its own Wi-Fi, so it must not
    // be listed as cut off.
    write(['records', 'devices', 'timer'], own({ hardware_version: 'RK42-0001', network_topology_id: 'n' }));
    const behind = (id: string) => devicesBehind({ id }).map(device => device.id);
    expect([behind('hub'), behind('hose')]).toEqual([['hose', 'outlet'], []]);
    // With a second bridge in the network the outlet keeps a way to the cloud when the first hub
    // goes. The hose timer has just the one hub of its mesh and stays listed.
    const bridge_devices = [{ device_id: 'hub' }, { device_id: 'second' }];
    write('records.network_topologies', { n: { id: 'n', bridge_devices } });
    write(['records', 'devices', 'second'], own({ ...secondHub, id: 'second' } as DeviceRecord));
    expect(behind('hub')).toEqual(['hose']);
  });

  // It is 6:00 in Denver.
  it.each([
    ['it was online after its last wake time', [300, 1200], '2024-05-01T11:30:00Z', true],
    ['it missed its last wake time', [300, 1200], '2024-05-01T10:30:00Z', false],
    ['its last wake time was yesterday', [1200], '2024-05-01T02:30:00Z', true],
    ['it has no wake times', [], '2024-05-01T11:30:00Z', false],
  ])('sleeps as planned: %s', (_why, wakes, last_connected_at, asleep) => {
    // Wake times are minutes after local midnight: 300 is 5:00 in Denver, or 11:00 UTC, and 1200
    // is 20:00, or 2:00 UTC on the next day. Being online at 11:30 UTC is therefore after the 5:00
    // wake-up, and 10:30 is before it. With 1200 alone, today's wake-up is still to come and
    // yesterday's counts. Nothing else makes these devices online, so both results must agree.
    const device = own({
      timezone: { timezone_id: 'America/Denver' },
      last_connected_at,
      cellular_settings: {
        sleep_settings: wakes.map(minutes => ({ time_to_wake_mins_from_midnight: minutes })),
      },
      status: { cellular_network_status: { is_asleep: true } },
    });
    expect([isAsleep(device), isCloudConnected(device)]).toEqual([asleep, asleep]);
  });
});

describe('zones in words', () => {
  // Names are trimmed, and one of nothing but spaces counts as none: zone 2 is then called by its
  // number, like zone 5, which has no entry.
  const timer = own({
    name: 'Garden',
    num_stations: 6,
    zones: [
      { station: 1, name: ' Lawn ' },
      { station: 2, name: ' ' },
    ],
  });
  // With a single station numbers are left out, and a zone without a name takes that of the
  // device.
  const single = { ...timer, num_stations: 1 };

  it.each<[DeviceRecord, number, string, string, string]>([
    [timer, 1, 'Lawn', '1. Lawn', 'Zone 1: Lawn'],
    [timer, 2, 'Zone 2', '2. Zone 2', 'Zone 2'],
    [timer, 5, 'Zone 5', '5. Zone 5', 'Zone 5'],
    [single, 1, 'Lawn', 'Lawn', 'Lawn'],
    [single, 2, 'Garden', 'Garden', 'Garden'],
  ])('%#', (device, station, name, numberName, textNumberName) => {
    expect([
      zoneName(device, station),
      zoneNumberName(device, station),
      zoneTextNumberName(device, station),
    ]).toEqual([name, numberName, textNumberName]);
  });

  it('finds the module of a station', () => {
    // The map counts stations from 0, so [0, 1] stands for stations 1 and 2, and station 3 has no
    // module.
    const device = own({ smart_accessories: [{ serial_number: 'S1', stations_map: [0, 1] }] });
    expect([zoneSerialNumber(device, 2), zoneSerialNumber(device, 3)]).toEqual(['S1', undefined]);
    // A station without a module counts as connected, as there is nothing to lose. The module of
    // station 2 doesn't say that it is connected, so it doesn't count.
    expect([isSmartAccessoryConnected(device, 2), isSmartAccessoryConnected(device, 3)]).toEqual([
      false,
      true,
    ]);
  });
});

describe('flow sensors', () => {
  // An offset of 0 is a known figure, a missing one is not. Station 2 gets no sensors at all
  // because one of its two lacks the offset, and station 3 names a sensor that isn't listed.
  const controller = own({
    hardware_version: 'JNV-0001',
    zones: [
      { station: 1, flow_sensor_ids: [0] },
      { station: 2, flow_sensor_ids: [0, 1] },
      { station: 3, flow_sensor_ids: [2] },
      { station: 4 },
    ],
    flow_sensors: [
      { flow_sensor_id: 0, k_value: 1, offset: 0 },
      { flow_sensor_id: 1, k_value: 1 },
    ],
  });

  it('count once all their figures are known', () => {
    const found = [1, 2, 3, 4].map(station => getZoneFlowSensors(controller, station)?.length);
    expect(found).toEqual([1, undefined, undefined, undefined]);
    expect([1, 4].map(station => stationHasFlowSensor(controller, station))).toEqual([true, false]);
    // This kind of device has a flow sensor without any zones or sensors in its record.
    expect(stationHasFlowSensor(own({ hardware_version: 'DP41-0001' }), 1)).toBe(true);
  });
});

describe('the battery', () => {
  const hose = 'DP41-0001';
  // Low means 10 percent or less, warning 25 or less, so 20 percent only warns. The voltage never
  // leads below 0. A timer on the mains raises neither, even at 5 percent, since both ask for a
  // device that runs on a battery.
  it.each<[string, Omit<DeviceRecord, 'id'>, percent: number | undefined, low: boolean, warning: boolean]>([
    ['flat', { hardware_version: hose, battery: { mv: 1500 } }, 0, true, true],
    ['half full', { hardware_version: hose, battery: { mv: 2500 } }, 50, false, false],
    ['as the device tells it', { hardware_version: hose, battery: { percent: 20 } }, 20, false, true],
    ['of a timer on the mains', { hardware_version: 'RK42-0001', battery: { percent: 5 } }, 5, false, false],
    ['unknown', { hardware_version: hose }, undefined, false, false],
  ])('%s', (_what, device, percent, low, warning) => {
    const record = own(device);
    expect([batteryPercent(record), isLowBattery(record), isWarningBattery(record)]).toEqual([
      percent,
      low,
      warning,
    ]);
  });
});

describe('who and where', () => {
  it.each<[string | undefined, AppConfig['env'], string | undefined]>([
    ['device-model/rk42i', 'prod', 'Outdoor timer'],
    ['device-model/dp54', 'prod', 'Hose timer'],
    ['device-model/dp41g2', 'prod', 'Hose timer'],
    ['device-model/jnv', 'prod', 'Sprinkler timer'],
    ['device-model/rk42i', 'dev', 'RK42I - 4455'],
    [undefined, 'prod', undefined],
  ])('a %s is called by its kind', (device_model, env, name) => {
    // The environment decides the name: 'dev' gives the model with the last four characters of the
    // MAC address, 'prod' the kind of timer.
    write('config.env', env);
    expect(defaultDeviceName(own({ device_model, mac_address: '0011224455' }))).toBe(name);
  });

  it('names the owner, never a guest', () => {
    const person = (id: string, first_name: string) => ({
      id,
      device_id: 'd',
      user_id: id,
      first_name,
      last_name: 'Lee ',
    });
    write('records.device_authorizations', { guest: person('guest', 'Gus') });
    // The only authorization is the guest's, so neither an owner without one nor a device without
    // an owner may borrow that name.
    expect(['owner', undefined].map(user_id => deviceToOwnerName(own({ user_id })))).toEqual([
      undefined,
      undefined,
    ]);
    write(['records', 'device_authorizations', 'owner'], person('owner', ' Ann'));
    expect(deviceToOwnerName(own({ user_id: 'owner' }))).toBe('Ann Lee');
    // This device belongs to 'me', of whom there is no authorization, so the name comes from the
    // user in the device record.
    expect(deviceToOwnerName(own({ user: { first_name: 'Bo', last_name: 'Ek' } }))).toBe('Bo Ek');
  });

  // A country alone, or with an empty city, is too vague to count. A postal code or coordinates
  // are enough.
  it.each<[Omit<DeviceRecord, 'id'>, boolean]>([
    [{ address: { country: 'US', city: '' } }, false],
    [{ address: { country: 'US', postal_code: '83702' } }, true],
    [{ location: { coordinates: [-116, 43] } }, true],
    [{}, false],
  ])('%j has a location: %s', (device, located) => {
    expect(hasLocation(own(device))).toBe(located);
  });
});

it.each<[string, Omit<DeviceRecord, 'id'>, boolean]>([
  ['an own timer', { hardware_version: 'RK42-0001' }, true],
  ['a shared timer that hands out its key', { hardware_version: 'RK42-0001', user_id: 'you' }, true],
  ['a shared hose timer', { hardware_version: 'DP41-0001', user_id: 'you' }, false],
  [
    'a shared hose timer whose key is known',
    { hardware_version: 'DP41-0001', user_id: 'you', ble_network_key: 'k' },
    true,
  ],
  [
    'a shared hose timer in a group that they know',
    { hardware_version: 'DP41-0001', user_id: 'you', mesh_id: 'm' },
    true,
  ],
  [
    'a shared hose timer in a network that they know',
    { hardware_version: 'DP52-0001', user_id: 'you', network_topology_id: 'n' },
    true,
  ],
  ['a timer without Bluetooth', { hardware_version: 'RK41-0001' }, false],
])('Bluetooth controls %s: %s', (_what, device, controls) => {
  // Both groups are stored for every row, but their keys help only a device that names the group.
  // The last row is the person's own timer with a MAC address and is still refused, as its kind is
  // ruled out before the owner is considered.
  write('records.meshes', { m: { id: 'm', ble_network_key: 'k' } });
  write('records.network_topologies', { n: { id: 'n', network_key: 'k' } });
  expect(canControlBle(own({ mac_address: 'aa', ...device }))).toBe(controls);
});

it('keeps the newest status', () => {
  const older = own({ status: { status_updated_at: '2024-05-01T10:00:00Z', rssi: 1 } });
  // 13:00 at +02:00 is 11:00 UTC, an hour after the older status. The order of the arguments must
  // not matter.
  const newer = own({ status: { status_updated_at: '2024-05-01T13:00:00+02:00', rssi: 2 } });
  expect(withLatestStatus(older, newer, undefined).status?.rssi).toBe(2);
  expect(withLatestStatus(newer, older).status?.rssi).toBe(2);
  expect(withLatestStatus(own({ status: { rssi: 3 } }), undefined).status?.rssi).toBe(3);
  // A phone whose clock was ahead has noted this.
  const ahead = own({ status: { status_updated_at: '2024-05-02T10:00:00Z', rssi: 4 } });
  // The clock stands at noon on 1 May, so this status lies 22 hours in the future. It loses to a
  // believable one from either side; otherwise it would block real news until then.
  expect(withLatestStatus(newer, ahead).status?.rssi).toBe(2);
  expect(withLatestStatus(ahead, newer).status?.rssi).toBe(2);
});

it('is online when the cloud says so, also where it speaks over Bluetooth meanwhile', () => {
  // The moment of asking comes before the Bluetooth news, so the device was heard while the
  // cloud's answer was under way. Its online state must still come from the cloud, not from the
  // known record.
  const askedAt = momentNow();
  noteHeard('timer');
  const known = { id: 'timer', is_connected: false };
  const now = withNewsSince(askedAt, { id: 'timer', is_connected: true }, known);
  expect(now.is_connected).toBe(true);
});

it('tells what is left of a rain delay, and the mode in words', () => {
  const since = (rain_delay: number, rain_delay_started_at?: string) =>
    getRainDelay({ status: { rain_delay, rain_delay_started_at } });
  // At noon 6 of the 24 hours have passed, which leaves 18. A delay begun 25 hours ago gives -1
  // and isn't raised to 0. With no delay, or no start to count from, the result is undefined.
  expect(since(24, '2024-05-01T06:00:00Z')).toBe(18);
  expect(since(24, '2024-04-30T11:00:00Z')).toBe(-1);
  expect([since(0, '2024-05-01T06:00:00Z'), since(24)]).toEqual([undefined, undefined]);
  // The cast lets in a mode that the type doesn't know. Such a mode is shown as a dash, just like
  // a missing one.
  const words = ['manual', 'off', 'next-years-mode', undefined].map(mode =>
    getRunModeString(own({ status: { run_mode: mode as 'off' } })),
  );
  expect(words).toEqual(['Manual', 'Off', '–', '–']);
});

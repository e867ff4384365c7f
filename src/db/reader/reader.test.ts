/*
 * Runs broken and whole records through the real readers and compares what is left of them. Most
 * cases sit in one table and go through readFrom, which also writes to the log; the last two tests
 * look at the identity of a flawless record and at the text of the log line.
 */
import { type Reader, kinds, list, readFrom } from '.';
import { describe, expect, it, vi } from 'vitest';

/**
 * Keeps the output quiet and records the calls, which the last test reads.
 */
const log = vi.spyOn(console, 'log').mockReturnValue();

describe('a record from outside', () => {
  // Carries an unknown field and an unknown type on purpose: both have to come through each case
  // unchanged.
  const device = { id: 'd', next_years: { field: [null] }, type: 'next-years-type' };

  const program = { id: 'p', device_id: 'd', frequency: { type: 'even' } };
  const runTimes = [{ station: 1, run_time: 5 }];

  // Each row holds a name, a reader, what came and what should be left. The last leaves out the
  // 'as-it-came' field, which the test adds itself. An empty field is no flaw, so name: null just
  // disappears.
  it.each<[string, Reader<unknown>, unknown, unknown]>([
    ['without its id', kinds.devices, { ...device, id: 5 }, undefined],
    ['that is none', kinds.devices, null, undefined],
    ['with a field that makes no sense', kinds.devices, { ...device, name: {}, num_stations: 1e9 }, device],
    ['with an empty field', kinds.devices, { ...device, name: null }, device],
    [
      'deep in which something makes no sense',
      kinds.devices,
      { ...device, zones: [null, { station: 1, geometry: { type: 'ring', radius: '2' } }, { station: '2' }] },
      { ...device, zones: [{ station: 1, geometry: { type: 'ring' } }] },
    ],
    [
      'that waters, with an empty entry among its zones',
      kinds.devices,
      { ...device, status: { watering_status: { program: 'a', stations: [...runTimes, null] } } },
      { ...device, status: { watering_status: { program: 'a' } } },
    ],
    [
      'with a run that tells no time',
      kinds.watering_events,
      { id: 'e', irrigation: [{ station: 1, start_time: '2026-06-01T06:00:00Z' }, { station: 1 }] },
      { id: 'e', irrigation: [{ station: 1, start_time: '2026-06-01T06:00:00Z', run_time: 0 }] },
    ],
    [
      'that leaves a zone without its time',
      kinds.sprinkler_timer_programs,
      { ...program, run_times: [...runTimes, { station: 2, run_time: null }] },
      { ...program, run_times: [...runTimes, { station: 2, run_time: 0 }] },
    ],
    [
      'of whose plan only a part can be read, and that tells no days therefore',
      kinds.sprinkler_timer_programs,
      { ...program, start_times: ['06:00'], run_times: [...runTimes, { station: 2, run_time: 'long' }] },
      { id: 'p', device_id: 'd', start_times: ['06:00'] },
    ],
    ['with the id of a service that counts its own', kinds.flume_locations, { id: 7 }, { id: '7' }],
    [
      'whose members come with numbers',
      kinds.meshes,
      { id: 'm', devices: [{ device_id: 'd', ble_device_id: 7 }] },
      { id: 'm', devices: [{ device_id: 'd', ble_device_id: '7' }] },
    ],
    ['beside another', list(kinds.devices), [null, device, { id: {} }], [device]],
  ])('%s costs only what can’t be read', (_name, reader, value, expected) => {
    const read = readFrom('a test', reader, value);
    // Only readers wrapped in returning add the original, and only after a flaw. Where it is
    // there, it has to equal the whole value that came.
    const isShortened = typeof read === 'object' && read !== null && 'as-it-came' in read;
    expect(read).toEqual(isShortened ? { ...(expected as object), 'as-it-came': value } : expected);
  });

  it('is taken as it is where nothing is wrong with it', () => {
    const zones = [{ station: 1 }];
    const whole = { ...device, zones };
    // The very same object, not an equal one: a reader copies only when something has to change.
    expect(kinds.devices.read(whole, [])).toBe(whole);
  });

  it('leaves the names of its faults in the log, and never what they held', () => {
    readFrom('fetch-device', kinds.devices, { ...device, ble_network_key: ['secret'], battery: { mv: 'x' } });
    // The cases above log too, so only the last call counts. Without any call the line is
    // undefined and the match fails.
    const [[line] = []] = log.mock.calls.slice(-1);
    // The pattern relies on the order of the fields in the device reader, where the key stands
    // before the battery.
    expect(line).toMatch(/fetch-device.*ble_network_key.*battery\.mv/);
    expect(line).not.toContain('secret');
  });
});

/*
 * Sends device events through handleWebsocketEvent and handleSocketEvent and checks the device
 * records that the store holds afterwards. Time stands still at a fixed moment unless a test moves
 * it, so starts and deadlines can be compared to the millisecond. The store is shared by the whole
 * run and emptied before each test. Within a test, hear lays down fresh devices and sends one
 * event, while direct calls of the handlers build on what is already stored. The requests to the
 * cloud are mocked, which lets the Bluetooth test see what a save would send.
 */
import * as writer from '@/data/socket/writer';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { findOne, update } from '@/lib/http';
import { getRainDelay, isCloudConnected } from '@/data/device';
import { handleSocketEvent, handleWebsocketEvent } from './take-in';
import { mayBeWatering, note } from '@/data/water';
import { read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { SocketPayload } from '@/lib/socket';
import { events } from '@/lib/protocol/events';
import fc from 'fast-check';
import { metaWateringStatus } from '@/data/watering-status';
import { toIso } from '@/util/time';
import { watchForQuestions } from '@/data/active-device/questions';
import { withLatestStatus } from '@/data/device/status';

// Vitest hoists this above the imports, so the code under test gets the mocks as well. The other
// exports of the module stay real.
vi.mock('@/lib/http', async original => ({
  ...(await original<object>()),
  findOne: vi.fn(),
  update: vi.fn(),
}));

const now = Date.parse('2026-06-01T10:00:00Z');
/**
 * Counts back from the fixed moment, not from the moved clock. A negative number lies ahead:
 * iso(-3_600) is one hour after now.
 */
const ago = (seconds: number) => now - seconds * 1_000;
const iso = (seconds: number) => new Date(ago(seconds)).toISOString();
/**
 * Here run_time is in minutes, while the run_time_sec of a queue is in seconds: these 10 equal a
 * queue entry of 600.
 */
const three = [{ station: 3, run_time: 10 }];
const one = [{ station: 1, run_time: 5 }];

const stored = (id = 'front') => read(['records', 'devices', id])!;

/**
 * Replaces all devices, so nothing of an earlier call's status remains unless the caller passes it
 * in again. The second device proves that an event changes nothing but the device it names.
 */
function hear(status: DeviceRecord['status'], event: SocketPayload): NonNullable<DeviceRecord['status']> {
  write('records.devices', { front: { id: 'front', mac_address: 'aa01', status }, back: { id: 'back' } });
  handleWebsocketEvent({ payload: { device_id: 'front', ...event } });
  expect(stored('back')).toEqual({ id: 'back' });
  return stored().status ?? {};
}

// The clock is set back here because some tests move it. Emptying the store drops a firmware
// deadline or a Bluetooth connection that an earlier test has left behind. Of the mocks, update
// alone has its calls cleared, as they are counted.
beforeEach(() => {
  vi.useFakeTimers({ now });
  vi.spyOn(console, 'log').mockReturnValue();
  vi.mocked(update).mockClear();
  write([
    ['records', {}],
    ['sockets', {}],
    ['common', {}],
  ]);
});

describe('a run', () => {
  // Names a station but no times; each test adds the times it is about.
  const progress = { event: 'watering_in_progress', current_station: 3 };

  // The last column is how many seconds ago the station started, which is its whole time less what
  // is left. The pump delay gives 900 - 840 = 60, the known ten minutes give 600 - 420 = 180, and
  // the queue gives 90 - 30 = 60. With nothing told about the rest, the start is now.
  it.each<[string, DeviceRecord['status'], SocketPayload, number]>([
    [
      'in a pump delay',
      {},
      { ...progress, status: 'pumpDelay', total_run_time_sec: 900, time_remaining_sec: 840 },
      60,
    ],
    [
      'by what is left',
      { watering_status: { stations: three } },
      { ...progress, time_remaining_sec: 420 },
      180,
    ],
    ['just now', { watering_status: { stations: three } }, progress, 0],
    [
      'by the queue',
      {},
      {
        event: 'watering_in_progress_notification',
        current_station: 2,
        time_remaining_sec: 30,
        water_event_queue: [{ station: 2, run_time_sec: 90 }],
      },
      60,
    ],
  ])('has started its station: %s', (_how, status, event, secondsAgo) => {
    // A missing start becomes an empty string, which parses to NaN and fails the comparison.
    const { started_watering_station_at: started = '' } = hear(status, event).watering_status ?? {};
    expect(Date.parse(started)).toBe(ago(secondsAgo));
  });

  it('has the stations of its queue when no others are told', () => {
    const event = { ...progress, water_event_queue: [{ station: 3, run_time_sec: 600 }] };
    expect(hear({}, event).watering_status).toMatchObject({ stations: three });
    // An empty list, or a station without a time, counts as no stations told: the 600 seconds of
    // the queue still become ten minutes.
    for (const stations of [[], [{ station: 3 }]]) {
      expect(hear({}, { ...event, stations }).watering_status).toMatchObject({ stations: three });
    }
  });

  it.each([
    ['rests', null],
    ['has had its time', { program: 'a', current_station: 3, stations: three }],
  ])('that has no time at all is none: the timer %s', (_how, watering_status) => {
    // Zeros and empty lists must not make the code fall back to the ten minutes it knows from
    // before, or a timer at rest would seem to water. Both ways of asking have to agree on that.
    const nothing = { stations: [], water_event_queue: [], time_remaining_sec: 0, total_run_time_sec: 0 };
    hear({ watering_status }, { ...progress, ...nothing });
    expect([metaWateringStatus(stored()), mayBeWatering('front')]).toEqual([{ isWatering: false }, false]);
  });

  it('is that of the program which only its queue names, also where that takes over from water by hand', () => {
    const byHand = { watering_status: { program: 'manual', current_station: 3, stations: three } };
    // The first entry of the queue is the very station that waters, so the run is the program's,
    // even where the record still says manual.
    const event = { ...progress, water_event_queue: [{ program: 'a', station: 3, run_time_sec: 600 }] };
    for (const before of [{}, byHand]) expect(hear(before, event).watering_status?.program).toBe('a');
  });

  it('by hand stays so while a program waits in the queue', () => {
    const byHand = { watering_status: { program: 'manual', current_station: 3, stations: three } };
    // This queue starts with station 1 while water runs at station 3, so its program has yet to
    // begin. That station 3 comes later in the queue must not turn the manual run into the
    // program's.
    const waiting = [1, 3].map(station => ({ program: 'a', station, run_time_sec: 600 }));
    hear(byHand, { ...progress, water_event_queue: waiting });
    expect(stored().status?.watering_status?.program).toBe('manual');
    expect(metaWateringStatus(stored())).toMatchObject({ isWatering: true, currentStation: 3 });
  });

  // The 30 seconds left are taken for the whole time, 0.5 minutes, so none of it has passed yet.
  it('begins now with what is left when nothing else is known', () => {
    const run = hear({}, { ...progress, time_remaining_sec: 30 }).watering_status;
    expect(run).toMatchObject({ stations: [{ station: 3, run_time: 0.5 }] });
    expect(Date.parse(run?.started_watering_station_at ?? '')).toBe(now);
  });

  // Station 3 alone is ambiguous, as it comes up twice. Two entries are still to come out of four,
  // so the run is at index 2, counted from 0. The next event brings no queue: the turn known from
  // before, passed in again with run, leads to index 3.
  it('knows by what is to come which turn of a station it is', () => {
    const stations = [3, 1, 3, 1].map(station => ({ station, run_time: 5 }));
    const queue = stations.slice(2).map(({ station }) => ({ station, run_time_sec: 300 }));
    const run = hear({}, { ...progress, stations, water_event_queue: queue });
    expect(run.watering_status?.turn).toBe(2);
    const next = hear(run, { ...progress, stations, current_station: 1 });
    expect(next.watering_status?.turn).toBe(3);
  });

  // The stored program gives the station 60 minutes, the device 600 seconds. Going by the device,
  // the start is 600 - 420 = 180 seconds ago; going by the program it would be 3180.
  it('takes the times that the device tells for those that the program has', () => {
    const program = { id: 'a', device_id: 'front', program: 'a', run_times: [{ station: 3, run_time: 60 }] };
    write('records.sprinkler_timer_programs', { a: program });
    const event = { ...progress, program: 'a', total_run_time_sec: 600, time_remaining_sec: 420 };
    const { watering_status } = hear({}, event);
    expect(watering_status?.stations).toEqual(three);
    expect(Date.parse(watering_status?.started_watering_station_at ?? '')).toBe(ago(180));
  });

  it('keeps its stations and its first start, and hands nothing on to the next run', () => {
    const run = {
      program: 'a',
      stations: three,
      started_watering_at: toIso(ago(900)),
    };
    // These two belong to one moment of the run. The next report doesn't repeat them, so they have
    // to go while the stations and the first start stay.
    const held = { ...run, current_station: 1, rain_sensor_hold: true, total_run_time_sec: 60 };
    const next = { ...progress, stations: one, time_remaining_sec: 240, total_run_time_sec: 300 };
    const same = hear({ watering_status: held }, { ...progress, program: 'a' }).watering_status;
    expect(same).toMatchObject(run);
    for (const old of ['rain_sensor_hold', 'total_run_time_sec']) expect(same).not.toHaveProperty(old);

    // Another program starts afresh: 300 - 240 puts its first start 60 seconds ago, not the 900 of
    // the run before.
    const other = hear(
      { watering_status: run },
      { ...next, current_station: 1, program: 'b' },
    ).watering_status;
    expect(other).toMatchObject({ program: 'b', stations: one });
    expect(Date.parse(other?.started_watering_at ?? '')).toBe(ago(60));

    // The program's name is the same here, but the event's own stations still win over the known
    // ones.
    const byOthers = { ...next, current_station: 1, program: 'manual' };
    const before = { ...run, program: 'manual' };
    expect(hear({ watering_status: before }, byOthers).watering_status).toMatchObject({ stations: one });

    // Water by hand that names no program must not inherit that of the run before.
    const byHand = hear({ watering_status: run }, { event: 'change_mode', mode: 'manual', stations: one });
    expect(byHand).toMatchObject({ run_mode: 'manual' });
    expect(byHand.watering_status).toMatchObject({ stations: one, current_station: 1 });
    expect(byHand.watering_status).not.toHaveProperty('program');
  });

  it('goes on at the station that is known when an event names none, and another one begins at its first', () => {
    const run = hear({}, { ...progress, program: 'a', stations: three }).watering_status;
    // Has neither a station nor a program, so the station can come from nowhere but the known run.
    const rest = { event: 'watering_in_progress', time_remaining_sec: 300 };
    expect(hear({ watering_status: run }, rest).watering_status).toMatchObject({ current_station: 3 });
    const other = { ...rest, program: 'b', stations: one };
    expect(hear({ watering_status: run }, other).watering_status).toMatchObject({ current_station: 1 });
    expect(metaWateringStatus(stored()).isWatering).toBe(true);
  });

  // The result is null and not undefined: the record says that there is no run, instead of leaving
  // it open.
  it.each(['watering_complete', 'device_idle'])('ends with %s', event => {
    expect(hear({ watering_status: { stations: three } }, { event }).watering_status).toBeNull();
  });

  it('shows the flow while it lasts', () => {
    const flow = { flow_rate_gpm: 2, cycle_volume_gal: 0.5 };
    const event = { event: 'flow_sensor_state_changed', ...flow };
    const run = hear({ watering_status: { stations: three } }, event).watering_status;
    expect(run).toEqual({ stations: three, flow_sensor: flow });
    // Flow without a known run must not create one, since a watering status would look like water.
    expect(hear({}, event)).toEqual({});
  });
});

describe('an event', () => {
  // A delay that the weather brought. Prolonging it must keep this cause and its start, while a
  // delay begun by an event is noted as manual.
  const delay = { rain_delay: 24, rain_delay_cause: 'auto', rain_delay_weather_type: 'wind' };
  const status = { run_mode: 'auto', rssi: -60, temp_f: 60, status_updated_at: iso(60) } as const;
  // Differs from the stored status in the temperature alone, which doesn't count as news. Whether
  // 61 arrives therefore shows if the report was taken.
  const report = { ...status, event: 'device_status', temp_f: 61 };

  // A report that is otherwise the same is dropped when its signal is more than 5 weaker and it is
  // at most 15 seconds newer. So -70 against -60 after 5 seconds is dropped, -63 is taken, and -70
  // is taken after 20 seconds. The event "constructor" is there because every plain object
  // inherits that name, so a careless lookup of handlers would find a function.
  it.each<[string, DeviceRecord['status'], SocketPayload, object]>([
    [
      'names the program only once',
      { watering_status: { program: 'b' } },
      { event: 'change_mode', mode: 'manual', program: 'a', stations: [] },
      { run_mode: 'manual', watering_status: { program: 'b' } },
    ],
    [
      'that switches it off ends its water',
      { watering_status: { program: 'a', stations: three } },
      { event: 'change_mode', mode: 'off' },
      { run_mode: 'off', watering_status: null },
    ],
    ['ends a delay', delay, { event: 'rain_delay', delay: 0 }, { rain_delay: 0 }],
    [
      'begins a delay',
      {},
      { event: 'rain_delay', delay: 24, timestamp: iso(5) },
      {
        rain_delay: 24,
        rain_delay_cause: 'manual',
        rain_delay_weather_type: 'rain',
        rain_delay_started_at: iso(5),
      },
    ],
    [
      'prolongs a delay',
      { ...delay, rain_delay_started_at: iso(60) },
      { event: 'rain_delay', delay: 48 },
      { ...delay, rain_delay: 48 },
    ],
    [
      'that begins a delay leaves the rain sensors as they are',
      { rain_sensors: ['raining'] },
      { event: 'rain_delay', delay: 24 },
      { rain_sensors: ['raining'] },
    ],
    [
      'tells of faults',
      {},
      {
        event: 'fault_status',
        timestamp: iso(1),
        stations: [2],
        pump_fault: 1,
        battery_fault: false,
        general_fault: {},
        smart_accessory_fault: [],
      },
      {
        alerts: [
          { alert: 'station_fault', alert_at: iso(1), stations: [2] },
          { alert: 'pump_fault', alert_at: iso(1) },
        ],
      },
    ],
    [
      'tells of no fault',
      { alerts: [{ alert: 'pump_fault' }] },
      { event: 'no_fault_status' },
      { alerts: [] },
    ],
    ['with a weaker signal is no news', status, { ...report, rssi: -70, status_updated_at: iso(55) }, status],
    [
      'with about the same signal is news',
      status,
      { ...report, rssi: -63, status_updated_at: iso(55) },
      { temp_f: 61 },
    ],
    ['after a while is news', status, { ...report, rssi: -70, status_updated_at: iso(40) }, { temp_f: 61 }],
    [
      'after what a clock that was ahead has noted is news',
      { ...status, status_updated_at: iso(-3_600) },
      { ...report, watering_status: { stations: three }, status_updated_at: iso(0) },
      { watering_status: { stations: three } },
    ],
    ['with anything else is news', status, { ...report, rssi: -70, run_mode: 'off' }, { run_mode: 'off' }],
    ['without sense changes nothing', status, { event: 'rain_delay', delay: '24' }, status],
    ['without a handler changes nothing', status, { event: 'constructor' }, status],
  ])('%s', (_what, before, event, after) => {
    // Compares just the members that a case names, but lists in full: a fault too many would fail.
    expect(hear(before, event)).toMatchObject(after);
  });

  it('tells how far a new firmware is', () => {
    // Reads anew at each call, as every event writes a new record.
    const progress = () => read(['common', 'device-update-progress', 'front'])!;
    hear({}, { event: 'firmware_update_progress', offset: 512, size: 1024 });
    const { total_timeout_at } = progress();
    // 512 of 1024 is 50 percent, and the whole update may take seven minutes, 420 seconds from the
    // first event.
    expect([progress().percent, Date.parse(total_timeout_at)]).toEqual([50, ago(-420)]);
    vi.setSystemTime(ago(-10));
    hear({}, { event: 'firmware_update_progress', offset: 1, size: 0 });
    // The overall deadline stays where the first event put it, or a device that keeps reporting
    // would never count as stuck. The deadline for the next event moves along: 10 seconds passed
    // plus 60 make 70. A size of 0 gives 0 percent instead of a division by zero.
    expect(progress()).toMatchObject({ percent: 0, total_timeout_at });
    expect(Date.parse(progress().event_timeout_at)).toBe(ago(-70));
  });

  it('brings the device itself up to date', () => {
    hear({}, { event: 'device_connected', num_stations: 6, timestamp: iso(1) });
    expect(stored()).toMatchObject({ is_connected: true, num_stations: 6, last_connected_at: iso(1) });
    handleWebsocketEvent({ payload: { device_id: 'front', event: 'battery_status', mv: 2900 } });
    handleWebsocketEvent({ payload: { device_id: 'front', event: 'device_info', fw_version: '0043' } });
    // The device info names no number of stations, and that must not wipe out the six known
    // already.
    expect(stored()).toMatchObject({ battery: { mv: 2900 }, firmware_version: '0043', num_stations: 6 });
    handleWebsocketEvent({ payload: { device_id: 'unknown', event: 'device_connected' } });
    // An event for a device that isn't stored must not create a record for it.
    expect(read(['records', 'devices', 'unknown'])).toBeUndefined();
  });
});

it('leaves a device that can be shown, whatever a message holds', () => {
  // Any field may get any of these, whatever its type. 1e300 is a number, but far beyond what a
  // Date can hold, so turning it into a time fails unless that is caught.
  const value = fc.oneof(
    fc.constantFrom(null, -1, 0, 1e300, '', '0', '2026', true, [], [{}], [null], {}),
    fc.constantFrom(iso(0), 'pumpDelay', three, [{ station: 1, run_time_sec: 5 }]),
  );
  // Every field except the event's name may be left out, so handlers also meet messages with gaps.
  const message = fc
    .constantFrom(...Object.entries(events))
    .chain(([event, fields]) =>
      fc.record(
        { event: fc.constant(event), ...Object.fromEntries(Object.keys(fields).map(name => [name, value])) },
        { requiredKeys: ['event'] },
      ),
    );
  fc.assert(
    fc.property(fc.array(message, { maxLength: 4 }), messages => {
      // beforeEach runs once for the test and not for each of the 300 runs, so the device is reset
      // here. Up to four messages then build on each other.
      write('records.devices', { front: { id: 'front' } });
      for (const payload of messages) handleWebsocketEvent({ payload: { device_id: 'front', ...payload } });
      // Nothing is compared: the test fails if a handler or one of these readers throws on what
      // was stored.
      metaWateringStatus(stored());
      isCloudConnected(stored());
      getRainDelay(stored());
    }),
    { numRuns: 300 },
  );
});

it('tells the cloud what a device said over Bluetooth, with all else as the cloud has it by now', async () => {
  const inCloud = { id: 'front', name: 'Roses', mac_address: 'aa01' };
  // The name is known to the cloud alone. Finding it in what is sent proves that the save starts
  // from the cloud's newest record and not from the phone's.
  vi.mocked(findOne).mockResolvedValue({ record: { ...inCloud, status: { run_mode: 'auto' } } });
  hear({}, { event: 'change_mode', mode: 'auto' });
  // What came through the cloud isn't sent back to it.
  expect(update).not.toHaveBeenCalled();
  // Two events in a row lead to a single save, which carries the later mode. The device is read
  // again for each, so the second builds on the first.
  for (const mode of ['manual', 'off']) handleSocketEvent(stored(), { event: 'change_mode', mode }, 'ble');
  // The save goes on after the handler has returned. With fake timers, waitFor moves the clock
  // itself between its checks.
  await vi.waitFor(() => expect(update).toHaveBeenCalledOnce());
  const sent = { ...inCloud, force_attributes: true, status: expect.objectContaining({ run_mode: 'off' }) };
  expect(vi.mocked(update).mock.calls[0]?.[1]).toEqual(sent);
  // The flag belongs to the request and must not stay in the stored record.
  expect(stored()).not.toHaveProperty('force_attributes');

  // While this phone is connected to the device over Bluetooth, the same event by way of the cloud
  // changes nothing.
  write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'aa01' });
  handleWebsocketEvent({ payload: { device_id: 'front', event: 'change_mode', mode: 'auto' } });
  expect(stored().status?.run_mode).toBe('off');
});

it('takes the end of a run for newer than its beginning, also when the time is found to be a little earlier', () => {
  const hearAt = (now: number, event: string) => {
    vi.setSystemTime(now);
    handleSocketEvent(stored(), { event, current_station: 3 }, 'ble');
    return stored();
  };
  hear({}, { event: 'change_mode', mode: 'auto' });
  const watering = hearAt(now, 'watering_in_progress');
  const idle = hearAt(now - 600, 'watering_complete');
  // The end carries a clock time 600 ms before the beginning. withLatestStatus goes by the time
  // told, so the end can win only if it was noted as no earlier than the beginning.
  expect(withLatestStatus(watering, idle).status?.watering_status).toBeNull();
  // A clock that was wrong by hours holds up no news.
  const early = now - 7_200_000;
  // Two hours back is more than a small correction: the new time is taken as it is, or the status
  // would stay in the future.
  expect(hearAt(early, 'watering_in_progress').status?.status_updated_at).toBe(toIso(early));
});

it('takes no late report of the run before for the end of the one that people have just asked for', () => {
  const say = (payload: SocketPayload) =>
    handleWebsocketEvent({ payload: { device_id: 'front', ...payload } });
  hear({ status_updated_at: iso(60) }, { event: 'watering_in_progress', current_station: 1 });
  // The run asked for is that of station 3, while the stored one is at station 1. The end of that
  // older run may still be on its way.
  note('front', { kind: 'start', wanted: [3], until: now + 660_000 });
  say({ event: 'change_mode', mode: 'manual', stations: three });
  note('front', { kind: 'question' });
  // The end comes in two parts, and then the status that tells of both.
  const late = [
    { event: 'change_mode', mode: 'auto' },
    { event: 'watering_complete' },
    { event: 'device_status', run_mode: 'auto', status_updated_at: iso(10) },
  ];
  // The reports come 3, 6 and 9 seconds after the request, and the last one tells of a moment 10
  // seconds before it. The new run has to survive each of them, so it is checked after every step.
  for (const report of late) {
    vi.advanceTimersByTime(3_000);
    say(report);
    expect(stored().status?.watering_status).toMatchObject({ stations: three });
  }
});

it('asks the device when a run shows right after its end: that news may only be late', () => {
  const ask = vi.spyOn(writer, 'getDeviceStatus');
  const stop = watchForQuestions();
  const progress = { event: 'watering_in_progress', current_station: 3 };
  const say = (payload: SocketPayload) =>
    handleWebsocketEvent({ payload: { device_id: 'front', ...payload } });
  hear({}, progress);
  vi.advanceTimersByTime(60_000);
  // An end that comes in two events is nothing odd and raises no question.
  for (const event of ['watering_complete', 'device_idle']) say({ event });
  expect(ask).not.toHaveBeenCalled();
  // The run is shown again at once, although it may be over. The doubt leads to a question two
  // seconds later, and two reports lead to just one.
  say(progress);
  say(progress);
  expect(stored().status?.watering_status).toMatchObject({ current_station: 3 });
  vi.advanceTimersByTime(2_000);
  expect(ask).toHaveBeenCalledExactlyOnceWith('front');
  // Uses the moved clock, since iso(0) would be 62 seconds old by now. The answer names no run,
  // and as a status replaces the whole one before, the run is gone.
  say({ event: 'device_status', run_mode: 'auto', status_updated_at: toIso(Date.now()) });
  expect(stored().status?.watering_status).toBeUndefined();
  // A minute later the same report is taken for a new run, so the count of questions stays at one.
  vi.advanceTimersByTime(60_000);
  say(progress);
  vi.advanceTimersByTime(2_000);
  expect(ask).toHaveBeenCalledOnce();
  stop();
});

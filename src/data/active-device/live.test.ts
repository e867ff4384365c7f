/*
 * Runs the app's own session, socket and command code against a local simulator, from the order to
 * water until the run ends. Before each test the simulator and the phone's storage start afresh,
 * somebody signs in, and the front garden becomes the active device. Commands then travel over the
 * websocket, the simulated device answers, and the tests read the outcome from the app's database.
 * Two clocks matter: the simulator's, which tests advance by hand, and the app's timers, which
 * some tests fake.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import * as db from '@/db/core';
import { isUsingWebsocket, startDeviceSession, stopDeviceSession, switchDevice } from '@/data/active-device';
import type { Behaviour } from '@simulator/devices/device';
import { TimedOut } from '@/util/waiting';
import { create } from '@/lib/http';
import { fetch } from '@/data/fetch';
import { metaWateringStatus } from '@/data/watering-status';
import { sendConfirmed } from '@/data/socket/send';
import { waterStations } from '@/data/socket/util';

/**
 * `run_time` counts minutes: 10 becomes 600 seconds remaining and an end after 600,000 ms.
 */
interface Ordered {
  readonly station: number;
  readonly run_time: number;
}

/** Waters one station for as long as it is told. */
const waters = vi.hoisted((): Behaviour => ({
  hears: {
    change_mode: (device, { mode, stations }) => {
      const [first] = stations as readonly Ordered[];
      // An order without stations gets no answer at all.
      if (!first) return;
      const { station, run_time } = first;
      const watering_status = { program: 'manual', current_station: station, stations: [first] };
      device.note({
        run_mode: 'manual',
        watering_status: { ...watering_status, started_watering_station_at: device.clock.iso() },
      });
      // The echo confirms the command; the progress event after it tells the app that water runs.
      device.say({ event: 'change_mode', mode, stations });
      device.say({ event: 'watering_in_progress', ...watering_status, time_remaining_sec: run_time * 60 });
      device.clock.after(run_time * 60_000, () => {
        device.note({ run_mode: 'auto', watering_status: null });
        device.say({ event: 'watering_complete' });
      });
    },
  },
}));
// The mock is hoisted above the imports, so `waters` has to be hoisted as well.
vi.mock('@simulator/devices/families', async () => {
  const { hello } = await import('@simulator/devices/behaviours/hello');
  return { behavioursOf: () => [hello, waters] };
});

/**
 * Hoisted so that the address is set before the app's modules load and may read it.
 */
const simulator = await vi.hoisted(async () => {
  const { startSimulator } = await import('@simulator/start');
  const started = await startSimulator({ clock: { speed: 0 } });
  process.env.EXPO_PUBLIC_SIMULATOR_URL = started.url;
  return started;
});
afterAll(() => simulator.close());

const front = 'front_garden';
const device = (id = front) => db.read(['records', 'devices', id])!;
const running = (id = front) => metaWateringStatus(device(id));
const openHome = vi.fn();

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  db.destroyAllMmkvInstances();
  await db.init('dev');
  await create(
    'session',
    { email: 'demo@tavlo.test', password: 'green-garden' },
    {
      success: (session: { user_id: string; nebix_api_key: string }) => db.writeSessionToDbAndMmkv(session),
    },
  );
  startDeviceSession({ openHome });
  await fetch('devices');
  // Needs the steps before it: `device()` finds a record only after the fetch, which follows the
  // sign-in.
  await switchDevice(device());
});
afterEach(async () => {
  // Real timers come first, since a faked timeout would never fire by itself during the stop.
  vi.useRealTimers();
  await stopDeviceSession();
});

it('waters a zone: that device confirms it, shows it, and ends it', async () => {
  const other = simulator.device('back_garden');
  const confirmed = sendConfirmed(front, waterStations([{ station: 3, run_time: 10 }]));
  // The same event from another device must not count as the confirmation.
  other.say({ event: 'change_mode', mode: 'manual', stations: [{ station: 1, run_time: 1 }] });
  expect(await confirmed).toMatchObject({ event: 'change_mode', device_id: front });
  await vi.waitFor(() => expect(running()).toMatchObject({ currentStation: 3 }));
  expect(running('back_garden')).toEqual({ isWatering: false });

  simulator.clock.advance(600_000);
  await vi.waitFor(() => expect(running().isWatering).toBe(false));
  expect(device().status?.watering_status).toBeNull();
});

const threeForTen = waterStations([{ station: 3, run_time: 10 }]);
const heard = () => simulator.sockets.heard.map(({ event }) => event);
const listeners = () => Object.keys(db.read('pipeline.websocket', {}));

it('tells in time that a device is silent, and goes on waiting for nothing', async () => {
  simulator.faults.add({ device: simulator.device(front).mac, fault: 'silent' });
  const before = listeners();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // The expectation is attached before time moves, so the rejection never goes unhandled.
  const failed = expect(sendConfirmed(front, threeForTen)).rejects.toBeInstanceOf(TimedOut);
  await vi.waitFor(() => expect(heard()).toContain('change_mode'));
  await vi.advanceTimersByTimeAsync(30_000);
  await failed;
  // The device counts as disconnected, and the failed command leaves neither a listener nor a
  // timer behind.
  expect([device().is_connected, listeners(), vi.getTimerCount()]).toEqual([false, before, 0]);
  await vi.waitFor(() => expect(heard()).toContain('reset_device_connection'));
});

it('comes back by itself when the connection breaks during a run, and shows what is true then', async () => {
  await sendConfirmed(front, threeForTen);
  await vi.waitFor(() => expect(running().isWatering).toBe(true));
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const state = () => db.read('sockets.websocket.core-websocket.connection-state');
  simulator.sockets.closeAll();
  await vi.waitFor(() => expect(state()).toBe('disconnected'));
  // The run ends while the socket is down, so the app misses the news and still shows water.
  simulator.clock.advance(600_000);
  expect(running().isWatering).toBe(true);

  await vi.advanceTimersByTimeAsync(1_000);
  // The field is undefined here, whereas a run whose end is heard leaves null.
  await vi.waitFor(() => expect(device().status?.watering_status).toBeUndefined());
  expect([state(), isUsingWebsocket()]).toEqual(['connected', true]);
});

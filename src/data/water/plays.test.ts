/*
 * Plays random stories of taps, other people's commands and network faults on a simulated timer,
 * and checks that the app still offers a way to stop the water it asked for. The `hear` spy and
 * the acts keep `isOurs`, which tells whether the timer runs water from this phone; `look`, handed
 * to every `pass`, compares that with `mayBeWatering`. When the story ends, the faults must be
 * over before the last stop, because the app and the timer then have to agree that nothing runs.
 */
import { afterAll, expect, it, vi } from 'vitest';
import { bookOf, mayBeWatering } from '.';
import { choices, seedsToPlay } from '@simulator/choices';
import { closeModal, readDevice, write } from '@/db/core';
import { holdTime, pass } from '@/data/testing/time';
import { setBleSocket, startDeviceSession, stopDeviceSession, switchDevice } from '@/data/active-device';
import { startWatering, stopWatering, switchOn } from '@/data/command/water';
import { fetch } from '@/data/fetch';
import { setLocale } from '@/locales/core';
import { setRunMode } from '@/data/device-settings/run-mode';
import { startApp } from '@/data/testing/app';

/**
 * Vitest runs hoisted code before the imports, so the simulator is there when the app's modules
 * load.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startBesideApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

/** A timer in the cloud, one with a mobile network, and one behind a hub; beside each of them, or not. */
const timers = ['back_garden', 'balcony', 'greenhouse'];

it.each(seedsToPlay(3))(
  'water that was asked for is never out of reach, whatever gets lost or late (SEED=%i)',
  async seed => {
    const { below, pick } = choices(seed);
    const [id, isBeside] = [pick(timers), below(2) === 1];
    vi.spyOn(console, 'log').mockReturnValue();
    simulator.reset();
    holdTime(simulator.clock.now());
    setLocale('en_US');
    await startApp(simulator);
    write('system.os', 'android');
    startDeviceSession();
    await fetch('devices');
    await switchDevice(readDevice(id));

    const timer = simulator.device(id);
    const story: string[] = [];
    let isOurs = false;
    let unseenMs = 0;
    // A second tap on "Water now" sends nothing.
    const hear = timer.hear.bind(timer);
    // Water counts as ours from the moment the timer hears the command, not from the tap: a start
    // that never arrives demands nothing of the app.
    vi.spyOn(timer, 'hear').mockImplementation((command, link) => {
      isOurs ||= command.event === 'change_mode' && command.mode === 'manual';
      hear(command, link);
    });
    const look = () => {
      isOurs &&= timer.state.run !== undefined;
      // One look that finds the water known sets the count back to 0, so only an unbroken gap adds
      // up: 100 looks make 10,000, which still passes, and the next one throws.
      unseenMs = isOurs && !mayBeWatering(id) ? unseenMs + 100 : 0;
      if (unseenMs > 10_000) throw new Error(`Nothing leads to the water: ${story.join(', ')}`);
      return false;
    };
    if (isBeside) void setBleSocket(readDevice(id)).catch(() => {});
    else simulator.faults.add({ device: timer.mac, fault: 'outOfReach' });
    await pass(simulator, 10, look);

    const stations = () => [{ station: 1 + below(timer.state.num_stations), run_time: 1 + below(4) }];
    const suffer = (fault: 'answersLate' | 'silent') => {
      const heal = simulator.faults.add({ device: timer.mac, fault, ms: 1_000 * below(20) });
      setTimeout(heal, 1_000 * below(20));
    };
    const acts: Readonly<Record<string, () => unknown>> = {
      water: () => startWatering(id, stations()),
      stop: () => stopWatering(id),
      off: () => setRunMode(id, 'off'),
      auto: () => switchOn(id),
      'others water': () => {
        // This run takes the place of ours, and the test demands nothing of the app for water that
        // others began.
        isOurs = false;
        timer.obey({ event: 'change_mode', mode: 'manual', stations: stations() });
      },
      'others stop': () => timer.obey({ event: 'stop_watering' }),
      // By a link to the device itself no report overtakes another.
      late: () => !isBeside && suffer('answersLate'),
      silent: () => suffer('silent'),
      lost: () => simulator.faults.add({ device: timer.mac, fault: 'losesNextAnswer', times: 1 + below(4) }),
      close: closeModal,
    };
    for (let step = 0; step < 30; step += 1) {
      const name = pick(Object.keys(acts));
      story.push(name);
      // Not awaited, so the next act may come while this command still waits for its answer.
      void acts[name]?.();
      await pass(simulator, pick([0.2, 0.5, 1, 3, 8, 20]), look);
    }
    // This fault waits for answers to lose, where the others heal by a timer after at most 19
    // seconds. Left in place, it could swallow the answer to the last stop.
    simulator.faults.remove({ device: timer.mac, fault: 'losesNextAnswer' });
    closeModal();
    await pass(simulator, 20, look);
    void stopWatering(id);
    await pass(simulator, 30, look);
    // An open question would mean that the app still doubts how the water is, so that has to be
    // settled too.
    expect([timer.state.run, mayBeWatering(id), bookOf(id).question], story.join(', ')).toEqual([
      undefined,
      false,
      undefined,
    ]);
    expect(readDevice(id).status?.run_mode, story.join(', ')).toBe(timer.state.status.run_mode);
    await stopDeviceSession();
    vi.useRealTimers();
  },
);

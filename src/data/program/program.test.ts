import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  deleteProgramAndNotifyDevice,
  findOneProgram,
  getProgramName,
  moveProgramToSlot,
  programDuration,
  saveProgramAndNotifyDevice,
  unwateredZones,
} from '@/data/program';
import { forgetUndelivered, isOnItsWay } from './undelivered';
import { read, write } from '@/db/core';
import type { BleSocket } from '@/lib/ble/core';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';
import { finishMoves } from './broken-moves';
import { getSocketForDevice } from '@/lib/ble/core';
import { notifySubscribers } from '@/lib/socket';
import { startApp } from '@/data/testing/app';

vi.mock('@/lib/ble/core');
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const front = 'front_garden';
const program = (slot: string) => findOneProgram(front, slot)!;
const slots = () =>
  Object.values(read('records.sprinkler_timer_programs', {}))
    .map(({ program: slot, name, enabled }) => `${slot ?? '-'} ${name}${enabled === true ? '' : ' (off)'}`)
    .toSorted();
const refuse = (method: string) =>
  simulator.faults.add({
    path: '/api/sprinkler_timer_programs*',
    method,
    fault: 'answers',
    status: 422,
    body: { errors: 'no' },
  });

const device = vi.fn<BleSocket>();
/** What the device was told over Bluetooth. */
const told = () =>
  device.mock.calls.flatMap(([command]) => {
    if (command.event === 'get_active_programs') return [];
    if (command.event === 'set_active_programs') return command.programs.join('');
    return command.event === 'set_program' ? `${command.program}: ${command.frequency?.type}` : command.event;
  });

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await fetch('device', front);
  await fetch('sprinkler_timer_programs', front);
  device.mockReset().mockImplementation(async ({ event }) => {
    if (event !== 'get_active_programs') return;
    notifySubscribers('ble', { payload: { event: 'active_programs', device_id: front, programs: [] } });
  });
  vi.mocked(getSocketForDevice).mockReturnValue(device);
});

const linkOverBluetooth = () =>
  write('sockets.ble.state-machine', {
    state: 'ble-state/device-ready',
    mac_address: read(['records', 'devices', front, 'mac_address']),
  });

describe('a program', () => {
  it('is created once and updated from then on', async () => {
    const draft: SprinklerTimerProgram = { device_id: front, program: null, name: 'Heat wave' };
    const { record } = await saveProgramAndNotifyDevice(draft);
    expect(read(['records', 'sprinkler_timer_programs', record?.id ?? ''])).toMatchObject({
      updated_via: 'wifi',
    });
    await saveProgramAndNotifyDevice({ ...record, name: 'Hot days' });
    expect(slots()).toContain('- Hot days (off)');
    expect(slots()).not.toContain('- Heat wave (off)');
    expect(device).not.toHaveBeenCalled();
  });

  it.each([
    ['saved', 'PUT', () => saveProgramAndNotifyDevice({ ...program('a'), name: 'Lost' })],
    ['deleted', 'DELETE', () => deleteProgramAndNotifyDevice(program('a'))],
  ])('that could not be %s stays as it is, here and on the device', async (_what, method, change) => {
    linkOverBluetooth();
    refuse(method);
    const before = slots();
    const { record, failure } = await change();
    expect([record, failure instanceof Error]).toEqual([undefined, true]);
    expect(slots()).toEqual(before);
    expect(device).not.toHaveBeenCalled();
  });

  it('goes to the linked device with the list of enabled slots', async () => {
    linkOverBluetooth();
    await saveProgramAndNotifyDevice({ ...program('b'), enabled: false });
    await deleteProgramAndNotifyDevice(program('c'));
    await saveProgramAndNotifyDevice({ device_id: front, name: 'Kept for later', enabled: true });
    expect(told()).toEqual(['b: days', 'ac', 'c: not-set', 'a', 'a']);
  });

  it('switches nothing on that somebody else has switched off, also when this phone missed that', async () => {
    linkOverBluetooth();
    simulator.tables.sprinkler_timer_programs.merge(`${front}_c`, { enabled: false });
    await saveProgramAndNotifyDevice({ ...program('a'), budget: 70 });
    expect(told()).toEqual(['a: days', 'ab']);
  });

  it('switches off no other that the app has yet to fetch', async () => {
    linkOverBluetooth();
    const unknown = { fetch: {}, 'records.sprinkler_timer_programs': {} };
    const draft: SprinklerTimerProgram = { device_id: front, program: null, name: 'New' };
    write(Object.entries(unknown));
    await saveProgramAndNotifyDevice(draft);
    expect(told()).toEqual(['abc']);

    write(Object.entries(unknown));
    refuse('GET');
    const { record, failure } = await saveProgramAndNotifyDevice(draft);
    expect([record?.name, failure?.message]).toEqual([
      'New',
      'The other programs of the device are not known',
    ]);
    expect(told()).toEqual(['abc']);
  });

  it.each([
    ['that the link broke for', () => device.mockRejectedValue(new Error('out of reach')), 'set_program'],
    ['of which the device takes nothing in', () => device.mockResolvedValue(), 'get_active_programs'],
  ])('%s is left to the cloud, and people see that it is on its way', async (_what, fail, last) => {
    linkOverBluetooth();
    fail();
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const saved = saveProgramAndNotifyDevice({ ...program('a'), name: 'New' });
    await vi.waitFor(() => expect(device.mock.lastCall?.[0].event).toBe(last));
    await vi.advanceTimersByTimeAsync(5_000);
    vi.useRealTimers();
    const { record, failure } = await saved;
    expect([record?.name, failure]).toEqual(['New', undefined]);
    expect(simulator.tables.sprinkler_timer_programs.find('front_garden_a')?.updated_via).toBe('wifi');
    expect(['a', 'b'].map(slot => isOnItsWay(front, slot))).toEqual([true, false]);
    forgetUndelivered(front);
    expect(isOnItsWay(front, 'a')).toBe(false);
  });
});

describe('a program that moves into a slot', () => {
  it('leaves its own, and what was there is kept', async () => {
    await moveProgramToSlot(program('b'), 'a');
    expect(slots()).toEqual([
      '- Lawns (off)',
      '- Quick soak (off)',
      'a Flowers and herbs',
      'c Hedge and pots',
    ]);
  });

  it('stays where it was when the cloud refuses its copy', async () => {
    const before = slots();
    refuse('POST');
    const moved = moveProgramToSlot(program('b'), 'a');
    await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']));
    decideOnFailedSave(false);
    expect(await moved).toBeUndefined();
    expect(slots()).toEqual(before);
  });

  it('waters from one slot alone, also when its device could not be told', async () => {
    linkOverBluetooth();
    device.mockRejectedValue(new Error('out of reach'));
    const moved = moveProgramToSlot(program('b'), 'a');
    await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']));
    decideOnFailedSave(false);
    await moved;
    expect(slots()).toEqual([
      '- Lawns (off)',
      '- Quick soak (off)',
      'a Flowers and herbs',
      'c Hedge and pots',
    ]);
  });

  it('is there once, also when the answer to the first try gets lost', async () => {
    const send = globalThis.fetch;
    const connection = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
      const answer = await send(...request);
      if (request[1]?.method !== 'POST') return answer;
      connection.mockRestore();
      throw new TypeError('The connection broke');
    });
    const moved = moveProgramToSlot(program('b'), 'a');
    await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']));
    decideOnFailedSave(true);
    await moved;
    const { all } = simulator.tables.sprinkler_timer_programs;
    expect(all.filter(({ name }) => name === 'Flowers and herbs')).toHaveLength(1);
  });
});

it('knows its name and its length', () => {
  write('system.locale-state.locale', 'en_US');
  const runTimes = [10, 20].map((run_time, i) => ({ station: i + 1, run_time }));
  expect(
    [{ name: ' Lawns ' }, { name: '  ', program: 'b' }, { program: 'e' }, { program: '' }].map(
      getProgramName,
    ),
  ).toEqual(['Lawns', 'Program B', 'Smart watering', 'Saved program']);
  expect([undefined, 50, 0].map(budget => programDuration({ run_times: runTimes, budget }))).toEqual([
    30, 15, 0,
  ]);
});

it('finds the zones that nothing waters', async () => {
  const zones = (read(['records', 'devices', front])?.zones ?? []).toReversed();
  write(['records', 'devices', front, 'zones'], [{ station: 7, smart_watering_enabled: true }, ...zones]);
  expect(unwateredZones(front)).toEqual([]);
  await saveProgramAndNotifyDevice({ ...program('a'), enabled: false });
  await deleteProgramAndNotifyDevice(program('c'));
  expect(unwateredZones(front)).toEqual([1, 2, 5, 6]);
});

describe('a move that broke off half-way', () => {
  let heal: () => void;
  beforeEach(async () => {
    const failing = ['PUT', 'DELETE'].map(refuse);
    heal = () => failing.forEach(end => end());
    const moved = moveProgramToSlot(program('b'), 'a');
    for (let question = 0; question < 2; question += 1) {
      await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']));
      decideOnFailedSave(false);
    }
    await moved;
  });

  it('is finished later, and shows the newer program until then', async () => {
    const both = ['a Flowers and herbs', 'a Lawns', 'b Flowers and herbs'];
    expect(slots()).toEqual(expect.arrayContaining(both));
    expect(getProgramName(program('a'))).toBe('Flowers and herbs');
    expect(await finishMoves()).toBe(false);
    heal();
    expect(await finishMoves()).toBe(true);
    expect(slots()).toEqual([
      '- Lawns (off)',
      '- Quick soak (off)',
      'a Flowers and herbs',
      'c Hedge and pots',
    ]);
  });

  it('takes away nothing on which somebody has worked since', async () => {
    heal();
    simulator.tables.sprinkler_timer_programs.merge(`${front}_b`, { start_times: ['04:00'] });
    await finishMoves();
    await finishMoves();
    expect(program('b').start_times).toEqual(['04:00']);
  });
});

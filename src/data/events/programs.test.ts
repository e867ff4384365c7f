import { areProgramsKnown, fetch } from '@/data/fetch';
import { beforeEach, expect, it, vi } from 'vitest';
import { deleteProgram, saveProgram } from '@/data/program/cloud';
import { handleSocketEvent, handleWebsocketEvent } from './take-in';
import { read, write } from '@/db/core';
import type { SocketPayload } from '@/lib/socket';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { getSocketForDevice } from '@/lib/ble/core';

vi.mock('@/data/program/cloud');
vi.mock('@/data/fetch');
vi.mock('@/lib/ble/core');

const days = { type: 'days', days: [1] } as const;
const program = {
  program: 'a',
  enabled: true,
  frequency: days,
  start_times: ['06:00'],
  run_times: [{ station: 1, run_time: 10 }],
};
const inCloud = { ...program, id: 'a1', device_id: 'front' };
const reported = { ...program, event: 'set_program', updated_via: 'ble', timestamp: '2026-06-01T10:00:00Z' };

const programs = () => read('records.sprinkler_timer_programs', {});
const saved = () => vi.mocked(saveProgram).mock.calls.map(([one]) => one);

/** Lets the cloud answer what it is asked before a save. */
const answers = () => new Promise(resolve => void setImmediate(resolve));

/** What the device of that id says over Bluetooth, and what the cloud has made of it. */
async function say(id: string, event: SocketPayload): Promise<void> {
  handleSocketEvent(read(['records', 'devices', id]), event, 'ble');
  await answers();
  await vi.waitFor(() =>
    expect(vi.mocked(saveProgram).mock.settledResults.map(({ type }) => type)).not.toContain('incomplete'),
  );
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.clearAllMocks();
  vi.mocked(areProgramsKnown).mockReturnValue(true);
  vi.mocked(fetch).mockResolvedValue({});
  vi.mocked(saveProgram).mockImplementation(async one => {
    await Promise.resolve();
    const record: SprinklerTimerProgram = { ...one, id: one.id ?? 'new' };
    write(['records', 'sprinkler_timer_programs', record.id ?? ''], record);
    return { record };
  });
  const timer = { hardware_version: 'RK42-0001', user_id: 'me' };
  write([
    ['ble', {}],
    ['sockets', {}],
    ['common.session', { user_id: 'me' }],
    [
      'records',
      { devices: { front: { id: 'front', mac_address: 'aa01', ...timer }, back: { id: 'back', ...timer } } },
    ],
    ['records.sprinkler_timer_programs', { a1: inCloud }],
  ]);
});

it('saves a program that was changed at the device, in its own record', async () => {
  await say('front', reported);
  expect(saved()).toEqual([]);
  await say('front', { ...reported, frequency: { type: 'odd' }, budget: 80 });
  expect(saved()).toEqual([{ ...inCloud, frequency: { type: 'odd' }, budget: 80, updated_via: 'ble' }]);
  await say('front', { ...reported, updated_via: 'wifi', budget: 20 });
  expect(saved()).toHaveLength(1);
});

it('makes one record of a new program, however often the device tells of it, and none of an empty slot', async () => {
  const b = { ...reported, program: 'b' };
  void say('front', b);
  void say('front', { ...b, budget: 50 });
  await say('front', { ...reported, program: 'c', start_times: [], run_times: [] });
  await vi.waitFor(() => expect(saved()).toHaveLength(2));
  expect(saved().map(({ id, budget }) => [id, budget])).toEqual([
    [undefined, undefined],
    ['new', 50],
  ]);
  expect(Object.keys(programs())).toEqual(['a1', 'new']);
});

it('waits for the programs of the cloud before it makes one of what the device tells', async () => {
  vi.mocked(areProgramsKnown).mockReturnValue(false);
  write('records.sprinkler_timer_programs', {});
  vi.mocked(fetch).mockResolvedValueOnce(undefined);
  await say('front', reported);
  expect(saved()).toEqual([]);

  vi.mocked(fetch).mockImplementationOnce(async () => {
    write('records.sprinkler_timer_programs', { a1: inCloud });
    vi.mocked(areProgramsKnown).mockReturnValue(true);
    return {};
  });
  void say('front', { event: 'active_programs', programs: ['a'] });
  await say('front', { ...reported, budget: 80 });
  await vi.waitFor(() => expect(saved()).toMatchObject([{ id: 'a1', budget: 80 }]));
});

it('switches the programs of the device that reports, and of no other', async () => {
  write(['records', 'sprinkler_timer_programs', 's1'], {
    ...inCloud,
    id: 's1',
    program: 'e',
    is_smart_program: true,
  });
  write(['records', 'sprinkler_timer_programs', 'b1'], {
    ...inCloud,
    id: 'b1',
    program: 'b',
    enabled: false,
  });
  await say('back', { event: 'active_programs', programs: [] });
  // A report that leaves them out switches nothing off.
  await say('front', { event: 'active_programs' });
  expect(saved()).toEqual([]);
  await say('front', { event: 'active_programs', programs: ['b'] });
  expect(saved().map(({ id, enabled }) => [id, enabled])).toEqual([
    ['a1', false],
    ['b1', true],
  ]);
});

it('leaves what somebody has put into the place since the device told of it', async () => {
  vi.mocked(fetch).mockResolvedValueOnce(undefined);
  await say('front', { ...reported, budget: 55 });
  const beds = { ...inCloud, id: 'a2', start_times: ['19:00'] };
  write('records.sprinkler_timer_programs', { a2: beds });
  for (let time = 0; time < 3; time++) await say('front', { ...reported, budget: 55 });
  expect(saved()).toEqual([]);
  expect(programs()).toEqual({ a2: beds });
});

it('switches nothing on again that somebody has switched off while the timer had not heard of it', async () => {
  await say('front', { event: 'active_programs', programs: ['a'] });
  write('records.sprinkler_timer_programs.a1.enabled', false);
  await say('front', { event: 'active_programs', programs: ['a'] });
  expect(saved()).toEqual([]);
  await say('front', { event: 'active_programs', programs: [] });
  await say('front', { event: 'active_programs', programs: ['a'] });
  expect(saved(), 'at the timer itself').toMatchObject([{ id: 'a1', enabled: true }]);
});

it('deletes the program of a slot that was emptied', async () => {
  await say('back', { event: 'set_program', program: 'a', frequency: { type: 'not-set' } });
  expect(deleteProgram).not.toHaveBeenCalled();
  await say('front', { event: 'set_program', program: 'a', frequency: { type: 'not-set' } });
  expect(deleteProgram).toHaveBeenCalledExactlyOnceWith(inCloud);
});

it('follows the cloud, and passes changes on to the device that is linked', async () => {
  const overBle = vi.fn().mockResolvedValue(undefined);
  vi.mocked(getSocketForDevice).mockReturnValue(overBle);
  const tell = async (fields: object) => {
    handleWebsocketEvent({ payload: { event: 'program_changed', device_id: 'front', ...fields } });
    await answers();
    await vi.waitFor(() =>
      expect(overBle.mock.settledResults.map(({ type }) => type)).not.toContain('incomplete'),
    );
  };
  await tell({ program: { ...inCloud, budget: 70 } });
  expect([programs().a1?.budget, overBle.mock.calls.length]).toEqual([70, 0]);

  write('common.active-device-id', 'front');
  write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'aa01' });
  await tell({ program: { ...inCloud, updated_via: 'ble' } });
  expect(overBle).not.toHaveBeenCalled();
  await tell({ program: { ...inCloud, budget: 60 }, lifecycle_phase: 'update' });
  await tell({ program: inCloud, lifecycle_phase: 'destroy' });
  expect(programs()).toEqual({});
  await vi.waitFor(() => expect(overBle).toHaveBeenCalledTimes(4));
  expect(overBle.mock.calls.map(([command]) => command)).toEqual([
    { ...program, event: 'set_program', budget: 60, device_id: 'front' },
    { event: 'set_active_programs', programs: ['a'], device_id: 'front' },
    { event: 'set_program', program: 'a', frequency: { type: 'not-set' }, device_id: 'front' },
    { event: 'set_active_programs', programs: [], device_id: 'front' },
  ]);

  await tell({ program: { ...inCloud, is_smart_program: true } });
  expect(fetch).toHaveBeenLastCalledWith('device_assets', expect.objectContaining({ device_id: 'front' }));
});

/*
 * Checks which alarms are told and which stay put aside, with sensor records written straight into
 * the store. The tests set a status with show, put aside what is told with dismiss, and read the
 * outcome through told or isTellingAlarm. Steps within a test build on the store that earlier ones
 * left, so their order matters.
 */
import { alarmModal, dismissAlarm, isTellingAlarm, sensorsInNewAlarm, watchForEndedAlarms } from './alarm';
import { beforeEach, expect, it, vi } from 'vitest';
import { clear, read, showModal, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { onAppStateChange } from '@/data/app-state';

/**
 * Minutes past noon on the day of the fake clock, which starts at 12:30: time(1) lies behind it,
 * time(31) ahead of it.
 */
const time = (minute: number) => new Date(2026, 4, 4, 12, minute).toISOString();

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 4, 4, 12, 30) });
  for (const path of ['common', 'onboarding', 'records'] as const) clear(path);
});

const show = (status: DeviceRecord['status'], id = 'cellar') =>
  write(['records', 'devices', id], { id, type: 'flood_sensor', status });
const told = () => sensorsInNewAlarm().map(({ id }) => id);
const dismiss = () => dismissAlarm(sensorsInNewAlarm());

// The casts let through words that the type doesn't list, as whatever is not 'ok' counts as an
// alarm. An alarm without a time is new too, since nothing has been put aside for that sensor.
it.each<[string, boolean, DeviceRecord['status']]>([
  ['water', true, { flood_alarm_status: 'alarm', last_flood_alarm_at: time(1) }],
  ['heat', true, { temp_alarm_status: 'high_temp_alarm', last_temp_alarm_at: time(1) }],
  ['frost', true, { temp_alarm_status: 'low_temp_alarm', last_temp_alarm_at: time(1) }],
  ['water in words of next year', true, { flood_alarm_status: 'leak' as 'alarm' }],
  ['a temperature in words of next year', true, { temp_alarm_status: 'steam' as 'ok' }],
  ['an alarm that is over', false, { flood_alarm_status: 'ok', last_flood_alarm_at: time(1) }],
  ['an alarm from no time at all', true, { flood_alarm_status: 'alarm' }],
])('%s: tells people %s', (_name, isNew, status) => {
  show(status);
  expect(told()).toHaveLength(isNew ? 1 : 0);
});

it('puts an alarm aside until another one comes, and leaves other dialogs open', () => {
  const stop = watchForEndedAlarms();
  const wet = { flood_alarm_status: 'alarm', last_flood_alarm_at: time(1) } as const;
  show(wet);
  showModal('rename-zone');
  dismiss();
  expect([told(), read('common.modal-stack')]).toEqual([[], ['rename-zone']]);
  show({ ...wet, temp_alarm_status: 'low_temp_alarm', last_temp_alarm_at: time(31) });
  expect(told()).toHaveLength(1);
  dismiss();
  show(wet);
  expect(told()).toEqual([]);
  show({ ...wet, last_flood_alarm_at: time(1).replace('Z', '+00:00') });
  expect(told(), 'the same moment, written in another way').toEqual([]);
  const cold = { temp_alarm_status: 'low_temp_alarm', last_temp_alarm_at: time(31) } as const;
  show({ ...wet, ...cold });
  dismiss();
  // The watcher has to forget the flood here and keep the cold. Otherwise the water of the next
  // step, again with time(1), would equal what was put aside and go untold.
  show({ ...cold, flood_alarm_status: 'ok' });
  show({ flood_alarm_status: 'alarm', last_flood_alarm_at: time(1), ...cold });
  expect(told(), 'water comes back where it is still cold').toHaveLength(1);
  stop();
});

// In both cases a comparison of times would hide the laundry: 12:02 is before the dismissal at
// 12:30, and 12:31 is before the cellar's 12:59.
it.each([
  ['came late', time(1), time(2)],
  ['followed one of a sensor whose clock is fast', time(59), time(31)],
])('tells of water in a second room when its news %s', (_how, first, second) => {
  show({ flood_alarm_status: 'alarm', last_flood_alarm_at: first });
  // Taken before the laundry reports, so that the dismissal covers the cellar alone.
  const shown = sensorsInNewAlarm();
  show({ flood_alarm_status: 'alarm', last_flood_alarm_at: second }, 'laundry');
  dismissAlarm(shown);
  expect([isTellingAlarm(), told()]).toEqual([true, ['laundry']]);
  dismiss();
  expect(isTellingAlarm()).toBe(false);
});

it('tells of alarms anew when it is asked', () => {
  show({ flood_alarm_status: 'alarm', last_flood_alarm_at: time(1) });
  dismiss();
  // While the dialog is open nothing counts as put aside, so the dismissed alarm is told again.
  showModal(alarmModal);
  vi.runAllTimers();
  expect([isTellingAlarm(), told().length]).toEqual([true, 1]);
  dismiss();
  vi.runAllTimers();
  expect(isTellingAlarm()).toBe(false);
});

it('comes between no set-up, unless that was left open on a phone put away', () => {
  show({ flood_alarm_status: 'alarm', last_flood_alarm_at: time(1) });
  // Even an empty object counts as a set-up under way; only undefined means none.
  write('onboarding', {});
  expect(isTellingAlarm()).toBe(false);
  onAppStateChange('background');
  expect(isTellingAlarm()).toBe(true);
  clear('onboarding');
});

import { alarmModal, dismissAlarm, isTellingAlarm, sensorsInNewAlarm } from './alarm';
import { beforeEach, expect, it, vi } from 'vitest';
import { clear, read, showModal, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';

const time = (minute: number) => new Date(2026, 4, 4, 12, minute).toISOString();

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 4, 4, 12, 30) });
  for (const path of ['common', 'onboarding'] as const) clear(path);
});

const show = (status: DeviceRecord['status']) =>
  write(['records', 'devices', 'cellar'], { id: 'cellar', type: 'flood_sensor', status });

it.each<[string, boolean, DeviceRecord['status']]>([
  ['water', true, { flood_alarm_status: 'alarm', last_flood_alarm_at: time(1) }],
  ['heat', true, { temp_alarm_status: 'high_temp_alarm', last_temp_alarm_at: time(1) }],
  ['frost', true, { temp_alarm_status: 'low_temp_alarm', last_temp_alarm_at: time(1) }],
  ['an alarm that is over', false, { flood_alarm_status: 'ok', last_flood_alarm_at: time(1) }],
  ['an alarm from no time at all', false, { flood_alarm_status: 'alarm' }],
])('%s: tells people %s', (_name, isNew, status) => {
  show(status);
  expect(sensorsInNewAlarm()).toHaveLength(isNew ? 1 : 0);
});

it('puts an alarm aside until a newer one comes, and leaves other dialogs open', () => {
  show({ flood_alarm_status: 'alarm', last_flood_alarm_at: time(1) });
  showModal('rename-zone');
  dismissAlarm();
  expect([sensorsInNewAlarm(), read('common.modal-stack')]).toEqual([[], ['rename-zone']]);
  show({ flood_alarm_status: 'alarm', last_flood_alarm_at: time(1), last_temp_alarm_at: time(31) });
  expect(sensorsInNewAlarm()).toHaveLength(1);
});

it('lets go of an alarm that is ahead of a slow clock', () => {
  show({ flood_alarm_status: 'alarm', last_flood_alarm_at: time(45) });
  dismissAlarm();
  expect(isTellingAlarm()).toBe(false);
});

it('tells of alarms anew when it is asked, but never while a device is set up', () => {
  show({ flood_alarm_status: 'alarm', last_flood_alarm_at: time(1) });
  dismissAlarm();
  showModal(alarmModal);
  vi.runAllTimers();
  expect([isTellingAlarm(), sensorsInNewAlarm().length]).toEqual([true, 1]);
  write('onboarding', {});
  expect(isTellingAlarm()).toBe(false);
  clear('onboarding');
  dismissAlarm();
  vi.runAllTimers();
  expect(isTellingAlarm()).toBe(false);
});

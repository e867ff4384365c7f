/*
 * Checks the rules of smart watering on the app's store alone, without a cloud. One half looks at
 * which dialog opens for a timer that lacks something, the other at functions that return changed
 * restrictions and leave their input as it is.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { clear, read, write } from '@/db/core';
import {
  isValidTimeRestriction,
  noRestrictionsYet,
  showModalIfNotSmartCapable,
  withRestrictedTime,
  withWeekdayToggled,
} from './index';
import type { DeviceRecord } from '@/schema/device';

beforeEach(() => clear('records', 'common', 'forms'));

describe('what a timer lacks', () => {
  const wifi = { id: 'd', hardware_version: 'RK42-0001' };
  const hose = { id: 'd', hardware_version: 'DP41-0001' };
  const located = { address: { city: 'Boise' } };

  // The last column is what remains when the caller asks about the hub alone: other things that
  // are missing then open no dialog.
  it.each<[string, DeviceRecord, string | undefined, onlyHub: string | undefined]>([
    ['nothing', { ...wifi, ...located, is_connected: true }, undefined, undefined],
    ['its connection, before its place', wifi, 'timer-needs-connected', undefined],
    ['its place', { ...wifi, is_connected: true }, 'location-required', undefined],
    [
      'a hub, before all else',
      { ...hose, ...located, is_connected: true },
      'timer-needs-hub',
      'timer-needs-hub',
    ],
  ])('%s', (_what, device, missing, missingOfHub) => {
    write('common.session', { user_id: 'me' });
    expect(showModalIfNotSmartCapable(device)).toBe(missing);
    expect(read('common.modal-stack')?.[0]).toBe(missing);
    // Without this the first dialog would still be on the stack and pass for an answer to the
    // second call.
    clear('common.modal-stack');
    expect(showModalIfNotSmartCapable(device, { only: ['timer-needs-hub'] })).toBe(missingOfHub);
    expect(read('common.modal-stack')?.[0]).toBe(missingOfHub);
  });
});

describe('a time without water', () => {
  it('needs both ends or none, and is one', () => {
    const started = withRestrictedTime(noRestrictionsYet, 'start_time', '10:00');
    // The stop at 06:00 lies before the start at 10:00 and is still valid, since just the presence
    // of both ends is compared.
    const whole = withRestrictedTime(started, 'stop_time', '06:00');
    expect([undefined, null, noRestrictionsYet, started, whole].map(isValidTimeRestriction)).toEqual([
      true,
      true,
      true,
      false,
      true,
    ]);
    expect(whole.restricted_times).toEqual([{ start_time: '10:00', stop_time: '06:00' }]);
    // Removing the last end leaves an empty list, not a period without ends.
    expect(withRestrictedTime(started, 'start_time', undefined)).toEqual(noRestrictionsYet);
    // Editing keeps the first period and drops any further one.
    const two = { ...whole, restricted_times: [...(whole.restricted_times ?? []), { start_time: '12:00' }] };
    expect(withRestrictedTime(two, 'start_time', '09:00').restricted_times).toHaveLength(1);
  });

  it('leaves the weekdays as they were while others count', () => {
    const noSunday = withWeekdayToggled(noRestrictionsYet, 0);
    expect(noSunday.days).toEqual([1, 2, 3, 4, 5, 6]);
    expect(withWeekdayToggled({ ...noSunday, type: 'even' }, 0).days).toContain(0);
  });
});

/*
 * Checks that writeSettings tells a battery system its sleep times only if somebody has set them,
 * with the socket writer mocked so that its calls can be counted.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { CellularSettings } from '@/schema/device';
import { setCellularSleepSettings } from '@/data/socket/writer';
import { writeSettings } from './bring-up-to-date';

vi.mock('@/data/socket/writer');
beforeEach(() => void vi.clearAllMocks());

const once = [{ time_to_wake_mins_from_midnight: 0, time_to_sleep_mins_from_midnight: 30 }];

// Missing settings and an empty list differ: the first sends nothing, while [] is sent on as it
// is, since only undefined is skipped.
it.each<[string, CellularSettings | undefined, readonly CellularSettings[]]>([
  ['nobody has told when to sleep keeps its own times', undefined, []],
  ['is to sleep hears when', { sleep_settings: once }, [{ sleep_settings: once }]],
  ['is to stay awake hears so', { sleep_settings: [] }, [{ sleep_settings: [] }]],
])('a system on batteries that %s', async (_what, settings, told) => {
  const device = {
    id: 'pdg',
    hardware_version: 'PDG-0001',
    ...(settings && { cellular_settings: settings }),
  };
  await writeSettings(device, new AbortController().signal);
  expect(vi.mocked(setCellularSleepSettings).mock.calls).toEqual(told.map(one => ['pdg', one]));
});

/*
 * Runs a simulated garden from noon through its first planned smart watering and then switches the
 * feature off. The plan is read first, so that what was really watered can be held against it.
 */
import { expect, test } from 'vitest';
import { DateTime } from 'luxon';
import { garden } from '../devices/testing';

test('smart watering gives a zone its water by itself, on allowed days, until it is switched off', () => {
  // Only the first zone takes part, so the second must not show up in the plan.
  const zones = [{ station: 1, smart_watering_enabled: true }, { station: 2 }];
  const restricted_frequency = { type: 'odd' } as const;
  const { simulator, record, pass, watered, device } = garden('2026-07-01T12:00', [], {
    zones,
    restricted_frequency,
    suggested_start_time: '04:30',
  });
  const programs = () => simulator.tables.sprinkler_timer_programs.all;
  const [plan] = programs()[0]?.watering_plan ?? [];
  const run = plan?.run_times?.[0];
  expect(plan?.start_times).toEqual(['04:30']);
  expect(Number(plan?.date.slice(-2)) % 2).toBe(1);
  expect(run?.station).toBe(1);

  // What people switch on and off by hand are their own programs.
  device.obey({ event: 'set_active_programs', programs: [] });
  const noon = DateTime.fromISO('2026-07-01T12:00');
  // Measured from noon to noon to get whole days, which are then passed as 1,440 minutes each.
  const days = Math.round(DateTime.fromISO(`${plan?.date}T12:00`).diff(noon, 'days').days);
  pass(days * 1_440);
  expect(watered()).toEqual([['e', 1, run?.run_time]]);

  const { id = '' } = record() ?? {};
  // The table is changed directly, so the planning has to be started by hand afterwards.
  simulator.tables.devices.merge(id, { zones: zones.map(({ station }) => ({ station })) });
  simulator.world.smartWatering.follow();
  expect([programs(), device.state.programs]).toEqual([[], {}]);
});

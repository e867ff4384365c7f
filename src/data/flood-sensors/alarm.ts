import { closeModal, findMany, isShowingModal, read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';

/** The dialog that tells of alarms. It opens by itself, or when it is asked for. */
export const alarmModal = 'fs-alert';

/** What a sensor warns of. */
type Alarm = 'flood' | 'high-temp' | 'low-temp';

/** All that the sensor warns of now, water first. */
export const alarmsOf = ({ status }: DeviceRecord): readonly Alarm[] => [
  ...(status?.flood_alarm_status === 'alarm' ? (['flood'] as const) : []),
  ...(status?.temp_alarm_status === 'high_temp_alarm' ? (['high-temp'] as const) : []),
  ...(status?.temp_alarm_status === 'low_temp_alarm' ? (['low-temp'] as const) : []),
];

const lastAlarmAt = ({ status }: DeviceRecord) =>
  Math.max(toMillis(status?.last_flood_alarm_at ?? 0), toMillis(status?.last_temp_alarm_at ?? 0));

/** The sensors whose alarm is newer than the last one that people have put aside; all when they ask for them. */
export function sensorsInNewAlarm(): readonly DeviceRecord[] {
  const since = isShowingModal(alarmModal) ? 0 : read('common.fs-alert-shown-at', 0);
  return findMany('records.devices', { type: 'flood_sensor' }).filter(
    sensor => alarmsOf(sensor).length > 0 && lastAlarmAt(sensor) > since,
  );
}

/** Whether people are told of alarms now; while they set up a device nothing comes between. */
export const isTellingAlarm = (): boolean =>
  read('onboarding') === undefined && (isShowingModal(alarmModal) || sensorsInNewAlarm().length > 0);

/**
 * Puts every alarm aside that people have been told of, also one that is ahead of a phone whose clock is slow. What
 * else is open stays: somebody may be filling it in.
 */
export function dismissAlarm(): void {
  write('common.fs-alert-shown-at', Math.max(trueNow(), ...sensorsInNewAlarm().map(lastAlarmAt)));
  closeModal(alarmModal);
}

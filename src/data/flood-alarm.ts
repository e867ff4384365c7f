import { closeModal, findMany, read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { toMillis } from '@/util/time';

export const alarmModal = 'fs-alert';

const isInAlarm = ({ status }: DeviceRecord) =>
  status?.flood_alarm_status === 'alarm' ||
  status?.temp_alarm_status === 'high_temp_alarm' ||
  status?.temp_alarm_status === 'low_temp_alarm';

const momentOf = (time: string | undefined) => (time === undefined ? 0 : toMillis(time));

const lastAlarmAt = ({ status }: DeviceRecord) =>
  Math.max(momentOf(status?.last_flood_alarm_at), momentOf(status?.last_temp_alarm_at));

/** The sensors whose alarm is newer than the last one that people have put aside. */
export function sensorsInNewAlarm(): readonly DeviceRecord[] {
  const since = read('common.fs-alert-shown-at', 0);
  return findMany('records.devices', { type: 'flood_sensor' }).filter(
    sensor => isInAlarm(sensor) && lastAlarmAt(sensor) > since,
  );
}

/** Puts every alarm up to now aside. What else is open stays: somebody may be filling it in. */
export function dismissAlarm(): void {
  write('common.fs-alert-shown-at', Date.now());
  closeModal(alarmModal);
}

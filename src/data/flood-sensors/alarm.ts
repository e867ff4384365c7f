import type { Alarm, AlarmTimes } from '@/schema/app-db';
import { closeModal, findMany, isShowingModal, read, watchTracked, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { alarmsOf } from '.';
import { toMillis } from '@/util/time';

/** The dialog that tells of alarms. It opens by itself, or when it is asked for. */
export const alarmModal = 'fs-alert';

/** All that the sensor warns of now, each with when that began. */
function alarmTimes(sensor: DeviceRecord): AlarmTimes {
  const { last_flood_alarm_at: floodAt, last_temp_alarm_at: tempAt } = sensor.status ?? {};
  return Object.fromEntries(
    alarmsOf(sensor).map(alarm => [alarm, toMillis((alarm === 'flood' ? floodAt : tempAt) ?? 0)]),
  );
}

const putAside = () => read('common.alarms-put-aside', {});

/**
 * The sensors with an alarm that people have not put aside yet; all when they ask for them. A time only tells one
 * alarm from the next: news may come late, and a sensor's clock may be wrong.
 */
export function sensorsInNewAlarm(): readonly DeviceRecord[] {
  const known = isShowingModal(alarmModal) ? {} : putAside();
  return findMany('records.devices', { type: 'flood_sensor' }).filter(sensor =>
    Object.entries(alarmTimes(sensor)).some(([alarm, at]) => known[sensor.id]?.[alarm as Alarm] !== at),
  );
}

/** While people set up a device nothing comes between, unless they have put the phone away meanwhile. */
const isSettingUp = () => read('onboarding') !== undefined && read('onboarding.was-put-away?') !== true;

export const isTellingAlarm = (): boolean =>
  !isSettingUp() && (isShowingModal(alarmModal) || sensorsInNewAlarm().length > 0);

/** Puts aside what people were shown, and nothing else. What else is open stays: somebody may be filling it in. */
export function dismissAlarm(shown: readonly DeviceRecord[]): void {
  const times = Object.fromEntries(shown.map(sensor => [sensor.id, alarmTimes(sensor)]));
  write('common.alarms-put-aside', { ...putAside(), ...times });
  closeModal(alarmModal);
}

/** The alarms put aside that are still on. */
const stillOn = () =>
  Object.fromEntries(
    Object.entries(putAside()).flatMap(([id, times]) => {
      const on: readonly string[] = alarmsOf(read(['records', 'devices', id]) ?? {});
      const left = Object.entries(times).filter(([alarm]) => on.includes(alarm));
      return left.length === 0 ? [] : [[id, Object.fromEntries(left)] as const];
    }),
  );

/** What is over is forgotten: the sensor's next alarm may come without a time of its own. */
export const watchForEndedAlarms = (): (() => void) =>
  watchTracked(stillOn, alarms => write('common.alarms-put-aside', alarms));

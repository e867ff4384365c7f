import type { DeviceRecord, TimeWindow, WateringRestrictions } from '@/schema/device';
import { Gone } from '@/data/form/saved';
import { askForNewestDevice } from '@/data/newest-device';
import { read } from '@/db/core';
import { recordForm } from '@/data/form';
import { saveDevice } from '@/data/device';

type Restrictions = WateringRestrictions | null | undefined;

/** Every day is allowed at first, at any time. */
export const noRestrictionsYet: WateringRestrictions = {
  type: 'days',
  days: [0, 1, 2, 3, 4, 5, 6],
  restricted_times: [],
};

/** The one period without water that people can set. */
export const restrictedTime = (restrictions: Restrictions): TimeWindow =>
  restrictions?.restricted_times?.[0] ?? {};

/** The restrictions with one end of that period set, or removed. */
export function withRestrictedTime(
  restrictions: WateringRestrictions,
  end: keyof TimeWindow,
  time: string | undefined,
): WateringRestrictions {
  const { [end]: _before, ...other } = restrictedTime(restrictions);
  const changed = time === undefined ? other : { ...other, [end]: time };
  return { ...restrictions, restricted_times: Object.keys(changed).length === 0 ? [] : [changed] };
}

export function withWeekdayToggled(restrictions: WateringRestrictions, day: number): WateringRestrictions {
  const { days = [] } = restrictions;
  return { ...restrictions, days: days.includes(day) ? days.filter(one => one !== day) : [...days, day] };
}

/** A period without water has a start and an end, or there is none. */
export function isValidTimeRestriction(restrictions: Restrictions): boolean {
  const { start_time, stop_time } = restrictedTime(restrictions);
  return (start_time === undefined) === (stop_time === undefined);
}

const restrictionsOf = (device: DeviceRecord | undefined) =>
  device && { id: device.id, restricted_frequency: device.restricted_frequency ?? undefined };

/** What people change about when a timer must not water. */
export const restrictionsForm = recordForm('forms.watering-restrictions', {
  newest: ({ id }) => restrictionsOf(read(['records', 'devices', id])),
  save: async ({ id, restricted_frequency }) => {
    const device = read(['records', 'devices', id]);
    if (device === undefined) return { failure: new Gone('This timer is gone') };
    const { record, failure } = await saveDevice({ ...device, restricted_frequency });
    return { record: restrictionsOf(record), failure };
  },
  sendsByItself: {
    isFit: ({ restricted_frequency }) => isValidTimeRestriction(restricted_frequency),
    askForNewest: ({ id }, signal) => askForNewestDevice(id, signal),
  },
});

/** Takes up the restrictions of this timer for editing. */
export function openRestrictions(deviceId: string): void {
  const restrictions = restrictionsOf(read(['records', 'devices', deviceId]));
  if (restrictions !== undefined) restrictionsForm.open(restrictions);
}

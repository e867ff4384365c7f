import type { CellularSettings, DeviceRecord } from '@/schema/device';
import { deviceDetailForm } from '@/data/device-form';
import { isBleConnected } from '@/data/device';
import { setCellularSleepSettings } from '@/data/socket/writer';
import { warn } from '@/util/log';

/** A time of the day at which the device is online; minutes after midnight, where it may last into the next day. */
type Awake = NonNullable<CellularSettings['sleep_settings']>[number];

const from = (wake: number, minutes: number): Awake => ({
  time_to_wake_mins_from_midnight: wake,
  time_to_sleep_mins_from_midnight: wake + minutes,
});

const noon = 720;

/** How often a device on batteries goes online, and how long it stays. */
const plans = {
  'always-connected': { minutes: 0, wakes: [] },
  'once-daily': { minutes: 30, wakes: [0] },
  'twice-daily': { minutes: 30, wakes: [0, noon] },
  'half-day': { minutes: noon, wakes: [0] },
} as const satisfies Readonly<
  Record<string, { readonly minutes: number; readonly wakes: readonly number[] }>
>;

export type SleepPlan = keyof typeof plans;

export const sleepPlans = Object.keys(plans) as readonly SleepPlan[];

export const awakeTimes = (plan: SleepPlan): readonly Awake[] =>
  plans[plan].wakes.map(wake => from(wake, plans[plan].minutes));

/** The times themselves say which plan they follow. */
export function planOf([first, second]: readonly Awake[]): SleepPlan {
  if (first === undefined) return 'always-connected';
  if (second !== undefined) return 'twice-daily';
  const { time_to_wake_mins_from_midnight: wake = 0, time_to_sleep_mins_from_midnight: sleep = 0 } = first;
  return sleep - wake >= noon ? 'half-day' : 'once-daily';
}

/** Lets one of the times begin at another minute; it lasts as long as its plan says. */
export const withWake = (times: readonly Awake[], index: number, wake: number): readonly Awake[] =>
  times.map((time, at) => (at === index ? { ...time, ...from(wake, plans[planOf(times)].minutes) } : time));

/** Saves the times. A linked device hears of them at once, any other from the cloud or by its next link. */
export async function saveSleepTimes(): Promise<DeviceRecord | undefined> {
  const saved = await deviceDetailForm.save();
  if (saved !== undefined && isBleConnected(saved)) {
    await setCellularSleepSettings(saved.id, saved.cellular_settings ?? {}).catch(failure =>
      warn('The device has still to hear when it may sleep:', failure),
    );
  }
  return saved;
}

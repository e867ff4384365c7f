import type { DeviceEvent, EventName } from '@/lib/protocol/events';
import type { DeviceStatus } from '@/schema/device';

/** What the cloud writes to people about an event of their device. */
export interface News {
  /** The app has its texts: `push.<text>.title` and `push.<text>.body`. */
  readonly text: string;
  /** What the body tells beside the device's name. */
  readonly words?: readonly string[];
  /** The preference that lets it through; an alarm needs none. */
  readonly preference?: string;
}

type Reader<Name extends EventName> = (event: DeviceEvent<Name>, before: DeviceStatus) => News | undefined;

const temperatures = {
  high_temp_alarm: 'high-temp-alarm',
  low_temp_alarm: 'low-temp-alarm',
  ok: 'alarm-over',
};

const alarmOf = ({ flood_alarm_status: flood, temp_alarm_status: temperature = 'ok' }: DeviceStatus) =>
  flood === 'alarm' ? 'flood-alarm' : temperatures[temperature as keyof typeof temperatures];

const readers: { readonly [Name in EventName]?: Reader<Name> } = {
  fs_status_update: (status, before) =>
    alarmOf(status) === alarmOf(before) ? undefined : { text: alarmOf(status) },
  fault_status: ({ stations = [] }) =>
    stations.length > 0
      ? { text: 'zone-fault', words: [stations.join(', ')], preference: 'notify_device_fault' }
      : { text: 'device-fault', preference: 'notify_device_fault' },
  rain_delay: ({ delay = 0, rain_delay_weather_type: weather }) => {
    const kind = weather === 'freeze' ? 'freeze' : 'rain';
    const news = { text: `${kind}-delay`, words: [String(delay)], preference: `notify_${kind}_delay` };
    return delay > 0 ? news : undefined;
  },
  watering_in_progress_notification: () => ({
    text: 'watering-in-progress',
    preference: 'notify_watering_in_progress',
  }),
  watering_complete: () => ({ text: 'watering-complete', preference: 'notify_watering_complete' }),
  change_mode: ({ mode }) =>
    mode === 'auto' || mode === 'off'
      ? { text: `mode-${mode}`, preference: 'notify_mode_change' }
      : undefined,
};

/** What there is to write about the event, given how the device was before. */
export function newsOf(event: DeviceEvent, before: DeviceStatus = {}): News | undefined {
  // The table's types say that the name and the fields belong together.
  const read = readers[event.event] as Reader<EventName> | undefined;
  return read?.(event, before);
}

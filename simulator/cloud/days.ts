import type { DeviceRecord } from '@/schema/device';
import type { DeviceDay } from '@/schema/records';
import type { Clock } from '../clock';
import type { World } from '../world';
import { soilOn } from './soil';

const dayMs = 86_400_000;

/** How many days back the cloud remembers: two years, and the month that went before them. */
export const daysKept = 763;

/** The days that the cloud remembers, as "yyyy-MM-dd", today first. */
export const pastDays = (clock: Clock): readonly string[] =>
  Array.from({ length: daysKept }, (_, ago) => clock.iso(-ago * dayMs).slice(0, 10));

/** The list of the device's day files. A past day no longer changes, today's does. */
export const dayIndex = ({ clock, url }: World, device: DeviceRecord) => ({
  entries: pastDays(clock).map((date, ago) => ({
    date,
    url: `${url}/assets/days/${device.id}/${date}`,
    format_version: 1,
    version: ago === 0 ? clock.iso() : `${date}T23:59:59.999Z`,
  })),
});

/** What happened on that day: the device's runs, the weather and the soil of each zone. */
export function dayFile({ tables, weather }: World, device: DeviceRecord, date: string): DeviceDay {
  const runs = tables.watering_events.all
    .filter(event => event.device_id === device.id)
    .flatMap(event => event.irrigation ?? []);
  const landscapes = tables.landscape_descriptions.all.filter(({ device_id: id }) => id === device.id);
  return {
    watering_events: { irrigation: runs.filter(run => run.start_time.startsWith(date)) },
    weather: weather(date),
    zone_reports: (device.zones ?? []).map(({ station }) => ({
      station,
      ...soilOn(
        date,
        weather,
        landscapes.find(landscape => landscape.station === station) ?? {},
        runs.filter(run => run.station === station),
      ),
    })),
  };
}

import type { Clock } from '../clock';
import type { DeviceDay } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import type { World } from '../world';
import { soilOn } from './soil';

const dayMs = 86_400_000;

/** How many days back the cloud remembers: two years, and the month that went before them. */
export const daysKept = 763;

/** The days that the cloud remembers, as "yyyy-MM-dd", today first. */
const pastDays = (clock: Clock): readonly string[] =>
  Array.from({ length: daysKept }, (_, ago) => clock.iso(-ago * dayMs).slice(0, 10));

/** For how many days ahead the weather is foretold. */
const daysForetold = 3;

/** The list of the device's day files. A past day no longer changes, today's does, and forecasts do each day. */
export function dayIndex({ clock, url }: World, device: DeviceRecord) {
  const entry = (date: string, version: string) => ({
    date,
    url: `${url}/assets/days/${device.id}/${date}`,
    format_version: 1,
    version,
  });
  const [today = '', ...past] = pastDays(clock);
  const ahead = Array.from({ length: daysForetold }, (_, day) => clock.iso((day + 1) * dayMs).slice(0, 10));
  return {
    entries: [
      entry(today, clock.iso()),
      ...past.map(date => entry(date, `${date}T23:59:59.999Z`)),
      ...ahead.map(date => entry(date, `${today}T00:00:00.000Z`)),
    ],
  };
}

/** What happened on that day: the device's runs, the weather and the soil of each zone. Ahead is only the weather. */
export function dayFile({ tables, weather, clock }: World, device: DeviceRecord, date: string): DeviceDay {
  if (date > clock.iso().slice(0, 10)) return { weather: weather(date) };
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

import type { DeviceRecord } from '@/schema/device';
import type { DeviceDay, IrrigationEvent, ZoneReport } from '@/schema/records';
import type { Clock } from '../clock';
import type { World } from '../world';
import { chance, weatherOn } from './weather';

const dayMs = 86_400_000;

/** How many days back the cloud remembers. */
const daysKept = 60;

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

function zoneReport(station: number, date: string, runs: readonly IrrigationEvent[]): ZoneReport {
  const { precip_in: rain, eto_in: eto } = weatherOn(date);
  const minutes = runs.filter(run => run.station === station).reduce((sum, run) => sum + run.run_time, 0);
  const start = 0.6 + chance(`${date} ${station}`) * 0.5;
  const gained = { effective_irrigation: minutes * 0.02, effective_rainfall: Number(rain) * 0.8 };
  const used = Number(eto) * 0.8;
  const end = start + gained.effective_irrigation + gained.effective_rainfall - used;
  return { station, starting_moisture: start, ...gained, etc: used, ending_moisture: Math.max(0, end) };
}

/** What happened on that day: the device's runs, the weather and the soil of each zone. */
export function dayFile({ tables }: World, device: DeviceRecord, date: string): DeviceDay {
  const irrigation = tables.watering_events.all
    .filter(event => event.device_id === device.id)
    .flatMap(event => event.irrigation ?? [])
    .filter(run => run.start_time.startsWith(date));
  return {
    watering_events: { irrigation },
    weather: weatherOn(date),
    zone_reports: (device.zones ?? []).map(({ station }) => zoneReport(station, date, irrigation)),
  };
}

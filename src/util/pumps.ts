import type { Pump, Zone } from '@/schema/device';

/** A device, or a choice of its zones with its pumps. */
interface Pumped {
  readonly zones?: readonly Zone[];
  readonly pumps?: readonly Pump[];
}

/** How long the pump keeps a zone waiting, in seconds. */
const delayOf = (pump: Pump) => (pump.pump_start_delay_sec ?? 0) + (pump.pump_interzone_delay_sec ?? 0);

const pumpIdsOf = ({ zones }: Pumped, station: number) =>
  zones?.find(zone => zone.station === station)?.pump_ids ?? [];

/** Pumps of one zone run side by side: the slowest makes it wait. */
const longestDelay = ({ pumps }: Pumped, pumpIds: readonly number[]) =>
  Math.max(0, ...(pumps ?? []).filter(pump => pumpIds.includes(pump.pump_id)).map(delayOf));

/** How many minutes the pumps' delays add to a run of these zones. */
export const getPumpRuntimesForStations = (device: Pumped): number =>
  (device.zones ?? []).reduce((sum, zone) => sum + longestDelay(device, zone.pump_ids ?? []), 0) / 60;

/** The station waits for one of its pumps before it waters. */
export const stationHasPumpDelay = (device: Pumped, station: number): boolean =>
  longestDelay(device, pumpIdsOf(device, station)) > 0;

export const stationHasPump = (device: Pumped, station: number): boolean =>
  pumpIdsOf(device, station).length > 0;

export const isPumpOnForStation = (device: Pumped, pumpId: number, station: number): boolean =>
  pumpIdsOf(device, station).includes(pumpId);

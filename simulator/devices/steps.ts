import type { DeviceState, Step } from './state';
import type { IrrigationEvent } from '@/schema/records';
import type { StationRunTime } from '@/schema/watering';

const minuteMs = 60_000;

const zoneOf = ({ zones }: Pick<DeviceState, 'zones'>, station: number) =>
  zones.find(zone => zone.station === station);

type Pumped = Pick<DeviceState, 'zones' | 'pumps'>;

/** Pumps take time to start, and rest between two zones. */
function pumpDelayMs(state: Pumped, station: number, isFirst: boolean): number {
  const ids = zoneOf(state, station)?.pump_ids ?? [];
  const seconds = state.pumps
    .filter(pump => ids.includes(pump.pump_id))
    .map(
      ({ pump_start_delay_sec: start = 0, pump_interzone_delay_sec: rest = 0 }) =>
        start + (isFirst ? 0 : rest),
    );
  return Math.max(0, ...seconds) * 1_000;
}

/** What it takes to water the stations, one after the other. */
export function stepsOf(state: Pumped, stations: readonly StationRunTime[], start: number): readonly Step[] {
  let since = start;
  return stations.flatMap(({ station, run_time }, turn) => {
    const delay = { isPumpDelay: true, ms: pumpDelayMs(state, station, turn === 0) };
    const watering = { isPumpDelay: false, ms: Math.round(run_time * minuteMs) };
    return [delay, watering]
      .filter(({ ms }) => ms > 0)
      .map(step => {
        const begins = since;
        since += step.ms;
        return { ...step, station, turn, since: begins, end: since };
      });
  });
}

/** Without a better figure: a few sprinklers. */
const usualGpm = 2.4;
const cloggedGpm = 0.1;

/** What flows through the station's open valve, in gallons per minute. */
export const flowGpm = (state: Pick<DeviceState, 'zones' | 'clogged'>, station: number): number =>
  state.clogged.includes(station)
    ? cloggedGpm
    : (zoneOf(state, station)?.flow_data?.flow_rate_gpm ?? usualGpm);

/** The entry in the books for a step that has watered until then. */
export function wateredIn(
  state: Pick<DeviceState, 'zones' | 'clogged'>,
  program: string,
  { station, since, end }: Step,
  until = end,
): IrrigationEvent {
  const run_time = (Math.min(end, until) - since) / minuteMs;
  return {
    id: `${since}_${station}`,
    station,
    program,
    start_time: new Date(since).toISOString(),
    end_time: new Date(since + run_time * minuteMs).toISOString(),
    run_time: Math.round(run_time * 100) / 100,
    water_volume_gal: Math.round(run_time * flowGpm(state, station) * 10) / 10,
  };
}

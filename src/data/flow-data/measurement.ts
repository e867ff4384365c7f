import type { DeviceRecord, Zone } from '@/schema/device';
import type { FlowData } from '@/schema/watering';
import { average } from '@/util/math';
import { flowMeters } from '@/models/flow-meters';
import { getZoneFlowSensors } from '@/data/device/flow-sensors';

/** The smallest drip line uses more than this. */
const minimumAverageFlowGpm = 0.2;

/** Pipes fill first, and a test ends soon after: between the two the flow is steady. */
const steady = { from: 15, to: 25 };

/**
 * One measurement from a zone's flow reports, of the seconds in which the flow is steady; from all of them when
 * the device does not tell how long it has been watering.
 */
export function eventsToFlowData(reports: readonly FlowData[]): FlowData {
  const secondsOf = (report: FlowData) => report.cycle_run_time_sec;
  const isTimed = reports.some(report => secondsOf(report) !== undefined);
  const kept = reports.filter(report => {
    const seconds = secondsOf(report) ?? -1;
    const isSteady = seconds >= steady.from && seconds <= steady.to;
    return report.cycle_volume_gal !== undefined && (isSteady || !isTimed);
  });
  const last = (values: readonly (number | undefined)[]) => Math.max(0, ...values.map(value => value ?? 0));
  return {
    ...(isTimed && { cycle_run_time_sec: last(kept.map(secondsOf)) }),
    flow_rate_gpm: average(kept.map(report => report.flow_rate_gpm ?? 0)) ?? 0,
    cycle_volume_gal: last(kept.map(report => report.cycle_volume_gal)),
  };
}

/** The least flow that a working zone has: what the most sensitive of its meters can measure. */
export function stationMinimumFlow(device: DeviceRecord, zone: Zone | number): number {
  const sensors = getZoneFlowSensors(device, zone) ?? [];
  const least = sensors.flatMap(({ model }) => flowMeters.get(model ?? '')?.min_flow_gpm ?? []);
  return least.length > 0 ? Math.min(...least) : minimumAverageFlowGpm;
}

export const meetsMinFlow = (
  device: DeviceRecord,
  zone: Zone | number,
  measured: FlowData | undefined,
): boolean => (measured?.flow_rate_gpm ?? 0) >= stationMinimumFlow(device, zone);

/** The zone watered long enough for a flow that can be relied on. */
export const isEnoughRunTime = (measured: FlowData | undefined): boolean =>
  measured !== undefined && (measured.cycle_run_time_sec ?? steady.from) >= steady.from;

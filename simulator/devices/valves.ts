import type { SimulatedDevice } from './device';

/** Tells which stations have a valve that doesn't open; none, when all is well. */
export function tellFaults(device: SimulatedDevice, stations: readonly number[]): void {
  const timestamp = device.clock.iso();
  const isWell = stations.length === 0;
  const alerts = isWell ? [] : [{ alert: 'station_fault', alert_at: timestamp, stations }];
  device.note({ station_faults: stations, alerts });
  device.say(
    isWell ? { event: 'no_fault_status', timestamp } : { event: 'fault_status', timestamp, stations },
  );
}

/** Tries the station's valve; what has changed since the last time is told. */
export function opensValve(device: SimulatedDevice, station: number): boolean {
  const { broken, status } = device.state;
  const known = status.station_faults ?? [];
  const isBroken = broken.includes(station);
  if (isBroken && !known.includes(station)) tellFaults(device, [...known, station]);
  if (!isBroken && known.includes(station))
    tellFaults(
      device,
      known.filter(one => one !== station),
    );
  return !isBroken;
}

/*
 * Draws the run time wheels and the dials of a timer at work, fed with made-up device records.
 * `running` builds such a record: a base run at station 2, with `run` spread last so that it wins,
 * and the rest of the status kept beside it.
 */
import { WateringInProgressCircle, WateringWheel } from '@/components/svg';
import type { DeviceRecord } from '@/schema/device';
import { Section } from './section';
import type { WateringStatus } from '@/schema/watering';
import { useState } from 'react';

export const RunTimes = () => (
  <Section title="Run time">
    <WateringWheel />
    <WateringWheel timeFormat="hh-mm-ss" active="seconds" hours={1} minutes={5} seconds={30} />
  </Section>
);

/**
 * Stations count from 1, so Lawn is 1 and Vegetable beds 4, matching the numbers below.
 */
const zones = ['Lawn', 'Roses', 'Hedge', 'Vegetable beds'].map((name, index) => ({
  name,
  station: index + 1,
}));
const stations = [
  { station: 1, run_time: 20 },
  { station: 2, run_time: 12 },
  { station: 3, run_time: 10 },
  { station: 4, run_time: 18 },
];

/** A timer in the middle of its run. */
const running = (id: string, run: WateringStatus = {}, rest: Partial<DeviceRecord> = {}): DeviceRecord => ({
  id,
  num_stations: zones.length,
  zones,
  ...rest,
  status: {
    ...rest.status,
    watering_status: {
      stations,
      current_station: 2,
      started_watering_station_at: new Date(Date.now() - 260_000).toISOString(),
      ...run,
    },
  },
});

/**
 * Its zones replace the plain ones, because `running` spreads `rest` after them. Its station
 * faults survive next to the watering status.
 */
const measured: Partial<DeviceRecord> = {
  device_model: 'device-model/jnv',
  is_connected: true,
  zones: zones.map(zone => ({ ...zone, flow_sensor_ids: [0] })),
  status: { station_faults: [1] },
};

/**
 * The one-station timer keeps only station 2, which has to be the default current station.
 */
const makeDevices = () => [
  running('gallery'),
  running(
    'gallery-flow',
    { current_station: 3, flow_sensor: { cycle_volume_gal: 12.44, flow_rate_gpm: 2.87 } },
    measured,
  ),
  running('gallery-pump', { pump_status: 'pump_delay', total_run_time_sec: 400 }),
  running('gallery-rain', { rain_sensor_hold: true }),
  running('gallery-one', { stations: stations.slice(1, 2) }),
];

export function WateringDials() {
  // Passed uncalled, so later renders keep the first records. Otherwise the start would be set
  // anew to 260 seconds ago on each render, and the dials would never get past 4:20.
  const [devices] = useState(makeDevices);
  return devices.map(device => (
    <Section key={device.id} title="Watering">
      <WateringInProgressCircle device={device} />
    </Section>
  ));
}

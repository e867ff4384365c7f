import type { DeviceRecord, Zone } from '@/schema/device';
import { zoneName } from '@/data/device';

/** What a station is once people begin to use it. */
export const createZone = (device: DeviceRecord, station: number): Zone => ({
  station,
  name: zoneName(device, { station }),
  num_sprinklers: 0,
  catch_cup_volumes: [],
  catch_cup_run_time: 0,
  smart_watering_enabled: false,
});

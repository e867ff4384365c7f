import type { FlowSensor } from '@/schema/device';

/** A flow meter on the market, with the figures that its readings need. Flows are in gallons per minute. */
export interface FlowMeter extends Required<Omit<FlowSensor, 'flow_sensor_id'>> {
  readonly min_flow_gpm: number;
  readonly max_flow_gpm: number;
}

const meter = (
  brand: string,
  model: string,
  [k_value, offset]: readonly [number, number],
  [min_flow_gpm, max_flow_gpm]: readonly [number, number],
): readonly [string, FlowMeter] => [model, { brand, model, k_value, offset, min_flow_gpm, max_flow_gpm }];

/** The flow meters by model. */
export const flowMeters: ReadonlyMap<string, FlowMeter> = new Map([
  meter('Rillwell', 'RW-75', [0.153, 0.31], [0.5, 25]),
  meter('Rillwell', 'RW-100', [0.261, 0.28], [1, 50]),
  meter('Rillwell', 'RW-150', [0.661, 0.24], [2, 100]),
  meter('Brookline', 'BL-1', [0.322, 0.2], [0.8, 40]),
  meter('Brookline', 'BL-2', [1.192, 0.94], [4, 160]),
]);

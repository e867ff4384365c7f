import type { FlowSensor } from '@/schema/device';
import { flowMeterFigures } from './assumptions';

/** A flow meter on the market, with the figures that its readings need. Flows are in gallons per minute. */
export interface FlowMeter extends Required<Omit<FlowSensor, 'flow_sensor_id'>> {
  readonly min_flow_gpm: number;
  readonly max_flow_gpm: number;
}

/** The flow meters by model. */
export const flowMeters: ReadonlyMap<string, FlowMeter> = new Map(
  flowMeterFigures.map(([brand, model, [k_value, offset], [min_flow_gpm, max_flow_gpm]]) => [
    model,
    { brand, model, k_value, offset, min_flow_gpm, max_flow_gpm },
  ]),
);

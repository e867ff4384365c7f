/**
 * Figures that the devices' firmware or the operator has still to confirm: until then they are ASSUMED. Those of the
 * wire formats stand with their tables in `src/lib/protocol`, marked by the same word.
 */

/** The firmware of the JNV from which on it has a mobile network of its own. */
export const firstCellularFirmware = 10;

/** The firmware of the second RK41 from which on it keeps a fixed address. */
export const firstStaticIpFirmware = 30;

type Range = readonly [from: number, to: number];

/** Flow meters on the market: brand, model, K value and offset, and the flows in gallons a minute that they measure. */
export const flowMeterFigures: readonly (readonly [string, string, readonly [number, number], Range])[] = [
  ['Rillwell', 'RW-75', [0.153, 0.31], [0.5, 25]],
  ['Rillwell', 'RW-100', [0.261, 0.28], [1, 50]],
  ['Rillwell', 'RW-150', [0.661, 0.24], [2, 100]],
  ['Brookline', 'BL-1', [0.322, 0.2], [0.8, 40]],
  ['Brookline', 'BL-2', [1.192, 0.94], [4, 160]],
];

/** What a JNV has terminals for. */
export const jnvTerminals = { pumps: 2, rainSensors: 2, flowMeters: 3 } as const;

/** How long water waits for a pump of which nobody has said anything else. */
export const jnvPumpDefaultSeconds = 15;

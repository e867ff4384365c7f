/*
 * Checks the number, drawing, map and signal helpers with figures that can be worked out by hand.
 * Most of the cases sit at an edge: a limit, a missing reading or a value that is not a number.
 */
import { apListFilter, rssiStrength } from './signal';
import {
  average,
  fourVoltBatteryMvToPercent,
  parseNumber,
  stepClamp,
  threeVoltBatteryMvToPercent,
} from './math';
import {
  cartesianToPolarDegrees,
  coneHeightAtVolume,
  coneVolumeAtHeight,
  extents,
  polarDegreesToCartesian,
} from './geometry';
import { describe, expect, it } from 'vitest';
import { getBounds, getDistance } from './geo';

describe('numbers', () => {
  // Values go to the nearest step: 100 / 60 is about 1.67, so two steps, 120. When the nearest
  // step lies past the limit, as 100 does for 99 with a limit of 98, the last step inside it
  // counts, 95.
  it.each([
    [37, 5, 0, 100, 35],
    [103, 5, 0, 100, 100],
    [-5, 5, 0, 100, 0],
    [100, 60, 0, 14_400, 120],
    [99, 5, 0, 98, 95],
  ])('%d in steps of %d from %d to %d is %d', (value, step, low, high, expected) => {
    expect(stepClamp(value, step, low, high)).toBe(expected);
  });

  // With both marks in a text the last one is the decimal mark; a lone comma is one too.
  it.each([
    ['0', 0],
    [' 1,5 gal', 1.5],
    ['-0.25', -0.25],
    ['1.250,75', 1250.75],
    ['1,250.75', 1250.75],
    ['', undefined],
    ['none', undefined],
    ['Infinity', undefined],
  ])('reads "%s" as %s', (text, expected) => expect(parseNumber(text)).toBe(expected));

  it('has no average of nothing', () => {
    expect([average([]), average([0, 3])]).toEqual([undefined, 1.5]);
  });

  it('knows a battery by its voltage', () => {
    // From 0 at 3300 and 50 at 3750, a percent is 9 mV. So 3000 gives -33, which is not raised to
    // 0, while 4400 is held at 100.
    expect([3300, 3750, 4400, 3000].map(fourVoltBatteryMvToPercent)).toEqual([0, 50, 100, -33]);
    expect([2000, 2500, 3200].map(threeVoltBatteryMvToPercent)).toEqual([0, 50, 100]);
  });
});

describe('drawings', () => {
  it.each([
    [0, 0, -2],
    [90, 2, 0],
    [180, 0, 2],
    [270, -2, 0],
  ])('finds %d° on a dial, and back', (degrees, x, y) => {
    const point = polarDegreesToCartesian(2, degrees);
    expect(point.x).toBeCloseTo(x);
    expect(point.y).toBeCloseTo(y);
    // Takes the exact figures of the table, not the computed point: at the top, an x a hair below
    // 0 could give nearly 360 instead of 0.
    expect(cartesianToPolarDegrees({ x, y })).toBeCloseTo(degrees);
  });

  it('fills a cup to the height that its volume needs', () => {
    expect(coneVolumeAtHeight(2, 3, 0)).toBe(0);
    for (const height of [0, 1, 7.5]) {
      // For height 1 the top radius is 3 + 1 / 2 = 3.5 and the volume 31.75π / 3. Back again, the
      // cube root of 27 + 15.875 is 3.5, and 2 * (3.5 - 3) is 1.
      expect(coneHeightAtVolume(2, 3, coneVolumeAtHeight(2, 3, height))).toBeCloseTo(height);
    }
    expect(
      extents([
        { x: 1, y: 5 },
        { x: -2, y: 9 },
      ]),
    ).toEqual({ min: { x: -2, y: 5 }, max: { x: 1, y: 9 } });
  });
});

describe('places', () => {
  const berlin = { latitude: 52.52, longitude: 13.405 };
  const paris = { latitude: 48.8566, longitude: 2.3522 };
  const nowhere = { latitude: Number.NaN, longitude: 0 };

  it('measures over the earth', () => {
    // A precision of -3 allows a difference of up to 500 metres.
    expect(getDistance(berlin, paris)).toBeCloseTo(877_464, -3);
    expect(getDistance(berlin, berlin)).toBe(0);
    expect(getDistance(berlin, undefined)).toBeUndefined();
    expect(getDistance(berlin, nowhere)).toBeUndefined();
  });

  it('finds the box around places that have figures', () => {
    expect(getBounds([nowhere])).toBeUndefined();
    // One NaN would turn every minimum and maximum of latitude into NaN, so such a place has to be
    // left out first.
    const bounds = getBounds([berlin, nowhere, paris]);
    expect(bounds?.min).toEqual({ latitude: 48.8566, longitude: 2.3522 });
    expect(bounds?.center.latitude).toBeCloseTo(50.688);
  });
});

describe('signals', () => {
  // The scale depends on the type: -65 is the middle for one and -77.5 for another. Readings
  // beyond either end stay at 0 or 1, and no reading gives undefined, not 0.
  it.each([
    ['flood_sensor', -65, 0.5],
    ['sprinkler_timer', 58, 1],
    ['sprinkler_timer', -120, 0],
    ['bridge', -77.5, 0.5],
    ['wifi', Number.NaN, undefined],
    ['flood_sensor', undefined, undefined],
  ] as const)('%s at %s dBm has the strength %s', (type, rssi, expected) => {
    expect(rssiStrength(type, rssi)).toBe(expected);
  });

  it('offers each network once, the strongest first', () => {
    const [near, far, open, other] = [
      { ssid: 'Home', sec_type: 'wpa2', rssi: -40 },
      { ssid: 'Home', sec_type: 'wpa2', rssi: -70 },
      { ssid: 'Home', sec_type: 'open', rssi: -60 },
      { ssid: 'Next door', sec_type: 'wpa2', rssi: 30 },
    ];
    // `far` comes both before and after `near`, so the stronger one must win whatever the order.
    // `open` stays, as it shares the name but not the security type.
    expect(apListFilter([far, near, far, open, other])).toEqual([other, near, open]);
  });
});

/*
 * Pins down how label codes are read and which timer's Wi-Fi is chosen. Labels are written as
 * spaced hex and turned into the base64 that the parser takes.
 */
import { expect, it, vi } from 'vitest';
import { nearestSsid } from '@/lib/tcp/own-wifi';
import { parseDevices } from './label';

const labelOf = (hex: string) => Buffer.from(hex.replaceAll(' ', ''), 'hex').toString('base64');
const sensor = { device_model: 'device-model/wd1', mac_address: '0a1b2ca1b2c3' };
const hub = { device_model: 'device-model/tl1g2', mac_address: '0a1b2c000fff' };

// Unknown kinds are skipped and repeated devices kept. In the fourth label the last entry has
// three of its five bytes, so it is dropped.
it.each([
  ['07 002a a1b2c3', [sensor]],
  ['ff 002a a1b2c3', [sensor]],
  ['00 0029 000fff 002a a1b2c3 002a a1b2c3', [hub, sensor, sensor]],
  ['00 7777 000001 002a a1b2c3 002a a1', [sensor]],
  ['00 7777 000001', undefined],
  ['07 002a a1b2', undefined],
  ['', undefined],
])('the label %s lists its devices', (hex, devices) => {
  expect(parseDevices(labelOf(hex))).toEqual(devices);
});

it('any other code lists none', () => {
  vi.spyOn(console, 'log').mockReturnValue();
  for (const text of ['https://tavlo.test/help', 'WIFI:S:Garden;;', '✿'])
    expect(parseDevices(text)).toBeUndefined();
});

it('the phone joins the nearest timer', () => {
  const networks = [
    { SSID: 'My Tavlo-1', level: -20 },
    { SSID: 'Tavlo-5E0001', level: -70 },
    { SSID: 'Tavlo-5E0002', level: -48 },
    { SSID: 'Tavlo-5E0003', level: -48 },
  ];
  // The strongest network has another kind of name and doesn't count; of the two at -48 the first
  // wins.
  expect(nearestSsid(networks)).toBe('Tavlo-5E0002');
  expect(() => nearestSsid(networks.slice(0, 1))).toThrow('No timer matching ssid');
});

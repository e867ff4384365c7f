/*
 * Checks how a device's zones are ordered, changed and filled in, and what is left of a device
 * before it is sent to the cloud. The zone tests share one timer whose zones are out of order, so
 * that sorting shows in every result. The cloud tests pass whole devices through `sanitizeDevice`
 * and compare all that comes out.
 */
import type { DeviceRecord, Zone } from '@/schema/device';
import { describe, expect, it } from 'vitest';
import { deviceZonesDefault, sanitizeDevice, updateZone, updateZones } from './sprinkler-timer';

const timer = { id: 'd', zones: [{ station: 3 }, { station: 1, name: 'Lawn' }, { station: 2 }] };
const rename = (zone: Zone): Zone => ({ ...zone, name: 'Roses' });

describe('zones of a device', () => {
  it('stay in the order of their stations, whichever one changes', () => {
    expect(updateZones(timer, zone => zone).zones.map(zone => zone.station)).toEqual([1, 2, 3]);
    // Station 2 comes last in the timer but second in the result; the undefined at the end is
    // station 3, which has no name.
    expect(updateZone(timer, 2, rename).zones.map(zone => zone.name)).toEqual(['Lawn', 'Roses', undefined]);
    expect(updateZone(timer, { name: 'Lawn' }, rename).zones[0]?.name).toBe('Roses');
    // A query that matches nothing yields no station, and no zone equals that, so the change is
    // made to none.
    expect(updateZone(timer, { name: 'Gone' }, rename).zones.some(zone => zone.name === 'Roses')).toBe(false);
  });

  it.each([
    [{ num_stations: 1 }, [{ station: 1 }]],
    [{ num_stations: 1, zones: [{ station: 1, name: 'Lawn' }] }, [{ station: 1, name: 'Lawn' }]],
    [{ num_stations: 6, zones: [] }, []],
  ])('of %j are %j', (device, zones) => {
    expect(deviceZonesDefault(device)).toEqual(zones);
  });
});

describe('a device on its way to the cloud', () => {
  // The cast lets the cases hold what the type forbids, such as a station given as text.
  const sent = (device: unknown) => sanitizeDevice(device as DeviceRecord);

  it.each([
    [
      'no status',
      { id: 'd', status: null, location: undefined, zones: undefined, mesh_id: null },
      { id: 'd', mesh_id: null },
    ],
    [
      'keys that the cloud writes itself, at every level',
      {
        id: 'd',
        updated_at: 'now',
        user: { first_name: 'Ann' },
        battery: { mv: 3, created_at: 'then' },
        status: { rssi: -60, updated_at: 'now', watering_status: { program: 'a', updated_at: 'now' } },
      },
      { id: 'd', battery: { mv: 3 }, status: { rssi: -60, watering_status: { program: 'a' } } },
    ],
    [
      'malformed zones',
      {
        id: 'd',
        zones: [
          { station: '2', name: 'Text station' },
          { station: 1, name: null, image_url: 5, image_data: 'photo', soil_type: 'clay' },
          { station: 2, name: 'Lawn', geometry: { type: 'circle', radius: 4.5, angle: null } },
          { station: 3, geometry: { width: 2 } },
        ],
      },
      {
        id: 'd',
        zones: [
          { station: 1, image_data: 'photo', soil_type: 'clay' },
          { station: 2, name: 'Lawn', geometry: { type: 'circle', radius: 4.5 } },
          { station: 3 },
        ],
      },
    ],
  ])('leaves out %s', (_what, device, expected) => {
    // The strict comparison tells a key set to undefined from a missing one, so `location:
    // undefined` has to be gone altogether.
    expect(sent(device)).toStrictEqual(expected);
  });

  it('keeps what only a newer app knows', () => {
    // Neither the type "ring" nor the key `hole` is known here. Only known measures are checked
    // for being numbers, so `hole` passes through untouched.
    const device = { id: 'd', zones: [{ station: 1, geometry: { type: 'ring', radius: 2, hole: 1 } }] };
    expect(sent(device)).toEqual(device);
  });
});

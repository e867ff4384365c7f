import { describe, expect, it } from 'vitest';
import { deviceIsa, deviceModelToType, identify } from './device-models';
import { devices, getDeviceAttr } from './device-types';
import { hardwareCodes } from './hardware-codes';

describe('which model a device is', () => {
  it.each(hardwareCodes)('%s is a %s', (code, model) => {
    expect(identify({ hardware_version: `${code}-0001` })).toBe(model);
    expect(
      identify({ hardware_version: `X_${code.toUpperCase()}_0001`, device_model: 'device-model/pdg' }),
    ).toBe(model);
    expect(identify({ hardware_version: code })).toBeUndefined();
    const family = identify({ type: deviceModelToType(model) });
    expect(family !== undefined && deviceIsa({ hardware_version: `${code}-0001` }, family)).toBe(true);
  });

  it.each([
    [{ hardware_version: 'NEW-1', device_model: 'device-model/wd1', type: 'bridge' }, 'device-model/wd1'],
    [{ device_model: 'device-model/unheard-of', type: 'bridge' }, 'device-model/bridge'],
    [{ type: 'flood_sensor' }, 'device-model/flood-sensor'],
    [{}, undefined],
    [undefined, undefined],
  ] as const)('%j is a %s', (device, model) => {
    expect(identify(device)).toBe(model);
    expect(deviceIsa(device, 'device-model/device')).toBe(model !== undefined);
  });
});

describe('what a device is', () => {
  const a = (hardware: string, firmware_version = '0050') => ({
    hardware_version: `${hardware}-1`,
    firmware_version,
  });

  it.each([
    [a('DP41'), 'comm-model/ble-mesh', true],
    [a('DP41G2'), 'device-model/dp41', false],
    [a('DP52A'), 'device-model/dp5x', true],
    [a('DP51A'), 'device-feature/single-zone-timer', true],
    [a('RK41'), 'comm-model/wifi', true],
    [a('RK41'), 'comm-model/wifi-json', true],
    [a('RK41G2'), 'comm-model/wifi-json', false],
    [a('TL1'), 'device-feature/uses-mesh', true],
    [a('TL1'), 'comm-model/ble-mesh', false],
    [a('PDG'), 'device-feature/has-flow-sensor', true],
    [a('JNV'), 'comm-model/cellular', true],
    [a('JNV', '0009'), 'comm-model/cellular', false],
    [a('RK41G2'), 'device-feature/static-ip-firmware-broken', false],
    [a('RK41G2H', '0029'), 'device-feature/static-ip-firmware-broken', true],
  ] as const)('%j isa %s: %s', (device, keyword, answer) => {
    expect(deviceIsa(device, keyword)).toBe(answer);
  });

  it('has a picture of every model, and a hardware version that names it', () => {
    expect(getDeviceAttr('device-model/dp54a', 'image')).toBe('hose-timer-4');
    expect(getDeviceAttr('device-model/unheard-of', 'image')).toBeUndefined();
    for (const [, model] of hardwareCodes) {
      expect(identify({ hardware_version: getDeviceAttr(model, 'hardware-version') })).toBe(model);
    }
    const codes = [...devices.values()].flatMap(row => row['label-code'] ?? []);
    expect(new Set(codes).size).toBe(codes.length);
  });
});

/*
 * Checks how a device record comes to a model and what follows from it. The first test takes its
 * rows from the cards, so a new card is tested without a new row; the tables spell out chosen
 * cases. The last block checks the cards themselves, since identify and modelByCode take the first
 * match and a shared code would hide a model.
 */
import { describe, expect, it } from 'vitest';
import { deviceIsa, deviceModelToType, identify, isa } from './device-models';
import { cards } from './cards';
import { deviceModels } from './device-hierarchy';
import { getDeviceAttr } from './device-types';

const codes = deviceModels.flatMap(model => cards[model].codes.map(code => [code, model] as const));

describe('which model a device is', () => {
  it.each(codes)('%s is a %s', (code, model) => {
    expect(identify({ hardware_version: `${code}-0001` })).toBe(model);
    // The pattern ignores case and is not tied to the start, so X_ before the code does no harm.
    // The hardware wins over the model noted in device_model.
    expect(
      identify({ hardware_version: `X_${code.toUpperCase()}_0001`, device_model: 'device-model/pdg' }),
    ).toBe(model);
    // A code counts only with - or _ after it, and no other field is left to fall back on.
    expect(identify({ hardware_version: code })).toBeUndefined();
    const family = identify({ type: deviceModelToType(model) });
    expect(family !== undefined && isa(model, family)).toBe(true);
  });

  // NEW-1 fits no code, so the noted model decides; a noted model outside the hierarchy gives way
  // to the type.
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

  // The JNV and RK41G2 rows need a cellular threshold from 10 to 50 and a static-IP one from 30 to
  // 50: 0050 must not fall below either, while 0009 and 0029 must.
  it.each([
    [a('DP41'), 'comm-model/ble-mesh', true],
    [a('DP41'), 'device-feature/notices-stuck-valve', true],
    [a('DP41A'), 'device-feature/notices-stuck-valve', false],
    [a('DP52A'), 'device-feature/basic-programs', true],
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

  it.each([
    ['device-model/dp54a', 'hose-timer-4', 'DP54A-0000'],
    ['device-model/dp5x', 'hose-timer-1', 'DP51-0000'],
    ['device-model/unheard-of', undefined, undefined],
  ])('%s looks like %s, and passes for %s', (model, picture, hardware) => {
    expect(getDeviceAttr(model, 'image')).toBe(picture);
    expect(getDeviceAttr(model, 'hardware-version')).toBe(hardware);
  });
});

describe('no two cards say the same of themselves', () => {
  const all = Object.values(cards);
  const free = Math.max(...all.map(({ advertises = 0 }) => advertises)) + 1;
  // Cards without a number add nothing to the list, so several may lack one.
  it.each([
    ['codes', all.flatMap((card): readonly string[] => card.codes), 'Give each model codes of its own'],
    ['advertises', all.flatMap(({ advertises }) => advertises ?? []), `The next free number is ${free}`],
    ['label', all.flatMap(({ label }) => label ?? []), 'Write undefined where no label has a number'],
  ])('%s', (_line, said, whatToDo) => {
    expect(said, whatToDo).toEqual([...new Set<string | number>(said)]);
  });

  it('and no code ends like another one, which would be found in its place', () => {
    // A pattern finds its code anywhere before a separator, so p41 would also match DP41-1. DP41
    // and DP41A don't clash: in DP41A-1 an A stands where the separator must.
    const clashes = codes.filter(([code]) => codes.some(([other]) => other !== code && other.endsWith(code)));
    expect(clashes).toEqual([]);
  });

  it('a device without a number of its own has a Wi-Fi of its own to be found by', () => {
    const silent = deviceModels.filter(model => cards[model].advertises === undefined);
    expect(silent.filter(model => !isa(model, 'comm-model/wifi-json'))).toEqual([]);
  });
});

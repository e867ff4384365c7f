import { askForStations, setWiredStations, stationsOf, zoneConnect } from './zone-connect';
import { expect, it, vi } from 'vitest';
import { read, write } from '@/db/core';
import { getDeviceInfo } from '@/data/socket/writer';

vi.mock('@/data/socket/writer');

it('a zone keeps all that is known of it, also when it was taken out by mistake', () => {
  const zones = [{ station: 1, name: 'Roses', pump_ids: [0] }, { station: 3 }];
  write('onboarding', { 'current-device': { zones } });
  setWiredStations([3]);
  setWiredStations([3, 2, 1]);
  expect(read('onboarding.current-device.zones')).toEqual([zones[0], { station: 2 }, zones[1]]);
});

it('a hose timer that hasn’t told how many outlets it has keeps its zones', () => {
  const zones = [{ station: 1, name: 'Roses' }];
  write('onboarding', { 'current-device': { hardware_version: 'DP52-0001', zones } });
  void zoneConnect.start(new AbortController().signal);
  expect(read('onboarding.current-device.zones')).toEqual(zones);
});

it('a controller that says 0 first, and the rest late, gets its list of zones, and those it finds while people choose', async () => {
  vi.useFakeTimers();
  write('onboarding', { 'current-device': { id: 'c', num_stations: 0 } });
  const answers = [0, 3];
  const tell = (num_stations: number) => write('records.devices', { c: { id: 'c', num_stations } });
  const answer = () => tell(answers.shift() ?? 0);
  vi.mocked(getDeviceInfo).mockImplementation(async () => void setTimeout(answer, 2_000));
  const visit = new AbortController();
  const asked = askForStations(visit.signal);
  await vi.advanceTimersByTimeAsync(20_000);
  await asked;
  vi.useRealTimers();
  const shown = () => stationsOf(read('onboarding.current-device') ?? {}).length;
  expect(shown()).toBe(3);
  expect(getDeviceInfo).toHaveBeenCalledTimes(2);
  tell(6);
  expect(shown()).toBe(6);
  visit.abort();
  tell(8);
  expect(shown()).toBe(6);
});

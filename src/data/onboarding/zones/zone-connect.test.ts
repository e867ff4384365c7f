import { expect, it } from 'vitest';
import { read, write } from '@/db/core';
import { setWiredStations } from './zone-connect';

it('a zone keeps all that is known of it, also when it was taken out by mistake', () => {
  const zones = [{ station: 1, name: 'Roses', pump_ids: [0] }, { station: 3 }];
  write('onboarding', { 'current-device': { zones } });
  setWiredStations([3]);
  setWiredStations([3, 2, 1]);
  expect(read('onboarding.current-device.zones')).toEqual([zones[0], { station: 2 }, zones[1]]);
});

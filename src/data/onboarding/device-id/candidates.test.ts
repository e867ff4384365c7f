/*
 * Checks that every model in a product can be found by its Bluetooth advertisement. Each simulated
 * device is unboxed once and its advertisement parsed into a record; the tests then only filter
 * this shared list with the app's own candidate check.
 */
import { expect, it, vi } from 'vitest';
import { Simulator } from '@simulator/simulator';
import { advertisementOf } from '@simulator/bluetooth/advertisement';
import { buildTavloDevice } from '@/lib/ble/peripheral';
import { isCandidate } from './candidates';
import { models } from '@simulator/devices/models';
import { products } from '@/models/onboarding';
import { unbox } from '@simulator/devices/boxes';

vi.spyOn(console, 'log').mockReturnValue();

/** What a phone makes of each device in the shop that it stands beside. */
const simulator = new Simulator('http://garden.test');
/**
 * A device without an advertisement, or with one that can't be parsed, adds nothing to the list.
 */
const heard = Object.keys(models).flatMap(name => {
  const { state } = unbox(simulator, name as keyof typeof models);
  const bytes = advertisementOf(state, false);
  return (bytes && buildTavloDevice({ id: name, name: undefined, rssi: -60, bytes })) ?? [];
});

it.each(products.flatMap(({ name, models: parts }) => parts.map(part => [name, part] as const)))(
  'who sets up a %s finds a new %s',
  (_name, model) => {
    const found = heard.filter(record => isCandidate(record, model));
    expect(found, 'Put one into "models" of simulator/devices/boxes.ts').not.toEqual([]);
  },
);

/*
 * Drives the form of a device's settings from edit to cloud, with a simulated cloud at the other
 * end. Before each test a device is fetched and opened in the form. Edits are then written to the
 * form's data, and a save is judged by the PUT requests, the cloud's tables and the app's own
 * records. Some tests change the cloud behind the app's back, to see that a save doesn't undo what
 * others have done.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { changeAddress, deviceDetailForm } from '@/data/device-form';
import { read, write } from '@/db/core';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const id = 'front_garden';
const data = 'forms.device-detail.data';
const saves = () => simulator.requests.filter(({ method }) => method === 'PUT');

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await fetch('device', id);
  deviceDetailForm.open(read(['records', 'devices', id])!);
});

it('saves nothing that only the device or white space has changed', async () => {
  write(`${data}.name`, ' Front garden ');
  // Written to the record and not to the form: it stands for news from the device, which is no
  // edit.
  write(['records', 'devices', id, 'status'], { run_mode: 'auto', rain_delay: 24 });
  await deviceDetailForm.save();
  expect(saves()).toEqual([]);
});

it('sends of the status only the run mode, and a photo once', async () => {
  write(`${data}.status.run_mode`, 'off');
  write(`${data}.image_data`, '/9j/');
  await deviceDetailForm.save();
  await deviceDetailForm.save();
  // The second save finds nothing left to send.
  expect(saves()).toHaveLength(1);
  expect(saves()[0]?.body).toMatchObject({ device: { status: { run_mode: 'off' }, image_data: '/9j/' } });
  expect(read(['records', 'device-images', id, 'device-image'])).toMatchObject({ image_data: '/9j/' });
});

it('leaves no device without a name', async () => {
  // White space is trimmed away first, and the empty name then gives way to the default one, in
  // the cloud as well as in the form.
  write(`${data}.name`, ' ');
  await deviceDetailForm.save();
  expect(simulator.tables.devices.find(id)?.name).toBe('RK42 - 000001');
  expect(read(`${data}.name`)).toBe('RK42 - 000001');
});

it('switches nothing on again that somebody has switched off meanwhile', async () => {
  // Only the cloud knows of this. The form and the app's record still agree on the old run mode,
  // so none is sent along with the name.
  simulator.tables.devices.merge(id, { status: { run_mode: 'off' } });
  write(`${data}.name`, 'Front yard');
  await deviceDetailForm.save();
  expect(simulator.tables.devices.find(id)).toMatchObject({
    name: 'Front yard',
    status: { run_mode: 'off' },
  });
});

it('keeps the edits when the cloud refuses them', async () => {
  simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'answers', status: 422 });
  write(`${data}.name`, 'Orchard');
  // Not awaited yet: the save stays pending until the question about the failure is answered.
  const saved = deviceDetailForm.save();
  await vi.waitFor(() => expect(read('common.modal-stack')?.[0]).toBe('save-failed'));
  decideOnFailedSave(false);
  await saved;
  expect([read(`${data}.name`), read(['records', 'devices', id, 'name'])]).toEqual([
    'Orchard',
    'Front garden',
  ]);
});

describe('the weather of a device', () => {
  const pin = (longitude: number) => ({ type: 'Point', coordinates: [longitude, 52.5] }) as const;
  const inCloud = () => simulator.tables.devices.find(id);
  const ojai = { country: 'US', postal_code: '93023' };

  beforeEach(async () => {
    simulator.tables.devices.merge(id, { location: pin(13) });
    await fetch('device', id);
  });

  // A postal code is enough to give up the old pin for null; a city alone leaves the pin in place.
  it.each([
    ['goes by a new address', [ojai], null],
    ['stays where it is until the address is known', [{ country: 'US', city: 'Ojai' }], pin(13)],
  ])('%s', async (_what, addresses, location) => {
    for (const address of addresses) changeAddress(id, address);
    await deviceDetailForm.save();
    expect(inCloud()).toMatchObject({ address: addresses.at(-1), location });
  });

  it('stays where it is for who takes the new address back', async () => {
    const { address = {} } = read(['records', 'devices', id])!;
    changeAddress(id, ojai);
    // Each change starts from the record and not from the edit before it, so the old address comes
    // back together with its pin.
    changeAddress(id, address);
    await deviceDetailForm.save();
    expect(inCloud()).toMatchObject({ address, location: pin(13) });
  });

  it('goes by a pin that somebody has set before an older address could be sent', async () => {
    const connect = simulator.faults.add({ path: '/api/devices/*', fault: 'dropsConnection' });
    changeAddress(id, ojai);
    const saved = deviceDetailForm.save();
    await vi.waitFor(() => expect(read('common.modal-stack')?.[0]).toBe('save-failed'), 20_000);
    decideOnFailedSave(false);
    await saved;
    connect();
    // Set in the cloud after the edit: the second save brings the new address but must not reset
    // this pin to null.
    simulator.tables.devices.merge(id, { location: pin(14) });
    await deviceDetailForm.save();
    expect(inCloud()).toMatchObject({ address: ojai, location: pin(14) });
  });
});

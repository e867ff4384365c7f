/*
 * Runs `saveDeviceDetail` from an edit in the form's data through to the PUT requests that a
 * simulated cloud receives. Before each test the simulator and the app start afresh and the form
 * opens on the device just fetched, so a test writes just what it changes. `saves` collects what
 * was sent, and `done` shows whether the save went on to its success step.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { deviceDetailForm, saveDeviceDetail } from './edit';
import { read, write } from '@/db/core';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';
import { startApp } from '@/data/testing';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const id = 'front_garden';
const data = 'forms.device-detail.data';
const saves = () => simulator.requests.filter(({ method }) => method === 'PUT');
const done = vi.fn<() => void>();

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  done.mockReset();
  simulator.reset();
  await startApp(simulator);
  await fetch('device', id);
  deviceDetailForm.open(read(['records', 'devices', id])!);
});

it('saves nothing that only the device or white space has changed', async () => {
  write(`${data}.name`, ' Front garden ');
  // This changes the stored record behind the open form, not the form's own data.
  write(['records', 'devices', id, 'status'], { run_mode: 'auto', rain_delay: 24 });
  await saveDeviceDetail(done);
  expect([saves(), done.mock.calls]).toEqual([[], []]);
});

it('sends of the status only the run mode, and a photo once', async () => {
  write(`${data}.status.run_mode`, 'off');
  write('forms.device-detail.state.image_data', '/9j/');
  await saveDeviceDetail(done);
  // The first call moved the photo out of the form's state, so this one finds neither photo nor
  // edit and returns before `done`.
  await saveDeviceDetail(done);
  expect(saves()).toHaveLength(1);
  expect(saves()[0]?.body).toMatchObject({ device: { status: { run_mode: 'off' }, image_data: '/9j/' } });
  expect(read(['records', 'device-images', id, 'device-image'])).toMatchObject({ image_data: '/9j/' });
  expect(done).toHaveBeenCalledOnce();
});

it('keeps the edits when the cloud refuses them', async () => {
  simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'answers', status: 422 });
  write(`${data}.name`, 'Orchard');
  // Not awaited yet: the save waits for the modal's answer, which is given two lines on, so
  // awaiting it here would hang.
  const saved = saveDeviceDetail(done);
  await vi.waitFor(() => expect(read('common.modal-stack')?.[0]).toBe('save-failed'));
  decideOnFailedSave(false);
  await saved;
  expect([read(`${data}.name`), read(['records', 'devices', id, 'name'])]).toEqual([
    'Orchard',
    'Front garden',
  ]);
  expect(done).not.toHaveBeenCalled();
});

/*
 * Plays through the sharing of devices from both sides, by signing in as one person after another
 * at the same simulated cloud. What one account does there, such as making a code, is what the
 * next one finds. The tests read the result as a list of names and codes, made by the same
 * functions that the app has for it. Faults in the simulator stand for a cloud that refuses, fails
 * or loses its answer.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { generateAccessCode, letIn } from './codes';
import { nameOfHolder, revokeAccess, shareValve, sharedWith } from './people';
import { fetch } from '@/data/fetch';
import { openStore } from '@/platform/key-value';
import { read } from '@/db/core';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const guest = { level: 'guest', withValve: false } as const;
const log = vi.spyOn(console, 'log');

beforeEach(() => {
  // The reset also takes away the silent return value, so that has to be set again after it.
  log.mockReset().mockReturnValue();
  simulator.reset();
});

async function signIn(email: string): Promise<void> {
  await startApp(simulator, email);
  for (const id of ['front_garden', 'back_garden']) {
    await fetch('device', id);
    await fetch('device_authorizations', id);
  }
}

/**
 * Shows a name where there is one and otherwise the code. A device without a record gives a text,
 * to tell it from a device whose list is empty.
 */
const listed = (id: string) => {
  const device = read(['records', 'devices', id]);
  if (device === undefined) return 'no such device';
  return sharedWith(device).map(one => nameOfHolder(one) ?? one.authorization_code);
};

it('shows the people and codes of a device on its own page, to those who manage it', async () => {
  await signIn('demo@tavlo.test');
  const code = await generateAccessCode({ device_id: 'back_garden', ...guest });
  // generateAccessCode doesn't wait for the new list that it asks for, so this has to poll.
  await vi.waitFor(() => expect(listed('back_garden')).toEqual(['Toni Wells', code]));
  expect(listed('front_garden')).toEqual(['Toni Wells', 'Kim Park']);
  const { get, keys } = openStore('devices.back_garden');
  const kept = keys().filter(key => key.startsWith('device_authorizations'));
  expect(kept).toHaveLength(3);
  // The code may be on the screen, but must not be readable in storage or in the log.
  expect(kept.map(get).join()).not.toContain(code);
  expect(JSON.stringify(log.mock.calls)).not.toContain(code);

  await signIn('keeper@tavlo.test');
  // The keeper's own entry is missing here, because sharedWith leaves out the owner and whoever is
  // signed in.
  expect(listed('back_garden')).toEqual([code]);
  await signIn('kim@tavlo.test');
  // Kim has the front garden without managing it, which gives an empty list; the back garden isn't
  // there at all.
  expect([listed('front_garden'), listed('back_garden')]).toEqual([[], 'no such device']);
});

it('makes a code for whoever has no device yet, of which the cloud’s answer names none', async () => {
  await signIn('new@tavlo.test');
  // generateAccessCode reads nothing but authorization_code from the answer, so a device_id of
  // null doesn't make it reject.
  const change = (answer: unknown) => ({ ...(answer as object), device_id: null });
  simulator.faults.add({ path: '/api/device_authorizations', fault: 'answersNonsense', change });
  expect(await generateAccessCode()).toHaveLength(6);
});

it('lets people in by a code of their own, and says when it doesn’t work', async () => {
  await signIn('new@tavlo.test');
  const code = await generateAccessCode();
  await signIn('demo@tavlo.test');
  const enter = (typed: string) => letIn(typed, { device_id: 'back_garden', ...guest });
  const heal = simulator.faults.add({ path: '/api/device_authorizations', fault: 'answers', status: 503 });
  expect(await enter(code)).toBe('no-answer');
  heal();
  expect(await enter('ZZZZZZ')).toBe('code-refused');
  // Kept from before the spy, which would otherwise call itself.
  const ask = globalThis.fetch;
  const lost = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    await ask(...request);
    throw new Error('The answer gets lost');
  });
  // The cloud has taken the code here, but the phone doesn't hear of it. letIn remembers the
  // attempt together with who had access before.
  expect(await enter(code)).toBe('no-answer');
  lost.mockRestore();
  // The used code is now refused, in small letters and in capitals. As letIn compares codes in
  // capitals, it finds the attempt again, sees a holder who wasn't known before and counts that as
  // success.
  expect(await enter(code.toLowerCase())).toBeUndefined();
  expect(listed('back_garden')).toEqual(['Toni Wells', 'Sam Young']);
});

it('changes and ends somebody’s access only when the cloud does', async () => {
  await signIn('demo@tavlo.test');
  const path = '/api/device_authorizations/front_garden_neighbour';
  const kim = () => read(['records', 'device_authorizations', 'front_garden_neighbour'])!;
  // Another manager has changed it meanwhile.
  const abilities = { manage_users: true, control_device: true };
  // Changed in the cloud after the phone has fetched its copy. shareValve has to start from the
  // newest record, or it would take manage_users away again.
  simulator.tables.device_authorizations.merge('front_garden_neighbour', { abilities });
  const heal = simulator.faults.add({ path, fault: 'answers', status: 503 });
  // Both reject while the cloud fails, and the phone's own record has to stay as it was.
  await expect(shareValve(kim(), true)).rejects.toThrow();
  await expect(revokeAccess(kim())).rejects.toThrow();
  expect(listed('front_garden')).toContain('Kim Park');
  expect(kim().abilities?.control_derovive).not.toBe(true);
  heal();
  await shareValve(kim(), true);
  expect(kim().abilities).toEqual({ ...abilities, control_derovive: true });
  await revokeAccess(kim());
  expect(listed('front_garden')).toEqual(['Toni Wells']);
});

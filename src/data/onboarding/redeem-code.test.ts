/*
 * Redeems sharing codes against a simulated cloud and breaks the first try in different ways, so
 * that the second has to rely on what redeemCode remembered. The first test expects the device to
 * open after all. The second expects a refusal when the devices known to the phone are too few to
 * tell which one is new.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { fetch } from '@/data/fetch';
import { person } from '@simulator/testing';
import { redeemCode } from './redeem-code';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

type Fault = Parameters<typeof simulator.faults.add>[0];

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
});

async function newCode(): Promise<string> {
  const device_authorization = { device_id: 'front_garden', abilities: { control_device: true } };
  const { answer } = await person(simulator, 'demo@tavlo.test').ask('POST device_authorizations', {
    device_authorization,
  });
  return (answer as { authorization_code: string }).authorization_code;
}

it.each<[string, Fault | undefined]>([
  ['the device could not be loaded', { path: '/api/devices/front_garden', fault: 'answers', status: 503 }],
  ['the answer got lost', undefined],
])('opens the device at the second try when %s', async (_case, fault) => {
  const code = await newCode();
  await startApp(simulator, 'new@tavlo.test');
  if (fault) simulator.faults.add(fault);
  else {
    // The cloud takes the code, and then says nothing of it.
    const { device_authorizations: access } = simulator.tables;
    const merge = access.merge.bind(access);
    // The real merge runs first, so the code is used up before the error hides that; a second try
    // can then only find the device by comparing lists.
    vi.spyOn(access, 'merge').mockImplementationOnce((...change) => {
      merge(...change);
      throw new Error('The answer gets lost');
    });
  }
  expect(await redeemCode(code)).toEqual({ problem: 'no-answer' });
  simulator.faults.clear();
  // Lower case still matches the remembered attempt, since redeemCode upper-cases the code before
  // comparing.
  expect(await redeemCode(code.toLowerCase())).toMatchObject({ device: { id: 'front_garden' } });
  // Success has cleared the remembered attempt, so now the refusal stands.
  expect(await redeemCode(code)).toEqual({ problem: 'code-refused' });
});

it('opens no other garden of somebody who looks after more than the phone has loaded', async () => {
  await startApp(simulator, 'keeper@tavlo.test');
  // The attempt notes just these loaded devices as known, so others already in use look new later.
  await fetch('devices', { page: 1, 'per-page': 2 });
  simulator.faults.add({ path: '/api/device_authorizations', fault: 'dropsConnection' });
  expect(await redeemCode('ABC123')).toEqual({ problem: 'no-answer' });
  simulator.faults.clear();
  expect(await redeemCode('ABC123')).toEqual({ problem: 'code-refused' });
});

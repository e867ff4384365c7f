/*
 * Checks how a set-up moves from step to step: which step follows, which instructions come first,
 * when the signals of steps and passes fire, and how the dialog between steps handles success,
 * failure and giving up. Each test runs within a fresh pass, because betweenSteps shows no dialog
 * and goes on to nothing without one.
 */
import { type Step, nextStep, setSteps, stepAfter } from './runner';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { beginPass, endPass, stepSignal } from './pass';
import { clear, read, write } from '@/db/core';
import type { Onboarding } from '@/schema/onboarding';
import { betweenSteps } from './progress';
import { instructionsFor } from './preinstruction';
import { isaFlow } from '@/models/onboarding';

vi.mock('@/lib/navigation');

/**
 * Derives everything from one onboarding value, so both lookups can be tested without touching the
 * store.
 */
const situation = (onboarding: Onboarding) => ({
  device: onboarding['current-device'],
  flowIsa: (flow: NonNullable<Onboarding['flow']>) => isaFlow(onboarding.flow, flow),
  onboarding,
});

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  beginPass({ flow: 'onboarding/rk42-flow' });
});
// Also stops the watch on the session's user that beginPass set up.
afterEach(endPass);

it('passes over the steps that do not concern a device', () => {
  const start = () => {};
  const table: readonly Step[] = [
    { id: 'setup-onboarding', start },
    { id: 'device-id', applies: ({ flowIsa }) => flowIsa('onboarding/jnv-flow'), start },
    { id: 'finish-setup', start },
  ];
  const rk42 = situation({ flow: 'onboarding/rk42-flow' });
  const jnv = situation({ flow: 'onboarding/jnv-wifi-flow' });
  // After setup-onboarding, rk42 skips device-id and gets finish-setup, while jnv-wifi-flow counts
  // as a jnv-flow and gets device-id. Nothing follows the last step, nor one that the table lacks.
  expect(
    [
      [undefined, rk42],
      ['setup-onboarding', rk42],
      ['setup-onboarding', jnv],
      ['finish-setup', rk42],
      ['zone-test', rk42],
    ].map(([after, about]) => stepAfter(table, after as Step['id'] | undefined, about as typeof rk42)?.id),
  ).toEqual(['setup-onboarding', 'finish-setup', 'device-id', undefined, undefined]);
});

// Columns are the flow, the current model, the models already done and the expected route. A
// finished hub doesn't stop the question before the first sensor; a finished sensor does.
it.each([
  ['onboarding/rk42-flow', undefined, [], undefined],
  ['onboarding/pdg-flow', undefined, [], 'onboarding.preinstruction.pdg.setup-cellular'],
  ['onboarding/jnv-flow', undefined, [], 'onboarding.preinstruction.jnv.ask-cellular'],
  ['onboarding/jnv-cellular-flow', undefined, [], undefined],
  ['onboarding/flood-sensor-flow', undefined, [], 'onboarding.preinstruction.fs-preinstruction'],
  ['onboarding/flood-sensor-flow', 'wd1', ['tl1g2'], 'onboarding.preinstruction.fs-link-sensors'],
  ['onboarding/flood-sensor-flow', 'wd1', ['tl1g2', 'wd1'], undefined],
  ['onboarding/flood-sensor-flow', 'tl1g2', ['wd1'], undefined],
] as const)('has the right instructions in %s for %s after %s', (flow, model, done, route) => {
  const deviceOf = (name: string) => ({ device_model: `device-model/${name}` });
  const onboarding: Onboarding = {
    flow,
    'current-device': model === undefined ? undefined : deviceOf(model),
    'devices-onboarded': done.map(deviceOf),
  };
  expect(instructionsFor(situation(onboarding))).toBe(route);
});

it('ends the work of a step with the step, and a pass with the session', async () => {
  const signals: AbortSignal[] = [];
  const start = (signal: AbortSignal) => void signals.push(signal);
  setSteps([
    { id: 'device-id', start },
    { id: 'network-connect', start: signal => (start(signal), 'done') },
    { id: 'device-name', start },
  ]);
  await nextStep();
  await nextStep('device-id');
  expect(signals.map(({ aborted }) => aborted)).toEqual([true, true, false]);
  // Another user id sets off the watch from beginPass, which ends the pass and aborts the last
  // step's signal too.
  write('common.session.user_id', 'somebody else');
  expect([read('onboarding'), signals.at(-1)?.aborted, stepSignal().aborted]).toEqual([
    undefined,
    true,
    true,
  ]);
  await nextStep('device-id');
  expect(signals).toHaveLength(3);
  clear('common.session');
});

it('goes on once after work between two steps, however often it was asked for, and tells when it fails', async () => {
  const goOn = vi.fn();
  let finish: (result: string) => void = () => {};
  const work = vi.fn(() => new Promise<string>(resolve => (finish = resolve)));
  const task = { status: 'Saving', failure: 'Not saved', work };
  const first = betweenSteps(task, goOn);
  // The first call has already written its status, so this one returns before reaching the work.
  void betweenSteps(task, goOn);
  finish('done');
  await first;
  expect([work.mock.calls.length, goOn.mock.calls]).toEqual([1, [['done']]]);

  // A plain Error is no Trouble, so people read the task's own failure text.
  work.mockRejectedValueOnce(new Error('refused'));
  await betweenSteps(task, goOn);
  const { error, 'retry-fn': retry } = read('onboarding.step-state.interstep') ?? {};
  expect(error).toBe('Not saved');
  // The single rejection is spent, so the retry starts work that stays pending until finish is
  // called.
  retry?.();
  expect(read('onboarding.step-state.interstep.status')).toBe('Saving');
  // What comes after somebody gave up opens nothing.
  endPass();
  finish('late');
  await vi.waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(read('onboarding')).toBeUndefined();
});

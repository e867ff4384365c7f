/*
 * Subscribes two functions under one id, then publishes two states and counts the runs.
 */
import { expect, it, vi } from 'vitest';
import { pipelineSubAppState, publishAppState } from './app-state';

it('runs the newest function of an id, and only for its state', () => {
  const [older, newer] = [vi.fn(), vi.fn()];
  pipelineSubAppState('map', 'active', older);
  pipelineSubAppState('map', 'active', newer);
  // Reaches the newer function's subscription, whose state check holds it back.
  publishAppState('background');
  publishAppState('active');
  expect([older, newer].map(run => run.mock.calls.length)).toEqual([0, 1]);
});

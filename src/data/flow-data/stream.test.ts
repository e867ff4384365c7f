/*
 * Follows what startStream sends to a device over time, on a fake clock and with the websocket
 * mocked. Both tests also check that stopping leaves no timer behind.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { endFlow, flowDurationSec, startStream } from '@/data/flow-data';
import { send } from '@/lib/websocket/core';

vi.mock('@/lib/websocket/core');

beforeEach(() => void vi.useFakeTimers());

it('keeps the flow reports of one device coming until it is told to stop', async () => {
  const stream = (seconds: number) => ({
    event: 'get_flow_sensor_data',
    send_data_duration_sec: seconds,
    send_data_interval_milli_sec: 1_000,
    device_id: 'hose',
  });
  // This model has no flow sensor, so nothing is asked of it.
  startStream({ id: 'front', hardware_version: 'RK42-0001' });
  expect(send).not.toHaveBeenCalled();

  const hose = { id: 'hose', hardware_version: 'DP41G2-0001' };
  const stopOther = startStream(hose);
  const stop = startStream(hose);
  // Somebody else follows the same device, and ends that.
  stopOther();
  // It was never shown on a dial, so this must not end the stream either.
  endFlow('hose');
  await vi.advanceTimersByTimeAsync(0);
  vi.mocked(send).mockClear();
  await vi.advanceTimersByTimeAsync(flowDurationSec * 1_000);
  // The device is asked again after 25 seconds, which falls once within these 30.
  expect(send).toHaveBeenCalledExactlyOnceWith(stream(flowDurationSec));
  stop();
  await vi.advanceTimersByTimeAsync(0);
  // The last follower has gone, so the stream is cut to two seconds.
  expect(send).toHaveBeenLastCalledWith(stream(2));
  expect(vi.getTimerCount()).toBe(0);
});

it('asks a hose timer of a mesh for each figure', async () => {
  const stop = startStream({ id: 'hose', hardware_version: 'DP41-0001' });
  vi.mocked(send).mockClear();
  await vi.advanceTimersByTimeAsync(4_000);
  const question = { event: 'get_instantaneous_flow', device_id: 'hose' };
  // Asked every two seconds, so twice in four; the question at the start was cleared.
  expect(vi.mocked(send).mock.calls).toEqual([[question], [question]]);
  stop();
  expect(vi.getTimerCount()).toBe(0);
});

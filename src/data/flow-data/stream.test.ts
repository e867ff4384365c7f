import { beforeEach, expect, it, vi } from 'vitest';
import { endFlow, flowDurationSec, startStream } from '@/data/flow-data';
import { send } from '@/lib/websocket/core';

vi.mock('@/lib/websocket/core');

beforeEach(() => void vi.useFakeTimers());

it('keeps the flow reports of one device coming until it is told to stop', async () => {
  startStream({ id: 'front', hardware_version: 'RK42-0001' });
  expect(send).not.toHaveBeenCalled();

  const stopOther = startStream({ id: 'hose', hardware_version: 'DP41-0001' });
  const stop = startStream({ id: 'hose', hardware_version: 'DP41-0001' });
  // Somebody else follows the same device, and ends that.
  stopOther();
  endFlow('hose');
  vi.mocked(send).mockClear();
  await vi.advanceTimersByTimeAsync(flowDurationSec * 1_000);
  expect(send).toHaveBeenCalledExactlyOnceWith({
    event: 'get_flow_sensor_data',
    send_data_duration_sec: flowDurationSec,
    send_data_interval_milli_sec: 1_000,
    device_id: 'hose',
  });
  stop();
  expect(vi.getTimerCount()).toBe(0);
});

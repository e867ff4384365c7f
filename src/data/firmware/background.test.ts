import { beforeEach, expect, it, vi } from 'vitest';
import { hideInBackground, showInBackground } from './background';
import { startLongTask, stopLongTask, updateLongTask } from '@/platform/long-task';
import { setLocale } from '@/locales/core';

vi.mock('@/platform/long-task');

beforeEach(() => setLocale('en_US'));

it('shows one of several updates at a time, each until it has ended', async () => {
  const [lawn, roses] = [
    { id: 'lawn', name: 'Lawn' },
    { id: 'roses', name: 'Roses' },
  ];
  const at = (percent: number) => ({ state: 'sending-blocks', percent }) as const;
  showInBackground(lawn, at(10));
  showInBackground(roses, at(20));
  showInBackground(lawn, at(30));
  showInBackground(roses, at(40));
  showInBackground(lawn, { state: 'finished' });
  hideInBackground(lawn);
  showInBackground(roses, at(50));
  hideInBackground(roses);
  await vi.waitFor(() => expect(stopLongTask).toHaveBeenCalledOnce());
  const shown = [startLongTask, updateLongTask].flatMap(show => vi.mocked(show).mock.calls);
  expect(shown.map(([{ text, percent }]) => [text.split(' ')[1], percent])).toEqual([
    ['Lawn', 10],
    ['Lawn', 30],
    ['Roses', 40],
    ['Roses', 50],
  ]);
});

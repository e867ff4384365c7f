import type { DeviceCommand } from '@/lib/protocol/commands';
import type { Picked } from './picked';
import { runCommand } from '@/components/sprinkler-timer/run-command';
import { t } from '@/locales/core';
import { waterStations } from '@/data/socket/util';

const start = (deviceId: string, command: DeviceCommand<'change_mode'>): Promise<boolean> =>
  runCommand(deviceId, command, {
    title: t('manual-watering'),
    body: t('manual-watering-status-modal.starting-manual-watering'),
  });

/** Waters the stations one after another. True once the device does; a device that was given none would stop. */
export async function startWatering(deviceId: string, picked: Picked): Promise<boolean> {
  const timed = picked.filter(({ run_time }) => run_time > 0);
  return timed.length > 0 && start(deviceId, waterStations(timed));
}

/** Runs the programs in these slots, such as "a" or "abd", as they are set up on the device. */
export const startPrograms = (deviceId: string, slots: string): Promise<boolean> =>
  start(deviceId, { event: 'change_mode', mode: 'manual', program: slots });

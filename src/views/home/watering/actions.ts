import { read, write } from '@/db/core';
import { isManualRun } from '@/data/watering-status';
import { runCommand } from '@/components/sprinkler-timer/run-command';
import { t } from '@/locales/core';

const isManual = (deviceId: string) => {
  const device = read(['records', 'devices', deviceId]);
  return device === undefined || isManualRun(device);
};

/** The dial runs on until the device has really stopped: so long as water flows, people can stop it. */
export async function stopWatering(deviceId: string): Promise<void> {
  const manual = isManual(deviceId);
  const isStopped = await runCommand(
    deviceId,
    { event: 'stop_watering' },
    {
      title: t(manual ? 'manual-watering' : 'scheduled-watering'),
      body: t(
        manual ? 'manual-watering-status-modal.stopping-manual-watering' : 'stopping-scheduled-watering',
      ),
      warning: t('manual-watering-status-modal.may-still-water'),
    },
  );
  // Some devices only tell that they are back in their usual mode.
  if (isStopped && read(['records', 'devices', deviceId]) !== undefined)
    write(['records', 'devices', deviceId, 'status', 'watering_status'], null);
}

export const skipZone = (deviceId: string): Promise<boolean> =>
  runCommand(
    deviceId,
    { event: 'skip_active_station' },
    {
      title: t(isManual(deviceId) ? 'manual-watering' : 'scheduled-watering'),
      body: t('manual-watering-status-modal.skipping-station'),
    },
  );

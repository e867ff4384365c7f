import { clear, closeModal, read } from '@/db/core';
import { animateLayoutChange } from '@/components/motion';
import { delayKind } from '@/data/home/rain-delay';
import { runCommand } from '@/components/sprinkler-timer/run-command';
import { t } from '@/locales/core';

/** The dialog for a delay of some days. */
export const daysModal = 'rain-delay-2-plus';

export function closeRainChoices(): void {
  clear('forms.home.show-rain-buttons', 'forms.home.rain-delay-days');
  closeModal(daysModal);
  animateLayoutChange();
}

/** Holds back the programs for so many hours. What was chosen stays until the device has taken it. */
export async function setRainDelay(deviceId: string, hours: number): Promise<void> {
  const told = {
    title: t('home.rain-delay'),
    body: t('manual-watering-status-modal.setting-rain-delay'),
  };
  if (await runCommand(deviceId, { event: 'rain_delay', delay: hours }, told)) closeRainChoices();
}

export async function endRainDelay(deviceId: string): Promise<void> {
  const kind = delayKind(read(['records', 'devices', deviceId], { id: deviceId }));
  const told = {
    title: t(`home.clear-${kind}-delay`),
    body: t(`manual-watering-status-modal.clearing-${kind}-delay`),
  };
  if (await runCommand(deviceId, { event: 'rain_delay', delay: 0 }, told)) closeRainChoices();
}

import type { DialogButton } from '../modal/card';
import { stopWatering } from '@/data/command/water';
import { t } from '@/locales/core';
import { useAtThisSecond } from '@/data/watering-status';
import { wateringDeviceId } from '@/data/water';

export const stopButton = (deviceId: string): DialogButton => ({
  label: t('stop-watering'),
  look: 'red',
  logId: 'stop-command',
  onPress: () => void stopWatering(deviceId),
});

/** For what people can only wait for: no dialog keeps them from the water that runs meanwhile, `besides` one's. */
export function useStopButtons(isWaiting: boolean, besides?: string): readonly DialogButton[] {
  const deviceId = useAtThisSecond(() => (isWaiting ? wateringDeviceId(besides) : undefined), isWaiting);
  return deviceId === undefined ? [] : [stopButton(deviceId)];
}

import type { DeviceRecord } from '@/schema/device';
import { delayKind } from './rain-delay';
import { getRainDelay } from '@/data/device';
import { humanizeDuration } from '@/util/time';
import { t } from '@/locales/core';

/** The forecast made the device wait, not somebody's hand. */
export const isForecastDelay = ({ status }: DeviceRecord): boolean => status?.rain_delay_cause === 'auto';

/** Why and for how long watering waits; undefined when it does not. */
export function weatherDelayText(device: DeviceRecord, now = Date.now()): string | undefined {
  const hours = getRainDelay(device, now) ?? 0;
  if (hours <= 0) return undefined;
  const kind = isForecastDelay(device) ? delayKind(device) : 'manual';
  return t(`home-screen.delay.${kind}`, humanizeDuration({ hours }, 1));
}

import type { Behaviour, SimulatedDevice } from '../device';
import { stop } from '../watering';

const hourMs = 3_600_000;

const noPause = {
  rain_delay_started_at: undefined,
  rain_delay_cause: undefined,
  rain_delay_weather_type: undefined,
};

/** Whether programs have to wait, because someone or the weather says so. */
export function isPaused({ state: { status }, clock }: SimulatedDevice): boolean {
  const { rain_delay = 0, rain_delay_started_at: since = '' } = status;
  return rain_delay > 0 && clock.now() < Date.parse(since) + rain_delay * hourMs;
}

interface Why {
  readonly rain_delay_cause: 'manual' | 'auto';
  readonly rain_delay_weather_type?: 'rain' | 'wind' | 'freeze';
}

/** Keeps the programs from watering for so many hours; 0 lets them water again. */
export function pause(
  device: SimulatedDevice,
  hours: number,
  why: Why = { rain_delay_cause: 'manual' },
): void {
  const timestamp = device.clock.iso();
  const details = hours > 0 ? { ...why, rain_delay_started_at: timestamp } : noPause;
  device.note({ rain_delay: hours, ...details });
  const { rain_sensors } = device.state.status;
  device.say({ event: 'rain_delay', delay: hours, timestamp, ...details, rain_sensors });
  device.forget('pause');
  if (hours <= 0) return;
  device.later('pause', hours * hourMs, () => pause(device, 0));
  if (device.state.run) stop(device);
}

/** Pauses when it is told to, and goes on by itself. */
export const pausesForRain: Behaviour = {
  hears: { rain_delay: (device, { delay }) => device.soon(() => pause(device, delay)) },
};

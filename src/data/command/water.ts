import { findOneProgram, programDuration } from '@/data/program';
import type { AnsweredCommand } from '@/lib/protocol/commands';
import type { StationRunTime } from '@/schema/watering';
import { closeRainDelay } from '@/data/home/ask-for-delay';
import { delayKind } from '@/data/home/rain-delay';
import { endFlow } from '@/data/flow-data';
import { isManualRun } from '@/data/watering-status';
import { readDevice } from '@/db/core';
import { runCommand } from './run';
import { t } from '@/locales/core';
import { waterStations } from '@/data/socket/build-commands';

/** What people call the run that the device is busy with. */
const runTitle = (deviceId: string) =>
  t(isManualRun(readDevice(deviceId)) ? 'manual-watering' : 'scheduled-watering');

const start = (deviceId: string, command: AnsweredCommand): Promise<boolean> =>
  runCommand(deviceId, command, {
    title: t('manual-watering'),
    body: t('manual-watering-status-modal.starting-manual-watering'),
  });

/** Waters the stations one after another. True once the device does; a device that was given none would stop. */
export async function startWatering(deviceId: string, stations: readonly StationRunTime[]): Promise<boolean> {
  const timed = stations.filter(({ run_time }) => run_time > 0);
  return timed.length > 0 && start(deviceId, waterStations(timed));
}

/**
 * Runs the programs in these slots, such as "a" or "abd", as they are set up on the device. Those that water nothing
 * are left out: a device that was given only these would stop.
 */
export async function startPrograms(deviceId: string, slots: string): Promise<boolean> {
  const timed = slots.split('').filter(slot => programDuration(findOneProgram(deviceId, slot) ?? {}) > 0);
  const command = { event: 'change_mode', mode: 'manual', program: timed.join('') } as const;
  return timed.length > 0 && start(deviceId, command);
}

/** Stops the water. True once the device has stopped: until then the dial runs on, and people can press Stop again. */
export async function stopWatering(deviceId: string): Promise<boolean> {
  const body = isManualRun(readDevice(deviceId))
    ? 'manual-watering-status-modal.stopping-manual-watering'
    : 'stopping-scheduled-watering';
  const told = {
    title: runTitle(deviceId),
    body: t(body),
    warning: t('manual-watering-status-modal.may-still-water'),
  };
  if (!(await runCommand(deviceId, { event: 'stop_watering' }, told))) return false;
  endFlow(deviceId);
  return true;
}

export const skipZone = (deviceId: string): Promise<boolean> =>
  runCommand(
    deviceId,
    { event: 'skip_active_station' },
    { title: runTitle(deviceId), body: t('manual-watering-status-modal.skipping-station') },
  );

/** Holds back the programs for so many hours. What was chosen stays until the device has taken it. */
export async function setRainDelay(deviceId: string, hours: number): Promise<void> {
  const told = {
    title: t('home.rain-delay'),
    body: t('manual-watering-status-modal.setting-rain-delay'),
  };
  if (await runCommand(deviceId, { event: 'rain_delay', delay: hours }, told)) closeRainDelay();
}

export async function endRainDelay(deviceId: string): Promise<void> {
  const kind = delayKind(readDevice(deviceId));
  const told = {
    title: t(`home.clear-${kind}-delay`),
    body: t(`manual-watering-status-modal.clearing-${kind}-delay`),
  };
  if (await runCommand(deviceId, { event: 'rain_delay', delay: 0 }, told)) closeRainDelay();
}

/** The device follows its programs again. */
export const switchOn = (deviceId: string): Promise<boolean> =>
  runCommand(
    deviceId,
    { event: 'change_mode', mode: 'auto' },
    { title: t('home-screen.enable-watering'), body: t('home-screen.enabling-watering') },
  );

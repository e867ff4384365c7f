import { NotAllowed, reasonFor } from '@/data/socket/rights';
import { closeModal, isModalOpen, read, showModal, watch, watchTracked, write } from '@/db/core';
import { isInProgress, updateOf } from '@/data/device/update-state';
import { BleFailure } from '@/lib/ble/core';
import type { CommandForm } from '@/schema/forms/command';
import type { DeviceRecord } from '@/schema/device';
import { bleTroubles } from '@/data/device/link-troubles';
import { fullName } from '@/data/device';
import { isHeardFromHere } from '@/data/socket/ways';
import { isStuck } from '@/data/device/stuck';
import { t } from '@/locales/core';

/** The dialog that tells how a command is going. */
export const commandModal = 'manual-watering-status-modal';
const statePath = 'forms.manual-watering-status-modal.state';

/** What people read about a command. */
export interface Wording {
  readonly title: string;
  /** While the command is on its way. */
  readonly body: string;
  /** What people should know besides when the device does not answer. */
  readonly warning?: string;
}

/** Counts the commands that the dialog has told of: only the newest one closes it. */
let newest = 0;

function tell(state: NonNullable<CommandForm['state']>): void {
  write(statePath, state);
  newest += 1;
}

/**
 * Says that the device's command is on its way. Returns how to find out whether the dialog still tells of it. Where the
 * device may water meanwhile, people can stop that from here.
 */
export function announce(device_id: string, { title, body }: Wording, mayWater = false): () => boolean {
  tell({ device_id, step: 'sent', title, body, mayWater });
  showModal(commandModal);
  const own = newest;
  return () => own === newest;
}

function adviceFor(device: DeviceRecord, failure: unknown): string {
  const { id } = device;
  const name = fullName(device);
  if (failure instanceof NotAllowed) return reasonFor(device);
  // An update is under way: people who unplug the device now may leave it without any software.
  if (isInProgress(updateOf(id))) return t('manual-watering-status-modal.error-updating', name);
  if (isStuck(device)) return t('firmware-update-required.body');
  const trouble = failure instanceof BleFailure ? bleTroubles[failure.reason] : undefined;
  // The trouble lies with the phone, as when its Bluetooth is off.
  if (trouble?.settings !== undefined) return t(trouble.text, name);
  return isHeardFromHere(id)
    ? t('manual-watering-status-modal.error-no-response-within-30-sec', name)
    : t('no-internet');
}

/**
 * Tells people that the command has failed. With `mayWater` it may have arrived, and only its answer got lost: they can
 * stop the water from here.
 */
export function tellFailure(
  deviceId: string,
  { title, warning }: Wording,
  failure: unknown,
  show: (modal: string) => unknown,
  mayWater = false,
): void {
  const device = read(['records', 'devices', deviceId]);
  // It was removed meanwhile, or the person has signed out: there is nothing to tell.
  if (device === undefined) return closeModal(commandModal);
  const advice = adviceFor(device, failure);
  const body = warning === undefined ? advice : `${advice}\n\n${warning}`;
  const canStop = mayWater && !(failure instanceof NotAllowed);
  tell({ device_id: deviceId, step: 'failed', title, body, mayWater: canStop });
  show(commandModal);
}

/** The dialog tells just that of this device now. Another device may need the same command at the same time. */
export function isUnderWay(deviceId: string, { title, body }: Wording): boolean {
  const shown = read('common.modal-stack')?.[0] === commandModal ? read(statePath) : undefined;
  const isSame = shown?.device_id === deviceId && shown.title === title && shown.body === body;
  return isSame && shown.step === 'sent';
}

/** People read that another device has failed. That has its own "Try again". */
export function isOtherFailureOpen(deviceId: string): boolean {
  const shown = isModalOpen(commandModal) ? read(statePath) : undefined;
  return shown?.step === 'failed' && shown.device_id !== deviceId;
}

/** Resolves once they have answered it. By then a third device may have failed. */
export const untilAnswered = (deviceId: string): Promise<void> =>
  new Promise(resolve => {
    const stop = watchTracked(
      () => isOtherFailureOpen(deviceId),
      () => {
        stop();
        resolve();
      },
    );
  });

/** Hands on what people answer in the dialog about a failure. To close it means no. */
let answer: (isAgain: boolean) => void = () => {};
export const tryAgain = (): void => answer(true);

/**
 * What follows a failure that the dialog tells of: people try again, or give up, or the device has done it after all.
 * Then it is no failure any more, and the dialog goes.
 */
export function afterFailure(isDone: () => boolean): Promise<'again' | 'given-up' | 'done'> {
  const own = newest;
  return new Promise(resolve => {
    const settle = (next: 'again' | 'given-up' | 'done') => {
      stop();
      resolve(next);
    };
    const look = () => {
      if (own !== newest || !isModalOpen(commandModal)) return settle('given-up');
      if (!isDone()) return;
      settle('done');
      closeModal(commandModal);
    };
    const places = ['common.modal-stack', statePath, 'records.devices', 'records.water'] as const;
    const stops = places.map(place => watch(place, look));
    const stop = () => {
      for (const end of stops) end();
    };
    answer = isAgain => settle(isAgain ? 'again' : 'given-up');
    look();
  });
}

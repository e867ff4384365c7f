import { type Situation, situationNow } from '../runner';
import { type TextKey, t } from '@/locales/core';
import { Trouble, isWorthRetrying, showAttempt } from '@/data/networking/attempt';
import { read, write } from '@/db/core';
import { BleFailure } from '@/lib/ble/core';
import type { NetworkAttempt } from '@/schema/network';
import { currentDevice } from './line';
import { deviceIsa } from '@/models/device-models';
import { fmtMac } from '@/util/strings';
import { navigate } from '@/lib/navigation';
import { print } from '@/util/log';
import { unlink } from './link';
import { within } from '@/util/waiting';

/** One piece of what has to be done before a device can join a network. */
export interface Stage {
  /** What people read of it; stages that follow each other share a line. */
  readonly text: TextKey;
  /** Who has to be within reach. */
  readonly needs: 'cloud' | 'device';
  readonly applies?: (situation: Situation) => boolean;
  readonly run: (signal: AbortSignal) => Promise<unknown>;
}

/** Which of several flood sensors it is: the same stages come for each of them. */
function sensorCount(): string | undefined {
  const { 'current-device': device, 'devices-to-onboard': others = [] } = read('onboarding') ?? {};
  if (others.length === 0 || !deviceIsa(device, 'device-model/flood-sensor')) return undefined;
  const linked = others.filter(one => one['socket-type'] !== undefined);
  return t('onboarding.flood-sensors.count', linked.length + 1, others.length + 1);
}

/** The stage among all that have to be done, as far as that can be said now. */
export function shownAt(stages: readonly Stage[], stage = stages[0]): NetworkAttempt {
  const situation = situationNow();
  const applying = stages.filter(({ applies }) => applies?.(situation) !== false);
  const texts = [...new Set(applying.map(({ text }) => text))];
  return {
    stages: texts.map(text => t(text)),
    done: Math.max(0, stage === undefined ? 0 : texts.indexOf(stage.text)),
    status: sensorCount() ?? t('onboarding.network-connect.stay-close'),
  };
}

const silences = {
  cloud: ['onboarding.network-connected.loading-network-error', 'onboarding.network-connect.check-internet'],
  device: [
    'onboarding.network-connected.failed-fetch-device-info',
    'onboarding.network-connect.stand-near',
    'onboarding.network-connect.check-light',
  ],
} as const satisfies Readonly<Record<Stage['needs'], readonly [TextKey, ...TextKey[]]>>;

/** Leads to how the device is reset, and from there on with it. */
async function askForReset(): Promise<void> {
  const silent = currentDevice().mac_address;
  // A device that the phone is linked to doesn't advertise that it was reset.
  await unlink();
  write('onboarding.reset', { silent });
  navigate('onboarding.device-id.reset');
}

/** A device that has a key may have one that nobody knows any more. */
const hasKey = () =>
  read(['sockets', 'ble', 'devices', currentDevice().mac_address ?? ''])?.provisioned === true;

function silenceOf(silent: Stage['needs'], cause?: unknown): Trouble {
  const [text, ...usual] = silences[silent].map(key => t(key));
  const { mac_address, ...device } = read('onboarding.current-device', {});
  // People read which of the sensors beside them it is.
  const isOneOfMany = silent === 'device' && deviceIsa(device, 'device-model/flood-sensor');
  const hints = isOneOfMany ? [t('onboarding.flood-sensors.by-label', fmtMac(mac_address)), ...usual] : usual;
  const told =
    silent === 'device' && hasKey()
      ? {
          hints: [...hints, t('onboarding.network-connect.or-reset')],
          other: { label: t('device-reset.how'), run: askForReset },
        }
      : { hints };
  return new Trouble({ text: text!, ...told }, { silent, cause });
}

/** Each question in a stage has a limit of its own, and a slow cloud takes its time: only what hangs is given up. */
const stageMs = 180_000;

async function runStage(stages: readonly Stage[], stage: Stage, signal: AbortSignal): Promise<void> {
  if (stage.applies?.(situationNow()) === false) return;
  showAttempt(signal, shownAt(stages, stage));
  try {
    await within(stage.run(signal), { timeoutMs: stageMs, signal });
  } catch (failure) {
    signal.throwIfAborted();
    if (failure instanceof BleFailure) throw failure;
    throw silenceOf(stage.needs, failure);
  }
}

/**
 * Runs the stages in their order. What still runs when one fails is ended: the next attempt talks to the same device.
 */
async function runOnce(stages: readonly Stage[], signal: AbortSignal): Promise<void> {
  const own = new AbortController();
  const running = AbortSignal.any([signal, own.signal]);
  try {
    for (const stage of stages) {
      running.throwIfAborted();
      await runStage(stages, stage, running);
    }
  } finally {
    own.abort();
  }
}

/** Runs the stages, and once more if the first time fails. */
export async function runStages(stages: readonly Stage[], signal: AbortSignal): Promise<void> {
  try {
    await runOnce(stages, signal);
  } catch (failure) {
    signal.throwIfAborted();
    if (!isWorthRetrying(failure)) throw failure;
    print('The device is not ready for its network, once more:', failure);
    await unlink();
    await runOnce(stages, signal);
  }
}

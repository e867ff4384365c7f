/*
 * Brings a device in step over a Bluetooth link, one command after another. syncBle chooses the
 * list of steps by what the person may do and runs it under one signal, which ends with the link
 * or when a newer sync begins. Each list demands an answer before it asks for network, info and
 * modules, so a device that stays silent fails early. Failures reach the caller as a BleFailure,
 * unless the signal has ended the run.
 */
import {
  getDeviceInfo,
  getDeviceStatus,
  getNetworkStatus,
  getSmartAccessories,
  meshAssignBridgeDeviceId,
  setTime,
} from '@/data/socket/writer';
import { BleFailure } from '@/lib/ble/core';
import type { DeviceRecord } from '@/schema/device';
import { checkSyncPromise } from './sync';
import { getMeshBridgeId } from '@/data/device';
import { mayStillControl } from '@/data/socket/rights';
import { readUntil } from '@/lib/socket';
import { sendDeviceSettings } from '@/data/link/bring-up-to-date';
import { warn } from '@/util/log';
import { within } from '@/util/waiting';

const clockWithinMs = 5_000;
const answerWithinMs = 5_000;
/**
 * Most steps have no limit of their own, so this one also ends a step that hangs.
 */
const allWithinMs = 45_000;

async function setClock({ id }: DeviceRecord, signal: AbortSignal): Promise<void> {
  try {
    await within(setTime(id), { timeoutMs: clockWithinMs, signal });
  } catch (cause) {
    throw new BleFailure('The device did not take the time', 'device-sync-failed', 2, cause);
  }
}

/** Everything can be written to a device that has another key, but it understands nothing and says nothing. */
async function hearDevice({ id }: DeviceRecord, signal: AbortSignal): Promise<void> {
  try {
    // Whatever comes first over Bluetooth will do: a message at all proves that the device
    // understands the key.
    await readUntil('ble', () => true, {
      timeoutMs: answerWithinMs,
      signal,
      send: () => getDeviceStatus(id),
    });
  } catch (cause) {
    throw new BleFailure('The device does not answer', 'no-answer', 1, cause);
  }
}

type Step = (device: DeviceRecord, signal: AbortSignal) => Promise<unknown> | undefined;

const askNetwork: Step = ({ id }) => getNetworkStatus(id);
const askInfo: Step = ({ id }) => getDeviceInfo(id);
const askModules: Step = ({ id }) => getSmartAccessories(id);

/** Who may only look is told how the device is, and tells it nothing. */
const questions: readonly Step[] = [hearDevice, askNetwork, askInfo, askModules];

const steps: readonly Step[] = [
  setClock,
  hearDevice,
  device => {
    // Without a bridge the step returns undefined, and the loop goes straight on to the next one.
    const bridge = getMeshBridgeId(device);
    return bridge === undefined ? undefined : meshAssignBridgeDeviceId(device.id, bridge);
  },
  askNetwork,
  sendDeviceSettings,
  askInfo,
  askModules,
];

/** Brings a device in step over a new Bluetooth link. Rejects when it doesn't take part. */
export const syncBle = (device: DeviceRecord, linked: AbortSignal): Promise<void> =>
  checkSyncPromise(async newest => {
    const signal = AbortSignal.any([linked, newest]);
    const run = async () => {
      for (const step of (await mayStillControl(device.id)) ? steps : questions) {
        // Some steps never get the signal, so it is checked before each: nothing more is sent once
        // the link is gone.
        signal.throwIfAborted();
        await step(device, signal);
      }
    };
    try {
      await within(run(), { timeoutMs: allWithinMs, signal });
    } catch (cause) {
      // An ended run throws the reason of its signal, so a lost link or a newer sync isn't
      // reported as a device that fails to respond.
      signal.throwIfAborted();
      warn("sync-ble! - Device isn't responding to all sync commands:", cause);
      throw cause instanceof BleFailure
        ? cause
        : new BleFailure('The device could not be brought in step', 'device-sync-failed', 1, cause);
    }
  });

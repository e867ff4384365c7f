import * as central from './central';
import { TimedOut, sleep, within } from '@/util/waiting';
import { isBackground, pipelineSubAppState } from '../app-state';
import { requestMtu as longestMtu, minMtu, readCharUuid } from '@/lib/protocol/ble';
import { prefixFgBlue, print, warn } from '@/util/log';
import { read, write } from '@/db/core';
import { stateIsa, transition, tryTransition } from './state-machine';
import type { BleDeviceRecord } from '@/schema/ble';
import { BleFailure } from './failure';
import { buildService } from './service/core';
import { getDevice } from './peripheral';
import { isa } from '@/models/device-hierarchy';
import { retry } from '@/util/retry';
import { unsub } from '../pipeline';

export interface ConnectOptions {
  /** Base64. */
  readonly 'network-key'?: string;
  readonly 'mesh-device-id'?: number;
  /**
   * People have just chosen or reset this device: it gets the key, which goes to it in the clear. Anything else that
   * calls itself new may be a stranger's radio with the same address.
   */
  readonly 'gives-key'?: boolean;
  /** Brings the app and the device in step before anybody uses the link. The signal fires when the link is gone. */
  readonly sync?: (signal: AbortSignal) => Promise<void>;
}

interface Connection {
  readonly mac_address: string;
  readonly 'ble-id': string;
  /** Fires when the connection is over, whoever ended it. */
  readonly ended: AbortController;
  /** Runs while the device owes somebody a word. */
  silence?: ReturnType<typeof setTimeout> | undefined;
}

const subscription = 'ble-connection';

/** The phone links to one device at a time. */
let connection: Connection | undefined;

export const isLinked = (): boolean => connection !== undefined;

const note = (mac_address: string, news: Partial<BleDeviceRecord>) => {
  const device = getDevice({ mac_address });
  if (device !== undefined) write(['sockets', 'ble', 'devices', mac_address], { ...device, ...news });
};

export const disconnectedState = () =>
  isBackground() ? 'ble-state/device-disconnected-in-background' : 'ble-state/device-disconnected';

/** The device has said something, or is not meant to any more. */
function endSilence(): void {
  clearTimeout(connection?.silence);
  if (connection !== undefined) connection.silence = undefined;
}

/** Ends every wait for the device. */
function forget(): void {
  endSilence();
  const { mac_address = '', ended } = connection ?? {};
  connection = undefined;
  ended?.abort(new Error('The Bluetooth link is gone'));
  getDevice({ mac_address })?.service?.end();
}

/** The phone tells that a link is over. What the app has ended itself is no news. True for one that got lost. */
export function onDisconnectPeripheral(peripheral: string): boolean {
  if (connection?.['ble-id'] !== peripheral) return false;
  forget();
  return tryTransition(
    isBackground() ? 'ble-state/connection-dropped-in-background' : 'ble-state/connection-dropped',
  );
}

export function onNotified(peripheral: string, payload: Uint8Array): void {
  if (connection?.['ble-id'] !== peripheral) return;
  endSilence();
  getDevice(connection)?.service?.notify({ 'ble-id': peripheral, char: readCharUuid, payload });
}

/** Longer than any device needs to say a word. */
const silentForMs = 10_000;

/**
 * For someone who waits for an answer: when the device says nothing at all, the phone lets go of it as if it had got
 * lost, and a new link takes the place.
 */
export function prove(): void {
  if (connection === undefined) return;
  const { 'ble-id': bleId } = connection;
  connection.silence ??= setTimeout(() => {
    warn('The device is silent');
    central.disconnect(bleId).catch(print);
  }, silentForMs);
}

async function letGo(): Promise<void> {
  const { 'ble-id': bleId } = connection ?? {};
  if (bleId === undefined) return;
  transition('ble-state/device-disconnecting');
  forget();
  try {
    await central.disconnect(bleId);
  } catch (failure) {
    warn('The phone could not disconnect. Is Bluetooth still on?', failure);
  }
  tryTransition(disconnectedState());
}

let closing: Promise<void> | undefined;

/**
 * Ends the connection, if there is one, also when the phone doesn't answer. Whoever comes while the last one is being
 * ended waits for that: its end would undo what a new one has come to.
 */
export function close(): Promise<void> {
  closing ??= letGo().finally(() => {
    closing = undefined;
  });
  return closing;
}

async function retrieveServices(bleId: string, signal: AbortSignal): Promise<void> {
  await retry(
    async () => {
      transition('ble-state/retrieving-services');
      try {
        await within(central.retrieveServices(bleId), { signal });
      } catch (failure) {
        tryTransition('ble-state/error-retrieving-services');
        throw failure;
      }
    },
    { retries: 2, signal, logId: 'retrieve-services' },
  );
}

async function initializeNetwork({ mac_address }: Connection, signal: AbortSignal): Promise<void> {
  const service = buildService(mac_address, central);
  note(mac_address, { service });
  transition('ble-state/initializing-network');
  const outcome = await within(service.init(), { signal }).catch(failure => {
    tryTransition('ble-state/error-initializing-network');
    throw failure;
  });
  if (outcome === 'ready') return;
  transition('ble-state/network-key-needed');
  throw new BleFailure('No network key for the device', 'factory-reset-needed');
}

async function sync(run: NonNullable<ConnectOptions['sync']>, signal: AbortSignal): Promise<void> {
  transition('ble-state/ready-to-sync');
  transition('ble-state/syncing');
  try {
    await within(run(signal), { signal });
  } catch (failure) {
    tryTransition('ble-state/sync-failed-reconnect');
    throw failure;
  }
}

/** Some phones never answer this request, and take nothing else on that link: the next link is made without it. */
let answersMtu = true;

/** Phones need a moment before and after this. Whatever they grant, or refuse, the link works. */
async function requestMtu({ mac_address, 'ble-id': bleId }: Connection, signal: AbortSignal): Promise<void> {
  if (!answersMtu) return;
  const model = getDevice({ mac_address })?.['device-model'];
  const isLong = read('system.os') === 'android' || isa(model, 'device-feature/larger-mtu');
  await sleep(500, signal);
  if (signal.aborted) return;
  try {
    const mtu = await within(central.requestMtu(bleId, isLong ? longestMtu : minMtu), { signal });
    prefixFgBlue('BLE :: MTU is', mtu);
    note(mac_address, { mtu });
  } catch (failure) {
    print('The link keeps its short packets:', failure);
    answersMtu = !(failure instanceof TimedOut);
    if (!answersMtu) throw failure;
  }
  await sleep(500, signal);
}

/** In sight, a device answers at once or not at all. */
const connectWithinMs = 15_000;

/**
 * While nobody sees the app the phone may wait for as long as it takes until the device comes near. People who come
 * back wait no longer than others.
 */
async function connect(bleId: string, wanted: AbortSignal): Promise<void> {
  const tooLate = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = () => {
    timer ??= setTimeout(() => tooLate.abort(new TimedOut('The device took no link')), connectWithinMs);
  };
  const isAway = isBackground();
  if (isAway) pipelineSubAppState(subscription, 'active', limit);
  else limit();
  try {
    await within(central.connect(bleId, isAway), { signal: AbortSignal.any([wanted, tooLate.signal]) });
  } finally {
    clearTimeout(timer);
    if (isAway) unsub(subscription);
  }
}

/** iPhones forget for which device they wait when Bluetooth is switched off, and tell nobody. */
export function waitAnew(): void {
  const isWaiting = stateIsa(
    'ble-state/device-connecting-in-background',
    'ble-state/connect-when-active-for-dropped-device',
  );
  if (isWaiting && connection !== undefined) central.connect(connection['ble-id'], true).catch(print);
}

/** Connects to a device that was found, and sets up all that it takes to talk with it. */
export async function open(
  { mac_address, 'ble-id': bleId, 'bootloader-mode': isInBootloader, provisioned }: BleDeviceRecord,
  { sync: runSync, 'gives-key': givesKey, ...keys }: ConnectOptions,
  wanted: AbortSignal,
): Promise<void> {
  if (provisioned !== true && givesKey !== true && isInBootloader !== true)
    throw new BleFailure('The device calls itself new', 'was-reset');
  const own: Connection = { mac_address, 'ble-id': bleId, ended: new AbortController() };
  const signal = AbortSignal.any([wanted, own.ended.signal]);
  transition(isBackground() ? 'ble-state/device-connecting-in-background' : 'ble-state/device-connecting');
  connection = own;
  // Each link begins with short packets, whatever the last one had come to.
  note(mac_address, { ...keys, mtu: minMtu });
  await connect(bleId, signal);
  transition('ble-state/device-connected');
  await retrieveServices(bleId, signal);
  await initializeNetwork(own, signal);
  if (runSync !== undefined && isInBootloader !== true) await sync(runSync, signal);
  transition('ble-state/device-ready');
  await requestMtu(own, signal);
  // Whoever waits for the link would take one that got lost meanwhile for granted, and nobody would bring it back.
  signal.throwIfAborted();
}

import { type WifiNetwork, joinOpenWifi, keepToWifi, leaveWifi } from '@/platform/wifi';
import { connect, disconnect } from './rk41-gen1';
import { isActive, untilApp } from '../app-state';
import { getPermissions } from '../permissions';
import { ownWifiPrefix } from '@/lib/protocol/tcp';
import { print } from '@/util/log';
import { read } from '@/db/core';
import { retry } from '@/util/retry';
import { within } from '@/util/waiting';

/** The network of the nearest timer, by its name; that of the timer with this address, if it is among them. */
export function nearestSsid(networks: readonly WifiNetwork[], mac = ''): string {
  const timers = networks
    .filter(({ SSID }) => SSID.startsWith(ownWifiPrefix))
    .toSorted((one, other) => other.level - one.level);
  const wanted = `${ownWifiPrefix}${mac.slice(-6)}`.toLowerCase();
  const nearest = timers.find(({ SSID }) => SSID.toLowerCase() === wanted) ?? timers[0];
  if (nearest === undefined) throw new Error(`No timer matching ssid: ${ownWifiPrefix}`);
  return nearest.SSID;
}

/** A phone needs a moment in a new network until it can call anybody there. */
const calls = 3;

/** iPhones ask people at the first call, and let none through until these have answered: such a call doesn't count. */
async function callOnceAnswered(signal: AbortSignal): Promise<void> {
  try {
    await connect();
  } catch (failure) {
    if (isActive()) throw failure;
    await untilApp('active', signal);
    await callOnceAnswered(signal);
  }
}

/** Calls the timer in whose Wi-Fi the phone is. Rejects when none answers: then the phone is in another one. */
const callTimer = (signal: AbortSignal): Promise<void> =>
  retry(() => callOnceAnswered(signal), {
    retries: calls,
    delayMs: 1_000,
    signal,
    logId: 'call-timer',
  });

/** Lets the phone go its usual way again. Without the timer's Wi-Fi it does so by itself, but late. */
export async function leaveTimerWifi(): Promise<void> {
  disconnect();
  await within(leaveWifi(), { timeoutMs: 5_000 }).catch(print);
}

async function reach(joined: Promise<void>, signal: AbortSignal): Promise<void> {
  try {
    await joined;
    await callTimer(signal);
    signal.throwIfAborted();
  } catch (failure) {
    await leaveTimerWifi();
    throw failure;
  }
}

/**
 * Takes the phone into the own Wi-Fi of the nearest timer, or of the one with this address. Rejects on phones that
 * leave this to people.
 */
export async function joinTimerWifi(signal: AbortSignal, mac?: string): Promise<void> {
  // Android tells the networks around to nobody who may not know where the phone is.
  if (read('system.os') === 'android') await getPermissions('access-fine-location');
  await getPermissions('local-network');
  await reach(
    joinOpenWifi(ownWifiPrefix, heard => nearestSsid(heard, mac)),
    signal,
  );
}

/** For people who have joined it by themselves. */
export async function enterTimerWifi(signal: AbortSignal): Promise<void> {
  await getPermissions('local-network');
  await reach(within(keepToWifi(), { timeoutMs: 5_000, signal }).catch(print), signal);
}

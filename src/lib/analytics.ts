import { type AnalyticsParams, sendEvent, sendUserId, sendUserProperty } from '@/platform/analytics';
import type { DeviceRecord } from '@/schema/device';
import { isPlainObject } from '@/util/equal';
import { print } from '@/util/log';
import { read } from '@/db/core';
import { redact } from '@/util/redact';

/** Nobody waits for analytics, and nobody is disturbed when the service can't take something. */
const ignored = () => {};

/** Sends the event, without any secret that its parameters may hold. */
export function logEvent(name: string, params: AnalyticsParams = {}): void {
  sendEvent(name, redact(params)).catch(ignored);
}

export function setUserId(id: string | undefined): void {
  sendUserId(id).catch(ignored);
}

export function setUserProp(name: string, value: string): void {
  sendUserProperty(name, value).catch((error: unknown) => print('Error setting user prop: ', error));
}

/** Sets every entry whose value is a text; the others say nothing about a person in a report. */
export function setUserProps(props: unknown): void {
  if (!isPlainObject(props)) return;
  for (const [name, value] of Object.entries(redact(props))) {
    if (name !== '' && typeof value === 'string') setUserProp(name, value);
  }
}

/** The parameters of a route that say what its screen showed. */
const screenParams = new Set(['device_type', 'id', 'station', 'program-letter']);

export function logScreen(name: string, params: AnalyticsParams = {}): void {
  const kept = Object.fromEntries(Object.entries(params).filter(([key]) => screenParams.has(key)));
  logEvent('screen_view', { ...kept, screen_name: name, screen_class: name, name });
}

export const logButton = (id: string | undefined, params: AnalyticsParams = {}) =>
  logEvent('button_press', { ...params, tag: id ?? 'default' });

/** Reports a caught error: where (`ns` and the function's name), its kind, its message and the case's data. */
export const logError = (params: AnalyticsParams) => logEvent('caught_error', params);

export function logIn(userId: string, props: unknown): void {
  logEvent('login', { method: 'email' });
  setUserId(userId);
  setUserProps(props);
}

/** Events from now on belong to nobody, until the next person logs in. */
export function logOut(): void {
  logEvent('logout');
  setUserId(undefined);
}

/** Tells the service which app on which phone this is. */
export const appLaunch = () =>
  setUserProps({
    app_version: read('config.app_version'),
    app_build_number: read('config.app_build_number')?.toString(),
    ...read('system'),
  });

const timerKeys = [
  'type',
  'firmware_version',
  'num_stations',
  'network_interface',
  'hardware_version',
] as const;

export function logSwitchDevice(device: DeviceRecord | undefined): void {
  if (device === undefined) return;
  logEvent('switch_device', {
    ...Object.fromEntries(timerKeys.map(key => [key, device[key]])),
    zone_count: device.zones?.length ?? 0,
    status: device.status?.run_mode,
  });
}

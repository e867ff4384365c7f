/*
 * Sends events and facts about the user to Firebase Analytics, after fitting names and values to
 * its limits.
 */
import { getAnalytics, logEvent, setUserId, setUserProperty } from '@react-native-firebase/analytics';
import type { AnalyticsParams } from './analytics';

/** The service drops names with other characters, values that are no text or number, and whatever is longer. */
const nameOf = (name: string) => name.replace(/\W/g, '_').slice(0, 40);
/**
 * Anything else becomes JSON: true is sent as "true". Undefined has no JSON text to cut, so it
 * must be filtered out first.
 */
const valueOf = (value: unknown) =>
  typeof value === 'number'
    ? value
    : (typeof value === 'string' ? value : JSON.stringify(value)).slice(0, 100);

export async function sendEvent(name: string, params: AnalyticsParams): Promise<void> {
  const entries = Object.entries(params).filter(([, value]) => value !== undefined && value !== null);
  // Keys that become equal merge, the last one winning: "a.b" and "a-b" both give "a_b".
  const accepted = Object.fromEntries(entries.map(([key, value]) => [nameOf(key), valueOf(value)]));
  logEvent(getAnalytics(), nameOf(name), accepted);
}

/**
 * Null clears the id.
 */
export const sendUserId = async (id: string | undefined): Promise<void> =>
  setUserId(getAnalytics(), id ?? null);

export const sendUserProperty = async (name: string, value: string): Promise<void> =>
  setUserProperty(getAnalytics(), nameOf(name).slice(0, 24), value.slice(0, 36));

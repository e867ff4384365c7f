import { read, write, writeSessionToDbAndMmkv } from '@/db/core';
import type { SessionData } from '@/schema/forms/session';
import { resetConnection } from '@/lib/websocket/core';
import { startDeviceSession } from '@/data/active-device';
import { takeUpEdits } from './login-over';
import { toIso } from '@/util/time';

/** What the cloud gives to somebody whom it lets in. */
export interface Admission {
  readonly user_id: string;
  readonly nebix_api_key: string;
}

export const isAdmission = (answer: Partial<Admission>): answer is Admission =>
  typeof answer.user_id === 'string' && typeof answer.nebix_api_key === 'string';

/** Signs the person in on this phone, and tells the cloud over a new connection whom it now talks with. */
export function beginSession({ user_id, nebix_api_key }: Admission): void {
  takeUpEdits(user_id);
  writeSessionToDbAndMmkv({ user_id, nebix_api_key, created_at: toIso() });
  startDeviceSession();
  // A connection that fails now has said so in the log, and is tried again by itself.
  resetConnection().catch(() => {});
}

export const sessionData = () => read('forms.session.data', {});

const isBlank = (text = '') => text.trim() === '';

/** Whether any of these fields is empty. The form then says so in place of asking the cloud. */
export function isMissing(...needed: readonly (keyof SessionData)[]): boolean {
  const data = sessionData();
  const isIncomplete = needed.some(name => isBlank(data[name]));
  if (isIncomplete) write('forms.session.state', { errors: 'incomplete' });
  return isIncomplete;
}

export const emailOf = (text = ''): string => text.trim().toLowerCase();

import { getLocale, localeSetting, textIn } from '@/locales/common';
import type { LocalNotification } from '@/platform/local-notifications';
import type { PushMessage } from '@/platform/push';
import type { TextArgument } from '@/locales/format';
import { formatLocaleString } from '@/locales/core';
import { isPlainObject } from '@/util/equal';
import { logError } from '@/lib/analytics';
import { parseJson } from '@/util/json';
import { readMmkv } from '@/db/core';
import { warn } from '@/util/log';

/** What happened, in texts; `device_id` names the device. */
type PushEvent = Readonly<Record<string, string>>;

/** The event that came with a message or a notification: as JSON text from the cloud, or read already. */
export function eventOf({ event }: Readonly<Record<string, unknown>>): PushEvent {
  const known = typeof event === 'string' ? parseJson(event) : event;
  const entries = Object.entries(isPlainObject(known) ? known : {});
  return Object.fromEntries(
    entries.filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
  );
}

function argumentsOf(text = '[]'): readonly TextArgument[] {
  const args: unknown = JSON.parse(text);
  if (!Array.isArray(args)) throw new Error(`A text can't be filled with ${text}`);
  return args.map(arg => (typeof arg === 'string' || typeof arg === 'number' ? arg : undefined));
}

/** The notification that tells of the message in the person's language; none for a text that the app doesn't have. */
export function notificationOf({ id, data }: PushMessage): LocalNotification | undefined {
  const { title_loc_key: titleKey, body_loc_key: bodyKey } = data;
  const stored = readMmkv(...localeSetting, 'string');
  const used = stored ?? getLocale();
  const title = textIn(used, titleKey ?? '');
  const body = textIn(used, bodyKey ?? '');
  if (title === undefined || body === undefined) {
    const report = {
      ns: 'tavlo-app.data.data.push-notifications',
      function: 'on-android-notification',
      'stored-locale': stored,
      'used-locale': used,
      'title-loc-key': titleKey,
      title,
      'body-loc-key': bodyKey,
      body,
    };
    warn('Missing key data for notification:\n', report);
    logError(report);
  }
  if (body === undefined) return undefined;
  return {
    id,
    title: data.title ?? title,
    body: data.message ?? formatLocaleString(body, ...argumentsOf(data.body_loc_args)),
    data: { event: eventOf(data) },
  };
}

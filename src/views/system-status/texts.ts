import { type TextKey, t } from '@/locales/core';
import { formatWhen, toMillis } from '@/util/time';
import type { SystemStatus } from '@/schema/records';
import { trueNow } from '@/util/true-time';

const texts = {
  maintenance: ['session.system-status.maintenance.title', 'session.system-status.maintenance.message'],
  partial_availability: [
    'session.system-status.partially-available.title',
    'session.system-status.partially-available.message',
  ],
  unavailable: ['session.system-status.unavailable.title', 'session.system-status.unavailable.message'],
  ok: [undefined, undefined],
} as const satisfies Readonly<Record<NonNullable<SystemStatus['status']>, readonly (TextKey | undefined)[]>>;

const textsOf = ({ status = 'ok' }: SystemStatus) => texts[status] ?? texts.ok;

export const title = (status: SystemStatus): string => t(textsOf(status)[0]);

/** When things should be well again; nothing once that time is over. */
const eta = ({ completion_eta: end }: SystemStatus): string | undefined =>
  end !== undefined && toMillis(end) > trueNow()
    ? t('session.system-status.eta', formatWhen(end))
    : undefined;

/** What is the matter, what the cloud itself says of it, and how long it should take. */
export function message(status: SystemStatus): string {
  const end = eta(status);
  const said = status.message === undefined ? '' : `\n${status.message}`;
  return `${t(textsOf(status)[1])}${said}${end === undefined ? '' : `\n\n${end}`}`.trim();
}

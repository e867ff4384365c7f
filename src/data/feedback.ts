import { appendQueryParams, create } from '@/lib/http';
import { isPro, read, readActiveDevice, readMmkv, watch, write, writeMmkv } from '@/db/core';
import { mapToCustomerString } from '@/util/strings';
import { operator } from '@/config/settings';
import { requestInAppReview } from '@/lib/request-review';
import { t } from '@/locales/core';

/** People who give more stars than this are asked for a review in the store. */
export const minimumRating = 3;

const textPath = 'forms.feedback.text';
const ratingPath = 'forms.my-tavlo.tavlo-account.data.preferences.user_rating';

const kept = ['feedback', 'text'] as const;

function keepText(): void {
  const text = read(textPath);
  if (text !== undefined) writeMmkv(...kept, text);
}

let isKeeping = false;

/** Finds what people have written and not sent, also when the app was closed in between. */
export function openFeedback(): void {
  if (!isKeeping) watch(textPath, keepText);
  isKeeping = true;
  if (read(textPath) === undefined) write(textPath, readMmkv(...kept, 'string') ?? '');
}

const writtenText = () => read(textPath, '').trim();

/** Whether people have chosen stars or written something. */
export const hasFeedback = (): boolean => writtenText() !== '' || Number(read(ratingPath) ?? 0) > 0;

/**
 * Sends what was written to the makers of the app. Gives false when there is nothing to send; rejects when it failed.
 */
export async function submitFeedback(): Promise<boolean> {
  const content = writtenText();
  if (content === '') return false;
  const failure = await create('user_feedback', {
    user_id: read('common.session.user_id'),
    app_key: isPro() ? 'tavlo_pro' : 'tavlo',
    app_os: read('system.os'),
    app_os_version: read('system.platform_version'),
    app_version: read('config.app_version'),
    app_build: read('config.app_build_number'),
    content,
  });
  if (failure !== undefined) throw failure;
  // Text that people have changed while this was on its way is still to be sent.
  if (writtenText() === content) write(textPath, '');
  return true;
}

/** The stars that people give the app; they are saved as people leave. */
export function rateApp(rating: number): void {
  write(ratingPath, rating);
  if (rating > minimumRating) void requestInAppReview();
}

/** An e-mail to support that tells which app, phone and device it is about. */
export function composeEmailUrl(): string {
  const { mac_address, hardware_version, firmware_version } = readActiveDevice() ?? {};
  const { app_version, app_build_number, env, server } = read('config') ?? {};
  const { os, platform_version, phone_brand, phone_os_version, variant, timezone } = read('system') ?? {};
  const facts = {
    mac_address,
    hardware_version,
    firmware_version,
    app_version,
    app_build_number,
    env,
    server,
    os,
    platform_version,
    phone_brand,
    phone_os_version,
    variant,
    timezone,
  };
  return appendQueryParams(`mailto:${operator.email}`, {
    subject: 'Tavlo App Support',
    body: [
      t('feedback.info'),
      mapToCustomerString(facts),
      '',
      t('feedback.reply-prompt'),
      writtenText(),
    ].join('\n'),
  });
}

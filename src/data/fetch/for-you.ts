import { appendQueryParams, fetch, pathSegment } from '@/lib/http';
import { failed, fetchKey, recordFetch } from '@/data/fetch-times';
import { isPro, read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { ForYouCard } from '@/schema/records';
import { deviceIsa } from '@/models/device-models';
import { kinds } from '@/db/reader';

/** What the choice of cards depends on: where the device waters, which model it is, and the edition of the app. */
export interface ForYouParams {
  readonly postal_code: string;
  readonly device_id: string;
  readonly utm_medium: 'app';
  readonly utm_source: 'TLapp' | 'TLProapp';
}

export function getForYouParams(device: DeviceRecord | undefined): ForYouParams {
  const isFloodSensor = device?.type === 'flood_sensor';
  const postalCode = isFloodSensor ? undefined : device?.address?.postal_code?.trim();
  const [model = 'none'] = /\w+/.exec(device?.hardware_version ?? '') ?? [];
  return {
    postal_code: postalCode === undefined || postalCode === '' ? 'all' : postalCode,
    device_id: isFloodSensor ? 'WD1' : model,
    utm_medium: 'app',
    utm_source: isPro() ? 'TLProapp' : 'TLapp',
  };
}

export const getForYouUrl = ({ postal_code, ...query }: ForYouParams): string =>
  appendQueryParams(`${read('config.for-you-url')}/cards/${pathSegment(postal_code)}`, query);

/** The maker's tips and offers. The service behind them knows no accounts. */
export const fetchForYou = (params: ForYouParams, signal: AbortSignal) =>
  fetch(getForYouUrl(params), {
    logTag: 'fetch-for-you',
    signal,
    reads: kinds.for_you,
    success: cards => {
      write(['records', 'for_you', fetchKey(params)], cards);
      recordFetch('for_you', params);
      return cards;
    },
    error: failed('for_you', params, 'Error fetching for_you with params: '),
  });

/** The cards for the device, as far as they were fetched. */
export const readForYouCards = (device: DeviceRecord | undefined): readonly ForYouCard[] =>
  read(['records', 'for_you', fetchKey(getForYouParams(device))], []);

/** The shop delivers to where the device waters, and has what suits it. */
export const hasShop = (device: DeviceRecord | undefined): boolean =>
  device?.address?.country === 'US' && !deviceIsa(device, 'device-feature/qarvo');

/** There is something to show beside the device itself. Professionals are left in peace. */
export const hasForYou = (device: DeviceRecord | undefined): boolean =>
  !isPro() && (hasShop(device) || readForYouCards(device).length > 0);

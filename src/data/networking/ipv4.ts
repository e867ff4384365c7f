import type { Ipv4Config } from '@/schema/network';
import type { TextKey } from '@/locales/core';

/** A fixed address, for networks that hand out none: what devices are told of it, in the order in which it is asked. */
export const ipv4Fields = [
  ['ipv4_address', 'onboarding.ap.connect.ip-address'],
  ['ipv4_subnet_mask', 'onboarding.ap.connect.subnet-mask'],
  ['ipv4_gateway', 'onboarding.ap.connect.gateway'],
  ['ipv4_primary_dns', 'onboarding.ap.connect.primary-dns'],
  ['ipv4_secondary_dns', 'onboarding.ap.connect.secondary-dns'],
] as const satisfies readonly (readonly [string, TextKey])[];

export type Ipv4Name = (typeof ipv4Fields)[number][0];

const isByte = (part: string) => /^\d{1,3}$/.test(part) && Number(part) <= 255;

/** Devices get an address as one whole number: whatever else is written here would become another address. */
function isIpv4(text: string): boolean {
  const parts = text.trim().split('.');
  return parts.length === 4 && parts.every(isByte);
}

/** The field holds something else than an address. */
export const isWrong = (text: string | undefined): boolean =>
  text !== undefined && text.trim() !== '' && !isIpv4(text);

/** The addresses that were filled in. */
export const addressesIn = (config: Ipv4Config): Ipv4Config =>
  Object.fromEntries(
    ipv4Fields.flatMap(([name]) => {
      const text = config[name]?.trim() ?? '';
      return isIpv4(text) ? [[name, text]] : [];
    }),
  );

export const hasWrongAddress = (config: Ipv4Config): boolean =>
  ipv4Fields.some(([name]) => isWrong(config[name]));

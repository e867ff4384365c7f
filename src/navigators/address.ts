import { navigate, tabNames } from '@/lib/navigation';
import type { RouteName } from '@/schema/routes';
import { setLocale } from '@/locales/core';

/** A number or "true" is what it says, everything else is a text. */
function valueOf(text: string): unknown {
  if (text === 'true' || text === 'false') return text === 'true';
  return text.trim() !== '' && Number.isFinite(Number(text)) ? Number(text) : text;
}

let isDone = false;

/**
 * For those who develop and test in a browser: opens the screen that the address names, as in
 * "/zones.zone-details?device_id=front_garden&station=1", and lets the console do the same by `navigate(name)`, and
 * change the language by `setLocale('de_DE')`.
 */
export function openAddress(routeNames: readonly string[]): void {
  if (isDone || globalThis.location === undefined) return;
  isDone = true;
  Object.assign(globalThis, { navigate, routeNames, tabNames: tabNames(), setLocale });
  const { pathname, search } = location;
  if (pathname === '/') return;
  const params = [...new URLSearchParams(search)].map(([name, text]) => [name, valueOf(text)] as const);
  navigate(pathname.slice(1) as RouteName, params.length > 0 ? Object.fromEntries(params) : undefined);
}

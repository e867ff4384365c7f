import type { RouteName } from '@/schema/routes';
import { navigate } from '@/lib/navigation';

/** A number or "true" is what it says, everything else is a text. */
function valueOf(text: string): unknown {
  if (text === 'true' || text === 'false') return text === 'true';
  return text.trim() !== '' && Number.isFinite(Number(text)) ? Number(text) : text;
}

let isDone = false;

/**
 * Opens the screen that the browser's address names, as in "/zones.zone-details?device_id=front&station=1", once
 * after the app has loaded. For builds that people develop and test with.
 */
export function openAddress(): void {
  const { pathname, search } = globalThis.location ?? { pathname: '/', search: '' };
  if (isDone || pathname === '/') return;
  isDone = true;
  const params = [...new URLSearchParams(search)].map(([name, text]) => [name, valueOf(text)] as const);
  navigate(pathname.slice(1) as RouteName, params.length > 0 ? Object.fromEntries(params) : undefined);
}

import { read } from '@/db/core';

export type RequestHeaders = Readonly<Record<string, string | undefined>>;

/** Who asks: the key of the session and the id of this installation, as they are at this moment. */
export const nebixHeaders = (): RequestHeaders => ({
  'nebix-api-key': read('common.session.nebix_api_key'),
  'nebix-app-id': read('common.nebix-app-id'),
});

export const makeHeaders = (): RequestHeaders => ({
  accept: 'application/json',
  'content-type': 'application/json',
  ...nebixHeaders(),
});

/**
 * How addresses of our own hosts begin, where nobody on the way can read along; only a simulated cloud is asked in the
 * open. They are compared as texts: what takes an address apart is a library, which a phone would have to load before
 * its first screen.
 */
function ownOrigins(): readonly string[] {
  const [protocol = ''] = read('config.web-service-url', '').split('//');
  return read('config.credential-hosts', []).flatMap(host => [`https://${host}/`, `${protocol}//${host}/`]);
}

/**
 * The headers that may go to the address: the session's key follows no address outside our own hosts, and none that is
 * read in the open.
 */
export function headersFor(url: string, headers: RequestHeaders): Record<string, string> {
  const isOurs = ownOrigins().some(origin => url.startsWith(origin));
  const secrets = isOurs ? [] : Object.values(nebixHeaders());
  return Object.fromEntries(
    Object.entries(headers).flatMap(([name, value]) =>
      value === undefined || secrets.includes(value) ? [] : [[name, value]],
    ),
  );
}

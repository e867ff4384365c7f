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

/** Nobody on the way can read along; only a simulated cloud is asked in the open. */
const isPrivate = (protocol: string) =>
  protocol === 'https:' || protocol === new URL(read('config.web-service-url', '')).protocol;

/**
 * The headers that may go to the address: the session's key follows no address outside our own hosts, and none that is
 * read in the open.
 */
export function headersFor(url: string, headers: RequestHeaders): Record<string, string> {
  const { host, protocol } = new URL(url);
  const isOurs = read('config.credential-hosts', []).includes(host) && isPrivate(protocol);
  const secrets = isOurs ? [] : Object.values(nebixHeaders());
  return Object.fromEntries(
    Object.entries(headers).flatMap(([name, value]) =>
      value === undefined || secrets.includes(value) ? [] : [[name, value]],
    ),
  );
}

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

/** The headers that may go to the address: the session's key follows no address outside our own hosts. */
export function headersFor(url: string, headers: RequestHeaders): Record<string, string> {
  const isOurs = read('config.credential-hosts', []).includes(new URL(url).host);
  const secrets = isOurs ? [] : Object.values(nebixHeaders());
  return Object.fromEntries(
    Object.entries(headers).flatMap(([name, value]) =>
      value === undefined || secrets.includes(value) ? [] : [[name, value]],
    ),
  );
}

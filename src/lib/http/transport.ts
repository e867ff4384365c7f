import { within } from '@/util/waiting';

/** The message of every request that got no whole answer: no network, a dropped connection, silence. */
export const networkFailure = 'Network request failed';

/** A save may carry a photo over a slow line. */
const timeoutOf = (init: RequestInit) => (init.body === undefined ? 30_000 : 60_000);

/** Sends one request and reads its whole answer. It always ends: silence fails like a lost network. */
export async function transfer<Answer>(
  url: string,
  init: RequestInit,
  readAnswer: (response: Response) => Promise<Answer>,
  signal?: AbortSignal,
): Promise<Answer> {
  const ending = new AbortController();
  try {
    const answer = globalThis.fetch(url, { ...init, signal: ending.signal }).then(readAnswer);
    return await within(answer, { timeoutMs: timeoutOf(init), signal });
  } catch (cause) {
    ending.abort();
    throw new Error(networkFailure, { cause });
  }
}

import { type Reader, giveBack, readFrom } from '@/db/reader';
import { type RequestHeaders, headersFor } from './headers';
import { type StoreEntry, type StorePath, read, write, writeEntries } from '@/db/core';
import { error as logError, print } from '@/util/log';
import { networkFailure, transfer } from './transport';
import { normalizedRecordType, resourceOf } from './url';
import { isPlainObject } from '@/util/equal';
import { noteCloudTime } from '@/util/true-time';
import { readJson } from '@/util/json';

/** `Answer` is what the cloud sends; `Result` and `Failed` are what the two handlers make of it. */
export interface HttpRequestOptions<Answer = unknown, Result = undefined, Failed = Error> {
  readonly method?: string;
  readonly headers?: RequestHeaders;
  /** Sent as JSON. */
  readonly body?: unknown;
  /** Names the request in the log. */
  readonly logTag?: string;
  /**
   * How the answer is read; without this its content is unknown. One that can't be read is a failure. A record in the
   * body is of the same kind: it takes along what this app can't read in it.
   */
  readonly reads?: Reader<Answer>;
  readonly success?: (answer: NoInfer<Answer>) => Result;
  /** Hears what the cloud refused with, its whole answer and status, or a failure without any answer. */
  readonly error?: (error: unknown, answer?: unknown, status?: number) => Failed;
  /** Where the answer, or what the cloud refused with, is written before the handler runs. */
  readonly responsePath?: StorePath;
  readonly errorPath?: StorePath;
  readonly recordType?: string;
  /** Writes the answer among the records of its type. */
  readonly storeRecord?: boolean;
  /** Ends the request: no handler is called, nothing is written, and the promise resolves with nothing. */
  readonly signal?: AbortSignal;
  /** The answer counts also when whoever asked has signed out meanwhile. */
  readonly outlivesSession?: boolean;
}

/** What the handlers returned; the failure when there was no handler for it. */
export type Reply<Result, Failed> = Promise<Awaited<Result> | Awaited<Failed> | undefined>;

type Options = HttpRequestOptions<unknown, unknown, unknown>;

interface Answer {
  readonly ok: boolean;
  readonly status: number;
  readonly content: unknown;
}

const defaultRetries = 2;

/** What the app sends, with the records in it as the cloud knows them. */
const bodyOf = ({ body, reads }: Options): string | undefined =>
  JSON.stringify(body, (_name, part: unknown) =>
    isPlainObject(part) ? giveBack(part, reads as Reader<object> | undefined) : part,
  );

/** A gateway may have passed on a request whose answer it lost, so what creates something isn't sent again. */
const retryStatusCodes = (method: string) => (method === 'POST' ? [503] : [502, 503, 504]);

function parse(url: string, text: string): unknown {
  try {
    return readJson(text);
  } catch {
    logError(`Failed to parse JSON response from: ${url}\n\nResponse text:\n\n${text}\n\n \n\n`);
    throw new Error('Failed to parse JSON');
  }
}

async function exchange(url: string, options: Options, retries: number): Promise<Answer> {
  const { method = 'GET', logTag } = options;
  print('HTTP >>', logTag === undefined ? undefined : `[${logTag}]`, url, method);
  const init = {
    method,
    headers: headersFor(url, options.headers ?? {}),
    body: bodyOf(options),
  };
  const askedAt = Date.now();
  const answer = await transfer(
    url,
    init,
    async response => {
      if (resourceOf(url) !== undefined) noteCloudTime(response.headers.get('date'), askedAt);
      return { ok: response.ok, status: response.status, text: await response.text() };
    },
    options.signal,
  );
  const content = parse(url, answer.text);
  const again = !answer.ok && retries > 0 && retryStatusCodes(method).includes(answer.status);
  return again ? exchange(url, options, retries - 1) : { ...answer, content };
}

const changes = new Map<string | undefined, number>();

/** Records of this resource have changed in the cloud: whoever is reading some at this moment reads them again. */
export const noteChange = (resource: string): void =>
  void changes.set(resource, (changes.get(resource) ?? 0) + 1);

/**
 * An answer that was on its way while a save went through would undo that save here, so it is asked for again. That
 * has an end: a device that reports all the time must not keep people waiting.
 */
async function latest(url: string, options: Options, retries: number): Promise<Answer> {
  const resource = resourceOf(url);
  const before = changes.get(resource);
  const answer = await exchange(url, options, retries);
  if ((options.method ?? 'GET') !== 'GET') {
    if (answer.ok && resource !== undefined) noteChange(resource);
    return answer;
  }
  const isCurrent = changes.get(resource) === before || options.signal?.aborted === true;
  if (isCurrent) return answer;
  return retries > 0 ? latest(url, options, retries - 1) : exchange(url, options, retries);
}

function entriesToStore(content: unknown, options: Options): readonly StoreEntry[] {
  const entries: StoreEntry[] = [{ path: 'common.network-connected', value: true }];
  if (options.responsePath !== undefined) entries.push({ path: options.responsePath, value: content });
  const { recordType, storeRecord } = options;
  const id = isPlainObject(content) ? content.id : undefined;
  if (
    storeRecord === true &&
    recordType !== undefined &&
    (typeof id === 'string' || typeof id === 'number')
  ) {
    entries.push({ path: ['records', normalizedRecordType(recordType), id], value: content });
  }
  return entries;
}

function answerIn(content: unknown, { reads, logTag = 'an answer' }: Options): unknown {
  if (reads === undefined) return content;
  const answer = readFrom(logTag, reads, content);
  if (answer === undefined) throw new Error('The answer can’t be read');
  return answer;
}

async function succeed(received: unknown, options: Options): Promise<unknown> {
  print('HTTP <<', options.logTag ?? '');
  const content = answerIn(received, options);
  writeEntries(entriesToStore(content, options));
  try {
    return await options.success?.(content as never);
  } catch (thrown) {
    if (!(thrown instanceof Error)) throw thrown;
    logError('Exception in HTTP success handler: ', thrown.message);
    return undefined;
  }
}

function refuse({ content, status }: Answer, options: Options): unknown {
  const refusal = isPlainObject(content) ? (content.errors ?? content) : content;
  logError('HTTP Error', content);
  if (options.errorPath !== undefined) writeEntries([{ path: options.errorPath, value: refusal }]);
  if (options.error !== undefined) return options.error(refusal, content, status);
  return new Error(`The cloud refused with ${status}`, { cause: refusal });
}

/**
 * Sends a request and hands its JSON answer to one of the two handlers. The promise resolves in every case:
 * with what the handler returned, or with the failure when there was no handler for it.
 */
export const fetch = <Answer, Result = undefined, Failed = Error>(
  url: string,
  options: HttpRequestOptions<Answer, Result, Failed> = {},
  retries = defaultRetries,
) => run(url, options as Options, retries) as Reply<Result, Failed>;

async function run(url: string, options: Options, retries: number): Promise<unknown> {
  const asker = read('common.session.user_id');
  // What comes after a sign-out must not reach the phone of whoever signs in next.
  const hasLeft = () => asker !== undefined && asker !== read('common.session.user_id');
  const isOver = () => options.signal?.aborted === true || (options.outlivesSession !== true && hasLeft());
  if (isOver()) return undefined;
  try {
    const answer = await latest(url, options, retries);
    if (isOver()) return undefined;
    return await (answer.ok ? succeed(answer.content, options) : refuse(answer, options));
  } catch (failure) {
    if (isOver()) return undefined;
    const isNetworkLost = failure instanceof Error && failure.message === networkFailure;
    if (isNetworkLost) write('common.network-connected', false);
    return options.error === undefined ? failure : options.error(failure);
  }
}

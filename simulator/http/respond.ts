import { type Fields, isFields } from './fields';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { Refusal, badField, notAuthorized, notFound } from '../cloud/refusal';
import { Bytes } from './routes';
import type { CloudFault } from '../faults';
import { createHash } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';

/** One request with its body read. */
export interface Incoming {
  readonly method: string;
  readonly url: URL;
  readonly body: Fields;
  /** The key of the session, or of a chat, when one was sent. */
  readonly key: string | undefined;
  /** The visit on which the page was opened that asks. */
  readonly visit: number | undefined;
}

/** Who answers, and what goes wrong on purpose. */
interface Site {
  readonly clock: { readonly now: () => number };
  /** The visit of those who come now; 0 where nobody counts them. */
  readonly visit: number;
  readonly isOver: (visit: number | undefined) => boolean;
  readonly delayOf: (incoming: Incoming) => number;
  readonly answer: (incoming: Incoming) => unknown;
  readonly faultFor: (incoming: Incoming) => CloudFault | undefined;
  readonly note: (incoming: Incoming, status: number) => void;
}

const anyOrigin = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': '*',
  'access-control-allow-methods': 'GET, POST, PUT, DELETE',
  'access-control-expose-headers': 'date',
  'access-control-max-age': '86400',
};

/** Changes with what it is about. */
const tagOf = (content: Uint8Array | string) => `"${createHash('sha1').update(content).digest('hex')}"`;

const json = (value: unknown, status = 200) =>
  new Bytes(JSON.stringify(value ?? {}), 'application/json', status);

/** Browsers show this cookie with all that a page sends, until its very end. */
export function visitOf({ headers }: IncomingMessage): number | undefined {
  const visit = /\bvisit=(\d+)/.exec(headers.cookie ?? '')?.[1];
  return visit === undefined ? undefined : Number(visit);
}

async function read(request: IncomingMessage): Promise<Incoming> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(Buffer.from(chunk));
  const text = Buffer.concat(chunks).toString();
  const body: unknown = text === '' ? {} : JSON.parse(text);
  const key = request.headers['nebix-api-key'] ?? request.headers['x-amz-bearer'];
  return {
    method: request.method ?? 'GET',
    url: new URL(request.url ?? '/', 'http://localhost'),
    body: isFields(body) ? body : {},
    key: typeof key === 'string' ? key : undefined,
    visit: visitOf(request),
  };
}

function failure(error: unknown): Bytes {
  if (error instanceof Refusal) return json({ errors: error.errors }, error.status);
  if (error instanceof SyntaxError || error instanceof URIError) {
    return json({ errors: { message: 'bad request' } }, 400);
  }
  console.error(error);
  return json({ errors: { message: 'internal error' } }, 500);
}

const page = (text: string, status: number) => new Bytes(text, 'text/html; charset=utf-8', status);

/** What the cloud finds wrong with a record, whatever is in it. */
function wrongField({ body }: Incoming) {
  const record = Object.values(body).find(isFields) ?? {};
  const attribute = Object.keys(record).find(name => name !== 'id') ?? 'base';
  return badField(attribute, 'is not valid');
}

/** Status and words belong together: the cloud says why it refuses, and what stands before it answers with pages. */
function refusal(incoming: Incoming, status: number): Bytes {
  if (status > 500) return page(`<h1>${status} Try again later</h1>`, status);
  if (status === 401 || status === 403) return failure(notAuthorized(status));
  if (status === 404) return failure(notFound());
  if (status === 422) return failure(wrongField(incoming));
  return json({ errors: { message: status === 500 ? 'internal error' : 'bad request' } }, status);
}

const instead = (incoming: Incoming, { body, status = 500 }: CloudFault): Bytes => {
  if (body === undefined) return refusal(incoming, status);
  return typeof body === 'string' ? page(body, status) : json(body, status);
};

async function halfTheWay(incoming: Incoming, site: Site): Promise<void> {
  const ms = site.delayOf(incoming) / 2;
  if (ms > 0) await wait(ms);
}

/** The site's answer, or what goes wrong on purpose; nothing when the connection is to break. */
async function answerTo(incoming: Incoming, site: Site): Promise<Bytes | undefined> {
  if (site.isOver(incoming.visit)) return undefined;
  await halfTheWay(incoming, site);
  if (site.isOver(incoming.visit)) return undefined;
  const fault = site.faultFor(incoming);
  if (fault?.fault === 'dropsConnection') return undefined;
  if (fault?.fault === 'answers') return instead(incoming, fault);
  const answer = await site.answer(incoming);
  if (fault?.fault === 'answersLate') await wait(fault.ms ?? 5_000);
  if (answer instanceof Bytes) return answer;
  return json(fault?.change === undefined ? answer : fault.change(answer));
}

/** Answers a request: in JSON, unless it is a file, and never with an empty body. */
export async function respond(request: IncomingMessage, response: ServerResponse, site: Site) {
  if (request.method === 'OPTIONS') return void response.writeHead(204, anyOrigin).end();
  let answer: Bytes | undefined;
  try {
    const incoming = await read(request);
    answer = await answerTo(incoming, site).catch(failure);
    site.note(incoming, answer?.status ?? 0);
    await halfTheWay(incoming, site);
  } catch (error) {
    answer = failure(error);
  }
  if (!answer) return void request.socket.destroy();
  response.writeHead(answer.status, {
    ...anyOrigin,
    'content-type': answer.type,
    'cache-control': answer.isKept ? 'public, max-age=31536000, immutable' : 'no-store',
    ...(answer.type === 'application/pdf' && { etag: tagOf(answer.content) }),
    date: new Date(site.clock.now()).toUTCString(),
    ...(site.visit > 0 && visitOf(request) === undefined && { 'set-cookie': `visit=${site.visit}; Path=/` }),
  });
  response.end(answer.content);
}

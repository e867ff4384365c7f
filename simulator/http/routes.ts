import type { Fields } from './fields';

/** A handler's answer that is no JSON: a picture, a page, a file. */
export class Bytes {
  readonly content: Uint8Array | string;
  readonly type: string;
  readonly status: number;
  /** For a year, under this address; else for no moment. */
  readonly isKept: boolean;

  constructor(content: Uint8Array | string, type = 'application/octet-stream', status = 200, isKept = false) {
    this.content = content;
    this.type = type;
    this.status = status;
    this.isKept = isKept;
  }
}

/** One request, as the handlers of a route get it. */
export interface Call {
  /** The parts of the path that the route names with a colon. */
  readonly params: Readonly<Record<string, string>>;
  readonly query: URLSearchParams;
  readonly body: Fields;
}

/** Handlers by method and path: `GET /devices/:id`. A route without names in it wins over one with them. */
export type Routes<C extends Call> = Readonly<Record<string, (call: C) => unknown>>;

const named = (part: string) => part.startsWith(':');

function paramsOf(pattern: readonly string[], path: readonly string[]): Record<string, string> | undefined {
  if (pattern.length !== path.length) return undefined;
  if (!pattern.every((part, index) => named(part) || part === path[index])) return undefined;
  return Object.fromEntries(
    pattern.flatMap((part, index) => (named(part) ? [[part.slice(1), path[index] ?? '']] : [])),
  );
}

/** The handler for a path, with what the path names. */
export function findRoute<C extends Call>(routes: Routes<C>, method: string, path: string) {
  const parts = path.split('/').slice(1).map(decodeURIComponent);
  const [best] = Object.entries(routes)
    .flatMap(([route, handle]) => {
      const [verb, pattern = ''] = route.split(' ');
      const params = verb === method ? paramsOf(pattern.split('/').slice(1), parts) : undefined;
      return params ? [{ params, handle }] : [];
    })
    .toSorted((one, other) => Object.keys(one.params).length - Object.keys(other.params).length);
  return best;
}

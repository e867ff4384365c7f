import type { Pocket } from './pocket';
import type { layOut } from './layout';

/** What a connection tells. */
export interface Ears {
  readonly open?: () => void;
  /** Bytes come as base64. */
  readonly message?: (data: string, isBinary: boolean) => void;
  readonly closed?: (code: number, reason: string) => void;
  readonly failed?: (reason: string) => void;
}

export interface Connection {
  readonly send: (text: string) => void;
  /** Takes base64. */
  readonly sendBytes: (bytes: string) => void;
  readonly ping: () => void;
  readonly close: (code?: number, reason?: string) => void;
}

export interface Answer {
  readonly headers: readonly (readonly [string, string])[];
  readonly status: number;
  readonly statusText: string;
  readonly url: string;
  /** A character for each byte. */
  readonly bytes: string;
}

export interface Question {
  readonly method: string;
  readonly headers: readonly (readonly [string, string])[];
  readonly body: Uint8Array | undefined;
}

/**
 * What lies around the app's own world: time, air and network. Only texts, numbers and functions go through, since
 * the arrays and errors of one world are strange to the other.
 */
export interface Host {
  readonly platform: 'android' | 'ios';
  readonly pocket: Pocket;
  /** Whether somebody looks at the app, or Android has started it out of sight. */
  readonly isSeen: boolean;
  /** How much later than the machine's clock it is. */
  readonly timeShift: number;
  /** How long the phone takes to draw and lay out a change. */
  readonly drawingMs: number;
  /** How large everything is that is drawn. */
  readonly layOut: typeof layOut;
  readonly print: (text: string) => void;
  readonly after: (ms: number, run: () => void) => void;
  readonly bytesOf: (text: string) => Uint8Array;
  /** Takes and gives JSON. */
  readonly askRadio: (
    request: string,
    details: string,
    tell: (answer: string) => void,
    fail: (reason: string) => void,
  ) => void;
  readonly hearRadio: (hear: (news: string) => void) => void;
  readonly connect: (url: string, protocols: readonly string[], ears: Ears) => Connection;
  /** The answer ends the request. */
  readonly fetch: (
    url: string,
    question: Question,
    tell: (answer: Answer) => void,
    fail: (reason: string) => void,
  ) => () => void;
  readonly openPush: (tell: (token: string) => void) => void;
  readonly closePush: () => void;
}

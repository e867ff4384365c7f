/** What people answer when the phone asks them for leave. */
export type Leave = 'granted' | 'denied' | 'never_ask_again';

/** A notification that shows on the phone, or that somebody has pressed. */
export interface Shown {
  readonly identifier: string;
  readonly content: {
    readonly title?: string;
    readonly body?: string;
    readonly data?: Readonly<Record<string, unknown>>;
  };
  readonly trigger: object | null;
}

/** What a phone is, and what it keeps when the app ends. */
export interface Pocket {
  /** The language and region that are set. */
  locale: string;
  /** Which Android it is. */
  readonly api: number;
  readonly position: { readonly lat: number; readonly lon: number };
  /** People allow all that is not among these. */
  readonly answers: Record<string, Leave>;
  /** What Android has asked them. */
  readonly asked: Set<string>;
  /** How long people read what the phone asks. */
  readsForMs: number;
  /** Whether iPhones let the app into the local network; nobody was asked yet without it. */
  localNetwork?: boolean;
  /** The same for Bluetooth. */
  bluetooth?: boolean;

  /** Files by their address; folders have no content. */
  readonly files: Map<string, string | null>;
  readonly secrets: Map<string, string>;
  /** The files of MMKV, each with the key that it is written with. */
  readonly stores: Map<string, { readonly key: string; readonly kept: Map<string, unknown> }>;
  /** What runs when a message comes. */
  readonly tasks: Set<string>;
  readonly channels: Set<string>;
  readonly shown: Map<string, Shown>;
  pressed?: Shown;
  /** Where the app has led people: pages, other apps, the phone's settings. */
  readonly visited: string[];
  clipboard: string;
}

export const newPocket = (given: Partial<Pocket> = {}): Pocket => ({
  locale: 'en-US',
  api: 37,
  position: { lat: 39.74, lon: -104.99 },
  answers: {},
  asked: new Set(),
  readsForMs: 0,
  files: new Map(),
  secrets: new Map(),
  stores: new Map(),
  tasks: new Set(),
  channels: new Set(),
  shown: new Map(),
  visited: [],
  clipboard: '',
  ...given,
});

/*
 * Holds the rules for how a link may move between its states, as plain data with two pure
 * functions on top. `nextState` looks up what may follow the present state and answers with the
 * state that is reached, which can be a stand in for the wanted one while a lost device is sought
 * again. `isIn` tells whether a state is among given states or phases. Nothing here remembers
 * where the link is: the caller passes the state in and has to store the result.
 */
import type { BleState } from '@/schema/ble';

/** Stand in for a state on the way back to a device that was lost. */
const whenDropped: { readonly [State in BleState]?: BleState } = {
  'ble-state/checking-permissions': 'ble-state/dropped-device-checking-permissions',
  'ble-state/scanning-for-device': 'ble-state/scanning-for-dropped-device',
  'ble-state/device-found': 'ble-state/dropped-device-found',
  'ble-state/device-not-found': 'ble-state/dropped-device-not-found',
  'ble-state/device-connecting': 'ble-state/connecting-to-dropped-device',
  'ble-state/device-connecting-in-background': 'ble-state/connect-when-active-for-dropped-device',
};

/**
 * Also the whole list of what follows `device-disconnecting`, and a phase of its own. `as const`
 * keeps the literal names; as plain strings they wouldn't fit `BleState`.
 */
const ended = ['ble-state/device-disconnected', 'ble-state/device-disconnected-in-background'] as const;
/**
 * Reached only through `orLost`. From here the way back runs over the dropped states until
 * `device-connected`, where it joins the ordinary way.
 */
const dropped = ['ble-state/connection-dropped', 'ble-state/connection-dropped-in-background'] as const;

/** A connection is under way or there: it can get lost, and it can be ended. */
const orLost = (...next: readonly BleState[]) => [...next, ...dropped, ...ended];
/**
 * For states that can be ended but not lost. Asked for `connection-dropped` from `scanning`,
 * `nextState` gives undefined. The same holds for `network-key-needed`.
 */
const orEnded = (...next: readonly BleState[]) => [...next, ...ended];

/**
 * Two ways in: the first goes on to a scan, the second skips it and goes straight to connecting.
 */
const begin = ['ble-state/checking-permissions', 'ble-state/connect-in-background'] as const;
/**
 * The plain `checking-permissions` is left out on purpose: `nextState` tries the wanted name
 * first, so with it in this list the link would leave the way back to the lost device.
 * `connect-in-background` has no stand in, and what follows it are the ordinary connecting states.
 */
const beginAgain = [
  'ble-state/dropped-device-checking-permissions',
  'ble-state/connect-in-background',
] as const;
/**
 * Shared by the four connecting states, so both ways meet in `device-connected`. There is no state
 * for a failed attempt; it has to count as ended or lost. This call runs while the module loads,
 * so `ended`, `dropped` and `orLost` must stand above it.
 */
const connecting = orLost('ble-state/device-connected');

/** What may come after each state. */
const following: Readonly<Record<BleState, readonly BleState[]>> = {
  'ble-state/blm-starting': ['ble-state/blm-started', 'ble-state/permissions-not-authorized'],
  'ble-state/blm-started': begin,
  'ble-state/blm-stopping': ['ble-state/blm-stopped'],
  'ble-state/blm-stopped': ['ble-state/blm-starting'],

  'ble-state/checking-permissions': orEnded(
    'ble-state/permissions-not-authorized',
    'ble-state/scanning',
    'ble-state/scanning-for-device',
  ),
  'ble-state/dropped-device-checking-permissions': orEnded(
    'ble-state/permissions-not-authorized',
    'ble-state/scanning-for-dropped-device',
  ),
  'ble-state/permissions-not-authorized': orEnded(...begin),

  'ble-state/scanning': orEnded('ble-state/scan-stopped'),
  'ble-state/scan-stopped': orEnded(...begin),
  'ble-state/scanning-for-device': orEnded('ble-state/device-found', 'ble-state/device-not-found'),
  'ble-state/scanning-for-dropped-device': orEnded(
    'ble-state/dropped-device-found',
    'ble-state/dropped-device-not-found',
  ),
  'ble-state/device-found': orEnded(
    ...begin,
    'ble-state/device-connecting',
    'ble-state/device-connecting-in-background',
  ),
  'ble-state/dropped-device-found': orEnded(
    ...beginAgain,
    'ble-state/connecting-to-dropped-device',
    'ble-state/connect-when-active-for-dropped-device',
  ),
  'ble-state/device-not-found': orEnded(...begin),
  'ble-state/dropped-device-not-found': orEnded(...beginAgain),

  'ble-state/connect-in-background': orEnded(
    'ble-state/device-connecting-in-background',
    'ble-state/device-connecting',
  ),
  'ble-state/device-connecting': connecting,
  'ble-state/connecting-to-dropped-device': connecting,
  'ble-state/device-connecting-in-background': connecting,
  'ble-state/connect-when-active-for-dropped-device': connecting,

  'ble-state/device-connected': orLost('ble-state/retrieving-services'),
  'ble-state/retrieving-services': orLost(
    'ble-state/error-retrieving-services',
    'ble-state/initializing-network',
  ),
  'ble-state/error-retrieving-services': orLost('ble-state/retrieving-services'),
  'ble-state/initializing-network': orLost(
    'ble-state/error-initializing-network',
    'ble-state/network-key-needed',
    'ble-state/ready-to-sync',
    'ble-state/device-ready',
  ),
  'ble-state/error-initializing-network': orLost(),
  'ble-state/network-key-needed': orEnded(),
  'ble-state/ready-to-sync': orLost('ble-state/syncing', 'ble-state/device-ready'),
  'ble-state/syncing': orLost('ble-state/sync-failed-reconnect', 'ble-state/device-ready'),
  'ble-state/sync-failed-reconnect': orLost(),
  'ble-state/device-ready': orLost(),

  'ble-state/device-disconnecting': ended,
  'ble-state/device-disconnected': begin,
  'ble-state/device-disconnected-in-background': begin,
  'ble-state/connection-dropped': orEnded(...beginAgain),
  'ble-state/connection-dropped-in-background': orEnded(...beginAgain),
};

/**
 * With no state noted there is no key to look up in `following`, so this list takes its place.
 */
const atFirst: readonly BleState[] = ['ble-state/blm-starting', 'ble-state/blm-stopped'];
/** People can always end what is under way. */
const always: readonly BleState[] = ['ble-state/device-disconnecting', 'ble-state/blm-stopping'];

/** Where the link gets when it is to go to the wanted state; undefined when it can't go there now. */
export function nextState(from: BleState | undefined, wanted: BleState): BleState | undefined {
  // The two from `always` are allowed even without a link and from themselves, so asking twice to
  // disconnect is fine. No other state may follow itself: from `device-ready`, `device-ready` is
  // refused.
  const allowed = [...always, ...(from === undefined ? atFirst : following[from])];
  // From `connection-dropped`, `checking-permissions` isn't allowed but its stand in is, so
  // `dropped-device-checking-permissions` comes back. No list holds both a state and its stand in;
  // if one did, the wanted state would win. Most states have no stand in, hence the check for
  // undefined.
  return [wanted, whenDropped[wanted]].find(state => state !== undefined && allowed.includes(state));
}

/**
 * No state is in two phases, and some are in none, such as `device-ready` or
 * `checking-permissions`, so those must be asked for by name. The compiler checks that the names
 * exist, but doesn't notice a new state that was left out here.
 */
const phases = {
  'ble-phase/scan': [
    'ble-state/scanning',
    'ble-state/scanning-for-device',
    'ble-state/scanning-for-dropped-device',
  ],
  'ble-phase/connect': [
    'ble-state/device-found',
    'ble-state/dropped-device-found',
    'ble-state/connect-in-background',
    'ble-state/device-connecting',
    'ble-state/connecting-to-dropped-device',
    'ble-state/device-connecting-in-background',
    'ble-state/connect-when-active-for-dropped-device',
    'ble-state/device-connected',
    'ble-state/retrieving-services',
    'ble-state/error-retrieving-services',
    'ble-state/initializing-network',
  ],
  'ble-phase/syncing': ['ble-state/ready-to-sync', 'ble-state/syncing'],
  'ble-phase/connection-dropped': dropped,
  'ble-phase/not-found': ['ble-state/device-not-found', 'ble-state/dropped-device-not-found'],
  'ble-phase/disconnected': ended,
} as const satisfies Readonly<Record<string, readonly BleState[]>>;

/**
 * Follows from the keys above, which `satisfies` keeps exact; a type annotation on `phases` would
 * have widened them to any string.
 */
export type BlePhase = keyof typeof phases;

/** The state is one of these, or belongs to one of these phases. */
export const isIn = (state: BleState | undefined, wanted: readonly (BleState | BlePhase)[]): boolean =>
  wanted.some(
    one => one === state || (one in phases && phases[one as BlePhase].some(part => part === state)),
  );

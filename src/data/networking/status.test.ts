/*
 * Judges one table of device reports by who is waiting for the device. A row holds a report and
 * the expected verdict for each attempt; the report is turned into a payload, decided on both
 * before and after the minute is over, and compared with the cells. A second test covers a device
 * that is online by cable.
 */
import { type Attempt, type Outcome, networkStatusDecision } from '@/data/device/network-status';
import { expect, test } from 'vitest';

/**
 * Undefined is no decision yet: the attempt goes on waiting.
 */
type Verdict = Outcome | undefined;

/** What is decided at once, and once the minute is over, where that differs. */
type Cell = Verdict | readonly [atOnce: Verdict, late: Verdict];

/**
 * The cells of a row in the table below follow this order, so moving an entry here shifts what is
 * expected of it.
 */
const attempts: readonly Attempt[] = ['set-up', 'set-up-cellular', 'ethernet', 'cellular', 'wifi'];

const late = [undefined, 'too-late'] as const;

/** What the device reports of its network and of the cloud, and what each attempt makes of it. */
const reports: readonly (readonly [report: string, ...cells: readonly Cell[]])[] = [
  [
    'State_connected Status_ok State_connected Status_ok',
    'connected',
    'connected',
    late,
    'connected',
    'connected',
  ],
  // Only the cloud counts for a modem, whatever it says of its own network.
  ['State_connecting Status_ok State_connected Status_ok', late, 'connected', late, 'connected', late],
  ['State_waitingForInit Status_ok - -', late, 'waits-for-network', late, 'waits-for-network', late],
  [
    'State_disconnected Status_error_cableUnplugged - -',
    'network-fault',
    'no-module',
    late,
    'no-module',
    [undefined, 'network-fault'],
  ],
  [
    'State_disconnected Status_error_noSimDetected - -',
    'network-fault',
    'no-sim',
    late,
    'no-sim',
    [undefined, 'network-fault'],
  ],
  [
    'State_disconnected Status_error_unknown - -',
    'network-fault',
    'modem-fault',
    late,
    'modem-fault',
    [undefined, 'network-fault'],
  ],
  ['State_disconnected Status_error_unableToJoinAp - -', 'not-let-in', late, late, late, 'not-let-in'],
  [
    'State_connected Status_ok State_retryDelay Status_error_unableToResolveHostAddress',
    'no-name-service',
    late,
    'no-name-service',
    late,
    'no-name-service',
  ],
  [
    'State_connected Status_ok State_retryDelay Status_error_unableToConnect',
    'no-server',
    late,
    'no-server',
    late,
    'no-server',
  ],
  ['State_connected Status_ok State_retryDelay Status_unknown', late, late, late, late, late],
  ['- - - -', late, late, late, late, late],
];

const names = [
  ['network_interface_state', 'networkInterface'],
  ['network_interface_status', 'networkInterface'],
  ['server_interface_state', 'serverInterface'],
  ['server_interface_status', 'serverInterface'],
] as const;

function payloadOf(report: string, network_interface: string) {
  const words = report.split(' ');
  // A dash leaves its field out, as with a device that doesn't tell it. "State_waitingForInit
  // Status_ok - -" gives networkInterfaceState_waitingForInit and networkInterfaceStatus_ok, and
  // no server fields.
  const fields = names.flatMap(([name, prefix], i) => (words[i] === '-' ? [] : [[name, prefix + words[i]]]));
  return { event: 'network_status', network_interface, ...Object.fromEntries(fields) };
}

const cases = reports.map(([report, ...cells]) => ({ report, cells }));

test.each(cases)('a device that says "$report" is judged by who waits for it', ({ report, cells }) => {
  const payload = payloadOf(report, 'wifiInterface');
  const judged = attempts.map(attempt =>
    [false, true].map(isLate => networkStatusDecision(attempt, payload, isLate)),
  );
  // A single verdict holds at both times, so "connected" is compared as a pair of the same; a cell
  // that is an array is already such a pair.
  expect(judged).toEqual(cells.map(cell => (Array.isArray(cell) ? cell : [cell, cell])));
});

// The reports differ from the table's first row only in the interface, yet the two cellular
// attempts still end as plain "connected".
test('a cable is told from Wi-Fi by what the device says, also when the minute is over', () => {
  const payload = payloadOf('State_connected Status_ok State_connected Status_ok', 'ethernetInterface');
  expect(attempts.map(attempt => networkStatusDecision(attempt, payload, true))).toEqual([
    'ethernet-connected',
    'connected',
    'ethernet-connected',
    'connected',
    'connected',
  ]);
});

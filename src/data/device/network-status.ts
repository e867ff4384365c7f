import type { DeviceEvent } from '@/lib/protocol/events';
import type { SocketPayload } from '@/lib/socket';
import type { protoEnums } from '@/lib/protocol/proto';

type StateName =
  | keyof typeof protoEnums.NetworkInterfaceState
  | keyof typeof protoEnums.NetworkInterfaceStatus
  | keyof typeof protoEnums.ServerInterfaceState
  | keyof typeof protoEnums.ServerInterfaceStatus;

/** Who waits for a device to come online: its set-up, or its settings. Each goes by its own rows of the table. */
export type Attempt = 'set-up' | 'set-up-cellular' | 'ethernet' | 'cellular' | 'wifi';

/** What has come of an attempt. */
export type Outcome =
  | 'ethernet-connected'
  | 'connected'
  /** The modem looks for its network, which may take longer than people want to stand there. */
  | 'waits-for-network'
  | 'no-cable'
  | 'no-module'
  | 'no-sim'
  | 'modem-fault'
  | 'not-let-in'
  | 'network-fault'
  | 'no-name-service'
  | 'no-server'
  | 'too-late';

interface Report {
  /** How the device gets on with its network, and then with the cloud. */
  readonly network: string;
  readonly networkResult: string;
  readonly server: string;
  readonly serverResult: string;
  readonly isByCable: boolean;
  /** The minute that an attempt may take is over. */
  readonly isLate: boolean;
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');
const is = (value: string, name: StateName) => value === name;
const hasError = (value: string) => value.includes('error');

const isOnline = ({ network, server }: Pick<Report, 'network' | 'server'>) =>
  is(network, 'networkInterfaceState_connected') && is(server, 'serverInterfaceState_connected');

/** Whether the device says that it is in touch with the cloud. */
export const isInTouch = (told: Partial<DeviceEvent<'network_status'>>): boolean =>
  isOnline({ network: text(told.network_interface_state), server: text(told.server_interface_state) });

const hasResult =
  (name: StateName) =>
  ({ networkResult }: Report) =>
    is(networkResult, name);

const cellular: readonly Attempt[] = ['set-up-cellular', 'cellular'];
const byServer: readonly Attempt[] = ['set-up', 'ethernet', 'wifi'];

/** The first row of the attempt whose test holds decides. While none does, the device still works on it. */
const rows: readonly (readonly [
  outcome: Outcome,
  of: readonly Attempt[],
  test: (report: Report) => boolean,
])[] = [
  ['ethernet-connected', ['set-up', 'ethernet'], report => isOnline(report) && report.isByCable],
  ['connected', ['set-up', 'wifi'], isOnline],
  ['connected', cellular, ({ server }) => is(server, 'serverInterfaceState_connected')],
  ['waits-for-network', cellular, ({ network }) => is(network, 'networkInterfaceState_waitingForInit')],
  ['no-module', cellular, hasResult('networkInterfaceStatus_error_cableUnplugged')],
  ['no-sim', cellular, hasResult('networkInterfaceStatus_error_noSimDetected')],
  ['modem-fault', cellular, hasResult('networkInterfaceStatus_error_unknown')],
  ['not-let-in', ['set-up', 'wifi'], hasResult('networkInterfaceStatus_error_unableToJoinAp')],
  [
    'no-cable',
    ['set-up', 'ethernet'],
    ({ networkResult, isByCable }) =>
      isByCable && is(networkResult, 'networkInterfaceStatus_error_cableUnplugged'),
  ],
  ['network-fault', ['set-up'], ({ networkResult }) => hasError(networkResult)],
  ['network-fault', ['wifi'], ({ networkResult, isLate }) => isLate && hasError(networkResult)],
  [
    'no-name-service',
    byServer,
    ({ serverResult }) => is(serverResult, 'serverInterfaceStatus_error_unableToResolveHostAddress'),
  ],
  ['no-server', byServer, ({ serverResult }) => hasError(serverResult)],
  ['too-late', [...byServer, ...cellular], ({ isLate }) => isLate],
];

/** What a device's report says of the attempt to bring it online; undefined while it still works on it. */
export function networkStatusDecision(
  attempt: Attempt,
  payload: SocketPayload,
  isLate: boolean,
): Outcome | undefined {
  const report: Report = {
    network: text(payload.network_interface_state),
    networkResult: text(payload.network_interface_status),
    server: text(payload.server_interface_state),
    serverResult: text(payload.server_interface_status),
    isByCable: payload.network_interface === 'ethernetInterface',
    isLate,
  };
  return rows.find(([, of, test]) => of.includes(attempt) && test(report))?.[0];
}

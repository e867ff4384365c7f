import type { DeviceAuthorization } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { resetConnection } from '@/lib/websocket/core';
import { update } from '@/lib/http';

/** Why a code opens nothing: the cloud doesn't take it, or nobody could be asked. */
export type RedeemProblem = 'code-refused' | 'no-answer';

export type Redeemed =
  | { readonly problem: RedeemProblem }
  | { readonly device: DeviceRecord; readonly withValve: boolean };

const ask = (authorization_code: string) =>
  update(
    'device_authorization',
    { authorization_code },
    {
      logTag: 'redeem-code',
      success: (answer: DeviceAuthorization) => answer,
      error: (_reason: unknown, _answer: unknown, status?: number): RedeemProblem =>
        status === undefined || status >= 500 ? 'no-answer' : 'code-refused',
    },
  );

/** Lets the person use the device that a code stands for. */
export async function redeemCode(code: string): Promise<Redeemed> {
  const answer = (await ask(code.trim().toUpperCase())) ?? 'no-answer';
  if (typeof answer === 'string') return { problem: answer };
  const { device_id, abilities } = answer;
  void fetch('device_authorizations', device_id);
  const device = await fetch('device', device_id);
  if (device === undefined) return { problem: 'no-answer' };
  // The connection learns of the device when it opens.
  await resetConnection().catch(() => {});
  return { device, withValve: abilities?.control_derovive === true };
}

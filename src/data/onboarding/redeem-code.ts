import { type CodeProblem, sendCode } from '@/data/sharing/codes';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { resetConnection } from '@/lib/websocket/core';

export type Redeemed =
  | { readonly problem: CodeProblem }
  | { readonly device: DeviceRecord; readonly withValve: boolean };

/** Lets the person use the device that a code stands for. */
export async function redeemCode(code: string): Promise<Redeemed> {
  const answer = await sendCode(code);
  if (typeof answer === 'string') return { problem: answer };
  const { device_id, abilities } = answer;
  void fetch('device_authorizations', device_id);
  const device = await fetch('device', device_id);
  if (device === undefined) return { problem: 'no-answer' };
  // The connection learns of the device when it opens.
  await resetConnection().catch(() => {});
  return { device, withValve: abilities?.control_derovive === true };
}

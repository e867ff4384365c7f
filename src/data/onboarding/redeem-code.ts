import { type CodeProblem, sendCode } from '@/data/sharing/codes';
import { isOwner, ownAuthorization } from '@/data/device/access';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { read } from '@/db/core';
import { resetConnection } from '@/lib/websocket/core';

export type Redeemed =
  | { readonly problem: CodeProblem }
  | { readonly device: DeviceRecord; readonly withValve: boolean };

interface Attempt {
  readonly code: string;
  readonly user: string | undefined;
  /** What the person could use before. */
  readonly known: readonly string[];
}

/** The last one that got no answer: the cloud may have taken the code all the same, and takes none twice. */
let unanswered: Attempt | undefined;

function attemptWith(code: string): Attempt {
  const user = read('common.session.user_id');
  if (unanswered?.code === code && unanswered.user === user) return unanswered;
  return { code, user, known: Object.keys(read('records.devices', {})) };
}

/** The device that the code opens, or has opened before. */
async function open(typed: string, attempt: Attempt): Promise<CodeProblem | { readonly id: string }> {
  const answer = await sendCode(typed);
  if (typeof answer === 'object') return { id: answer.device_id };
  if (answer === 'no-answer' || attempt !== unanswered) return answer;
  const devices = await fetch('all-devices', {});
  if (devices === undefined) return 'no-answer';
  const isNew = (device: DeviceRecord) => !attempt.known.includes(device.id) && !isOwner(device);
  const [opened, ...others] = Object.values(devices).filter(isNew);
  // Whoever has many may not have loaded them all before: then nobody can tell which one it is.
  return opened === undefined || others.length > 0 ? answer : opened;
}

/** Lets the person use the device that a code stands for. */
export async function redeemCode(typed: string): Promise<Redeemed> {
  const attempt = attemptWith(typed.trim().toUpperCase());
  const opened = await open(typed, attempt);
  unanswered = opened === 'code-refused' ? undefined : attempt;
  if (typeof opened === 'string') return { problem: opened };
  const { id } = opened;
  const [device] = await Promise.all([fetch('device', id), fetch('device_authorizations', id)]);
  if (device === undefined) return { problem: 'no-answer' };
  unanswered = undefined;
  // The connection learns of the device when it opens.
  await resetConnection().catch(() => {});
  return { device, withValve: ownAuthorization(device)?.abilities?.control_derovive === true };
}

import { create, update } from '@/lib/http';
import { findMany, read } from '@/db/core';
import { kinds, record, text } from '@/db/reader';
import type { AccessLevel } from '@/schema/routes';
import type { DeviceAuthorization } from '@/schema/records';
import { fetch } from '@/data/fetch';
import { setClipboard } from '@/platform/clipboard';
import { warn } from '@/util/log';

/** How many characters a code has. */
export const codeLength = 6;

/** What somebody may do with which device. */
export interface Grant {
  readonly device_id: string;
  readonly level: AccessLevel;
  readonly withValve: boolean;
}

const authDevice = ({ device_id, level, withValve }: Grant) => ({
  device_id,
  abilities: {
    manage_users: level === 'manager',
    control_device: true,
    control_derovive: withValve,
  },
});

/** Resolves with whether others can paste it now. */
export const copyCode = (code: string): Promise<boolean> =>
  setClipboard(code).then(
    () => true,
    failure => {
      warn('The phone copies nothing:', failure);
      return false;
    },
  );

/**
 * A code that opens the device to whoever enters it; without a device, one by which its owner can let this person
 * in. Rejects when the cloud makes none.
 */
export async function generateAccessCode(grant?: Grant): Promise<string> {
  // Whoever lets the person in by the code tells only the device.
  const wish = { user_id: read('common.session.user_id') };
  const made = await create('device_authorizations', grant === undefined ? wish : authDevice(grant), {
    logTag: 'generated-auth-code',
    // Without a device it opens none yet.
    reads: record<Pick<DeviceAuthorization, 'authorization_code'>>({ authorization_code: text }),
    success: ({ authorization_code }) => authorization_code,
  });
  if (typeof made !== 'string') throw made ?? new Error('The cloud has made no code');
  if (grant !== undefined) void fetch('device_authorizations', grant.device_id);
  return made;
}

/** Why a code lets nobody in: the cloud doesn't take it, or nobody could be asked. */
export type CodeProblem = 'code-refused' | 'no-answer';

const ask = async (authorization_code: string, grant?: Grant): Promise<DeviceAuthorization | CodeProblem> =>
  (await update(
    'device_authorizations',
    { authorization_code, ...(grant && authDevice(grant)) },
    {
      logTag: 'sent-auth-code',
      reads: kinds.device_authorizations,
      success: answer => answer,
      error: (_reason: unknown, _answer: unknown, status?: number): CodeProblem =>
        status === undefined || status >= 500 ? 'no-answer' : 'code-refused',
    },
  )) ?? 'no-answer';

/** Sends a code, and gives the access that it stands for. People may have typed it in small letters. */
export async function sendCode(typed: string, grant?: Grant): Promise<DeviceAuthorization | CodeProblem> {
  const code = typed.trim();
  const answer = await ask(code, grant);
  const capitals = code.toUpperCase();
  return answer === 'code-refused' && capitals !== code ? ask(capitals, grant) : answer;
}

const holdersOf = (device_id: string) =>
  findMany('records.device_authorizations', { device_id }).flatMap(({ user_id }) => user_id ?? []);

interface Attempt {
  readonly code: string;
  readonly device_id: string;
  /** Who could use the device before. */
  readonly known: readonly string[];
}

/** The last one that got no answer: the cloud may have let somebody in all the same, and takes no code twice. */
let unanswered: Attempt | undefined;

/** Lets the person in who has made the code. Resolves with what went wrong, if something did. */
export async function letIn(typed: string, grant: Grant): Promise<CodeProblem | undefined> {
  const { device_id } = grant;
  const code = typed.trim().toUpperCase();
  const before = unanswered?.code === code && unanswered.device_id === device_id ? unanswered : undefined;
  unanswered = before ?? { code, device_id, known: holdersOf(device_id) };
  const answer = await sendCode(typed, grant);
  if (answer === 'no-answer') return answer;
  const people = await fetch('device_authorizations', device_id);
  if (answer === 'code-refused' && before !== undefined) {
    if (people === undefined) return 'no-answer';
    if (holdersOf(device_id).some(id => !before.known.includes(id))) return undefined;
  }
  unanswered = undefined;
  return typeof answer === 'string' ? answer : undefined;
}

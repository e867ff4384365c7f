import {
  type NotificationOption,
  type Permission,
  requestNotifications,
  requestPermissions,
} from '@/platform/permissions';
import { InTurn } from '@/util/in-turn';
import { warn } from '@/util/log';

/** People don't let the app use all of these. */
export class PermissionDenied extends Error {
  override readonly name = 'PermissionDenied';
  constructor(override readonly cause: readonly Permission[]) {
    super('Permission denied');
  }
}

export const isDenied = (failure: unknown, permission: Permission): boolean =>
  failure instanceof PermissionDenied && failure.cause.includes(permission);

/** Who asks while Android still asks something else never hears an answer. */
const questions = new InTurn();

/** Asks for permissions in one go; rejects unless every one is given. */
export async function getPermissions(...permissions: readonly Permission[]): Promise<true> {
  const isGranted = await questions.run(() => requestPermissions(permissions)).catch(() => undefined);
  if (isGranted === true) return true;
  if (isGranted === false) warn('Permission', permissions, 'denied!');
  throw new PermissionDenied(permissions);
}

/** Asks whether the app may show notifications; rejects if it may not. */
export async function getNotificationsPermission(
  options: readonly NotificationOption[] = ['alert', 'badge', 'sound'],
): Promise<true> {
  if (await questions.run(() => requestNotifications(options))) return true;
  throw new Error('Notification permissions denied');
}

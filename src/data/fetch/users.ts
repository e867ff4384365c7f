import { failed, recordFetch, withId } from '@/data/fetch-times';
import { findOne, pathSegment, requestAt } from '@/lib/http';
import type { User } from '@/schema/records';
import { writeUserToDbAndMmkv } from '@/db/core';

export const fetchUser = (id: string, signal: AbortSignal) =>
  findOne('user', id, {
    logTag: 'fetch-user',
    signal,
    success: (user: User) => {
      writeUserToDbAndMmkv(withId(user));
      recordFetch('user', id, user.id);
      return user;
    },
    error: failed('user', id, 'Error fetching user with id:'),
  });

/** Everybody who may use the device. */
export const fetchDeviceUsers = (deviceId: string, signal: AbortSignal) =>
  requestAt(`users/device/${pathSegment(deviceId)}`, {
    logTag: `users/device/${deviceId}`,
    signal,
    success: (users: readonly User[]) => {
      users.map(withId).forEach(writeUserToDbAndMmkv);
      recordFetch('device-users', deviceId);
      return users;
    },
    error: failed('device-users', deviceId, 'Error fetching users with device-id:'),
  });

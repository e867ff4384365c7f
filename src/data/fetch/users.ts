import { failed, recordFetch } from '@/data/fetch-times';
import { findOne, pathSegment, requestAt } from '@/lib/http';
import { kinds, list } from '@/db/reader';
import { writeUserToDbAndMmkv } from '@/db/core';

export const fetchUser = (id: string, signal: AbortSignal) =>
  findOne('user', id, {
    logTag: 'fetch-user',
    signal,
    reads: kinds.users,
    success: user => {
      writeUserToDbAndMmkv(user);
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
    reads: list(kinds.users),
    success: users => {
      users.forEach(writeUserToDbAndMmkv);
      recordFetch('device-users', deviceId);
      return users;
    },
    error: failed('device-users', deviceId, 'Error fetching users with device-id:'),
  });

import { beforeEach, expect, it, vi } from 'vitest';
import { finishAuth, hasAuthCode, leavePartner, navFinishedAuthPath } from './link';
import { read, write } from '@/db/core';
import { fetch } from '@/data/fetch';
import { goBack } from '@/lib/navigation';

vi.mock('@/data/fetch', () => ({ fetch: vi.fn(() => Promise.resolve()) }));
vi.mock('@/lib/navigation');

const path = 'forms.my-tavlo.flume-auth.state';
const url = 'https://cloud.test/flume/auth?code=1&state=2';

beforeEach(() => {
  vi.clearAllMocks();
  write([
    ['config.redirect-hosts', []],
    ['common.session.user_id', 'kim'],
  ]);
});

it.each([
  ['our cloud’s page without a title, on an iPhone', 'ios', url, '', true],
  ['the same, on Android', 'android', url, url, true],
  ['a page with a title', 'ios', url, 'Log in', false],
  ['a page elsewhere', 'ios', url.replace('cloud.test', 'partner.example'), '', true],
  ['a page without a state', 'ios', url.replace('state', 's'), '', false],
] as const)('%s: %s', (_case, os, address, title, expected) => {
  write('system.os', os);
  expect(hasAuthCode({ url: address, title })).toBe(expected);
});

it('counts only the hosts that the settings name, if they name any', () => {
  write([
    ['system.os', 'ios'],
    ['config.redirect-hosts', ['cloud.test']],
  ]);
  const urls = [url, url.replace('cloud.test', 'cloud.test.example'), url.replace('//', '//example/')];
  expect(urls.map(address => hasAuthCode({ url: address, title: '' }))).toEqual([true, false, false]);
});

it('fetches what was linked and goes on, once, and only for who is still there', async () => {
  const goOn = vi.fn();
  navFinishedAuthPath(path, 'flume_locations', goOn);
  const left = finishAuth(path);
  leavePartner();
  await left;
  expect(goOn).not.toHaveBeenCalled();

  await finishAuth(path);
  expect(fetch).toHaveBeenLastCalledWith('flume_locations', 'kim', expect.anything());
  expect(goOn).toHaveBeenCalledOnce();
  expect(read(path)).toBeUndefined();

  await finishAuth(path);
  expect(goOn).toHaveBeenCalledOnce();
  expect(goBack).toHaveBeenCalledOnce();
});

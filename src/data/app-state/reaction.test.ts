import { type Situation, reactionTo } from './reaction';
import { expect, it } from 'vitest';

const atHome: Situation = {
  kind: 'active',
  isPro: false,
  wantsBle: false,
  hasBle: false,
  asksPermission: false,
  isUpdating: false,
  hasUpdated: false,
  hasBackgroundTask: false,
};
const linked = { wantsBle: true, hasBle: true };
const dropped = { wantsBle: true, hasBle: false };

it.each<[string, Partial<Situation>, ReturnType<typeof reactionTo>]>([
  ['a device in the cloud', {}, { link: 'cloud' }],
  ['a device in the cloud, for professionals', { isPro: true }, { link: 'cloud' }],
  ['a Bluetooth link that held', linked, { link: 'ask' }],
  ['a Bluetooth link that broke', dropped, { link: 'bluetooth' }],
  ['a Bluetooth link that broke, for professionals', { ...dropped, isPro: true }, { link: 'ask' }],
  ['a question for permission', { ...dropped, asksPermission: true }, {}],
  ['an update that nobody follows', { hasBackgroundTask: true }, { firmware: 'stop', link: 'cloud' }],
  [
    'an update that nobody follows and a question for permission',
    { hasBackgroundTask: true, asksPermission: true },
    { firmware: 'stop' },
  ],
  ['settings', { kind: 'device-detail' }, { link: 'cloud' }],
  ['settings, an update that goes on', { kind: 'device-detail', isUpdating: true, ...linked }, {}],
  [
    'settings, an update that lost its device',
    { kind: 'device-detail', isUpdating: true, hasBackgroundTask: true, ...dropped },
    { firmware: 'resume' },
  ],
  ['a set-up', { kind: 'onboarding', ...dropped }, {}],
  ['a set-up, an update that ended', { kind: 'onboarding', hasUpdated: true, ...linked }, {}],
  [
    'a set-up, an update that ended and lost its device',
    { kind: 'onboarding', hasUpdated: true, hasBackgroundTask: true, ...dropped },
    { firmware: 'resume' },
  ],
])('comes back to %s', (_name, situation, reaction) => {
  expect(reactionTo({ ...atHome, ...situation })).toEqual(reaction);
});

/*
 * Checks reactionTo as a table: a row overrides some fields of one neutral situation and names the
 * reaction that must come out, with undefined standing for none. The neutral situation alone leads
 * to the cloud.
 */
import { type Situation, reactionTo } from './reaction';
import { expect, it } from 'vitest';

const atHome: Situation = {
  kind: 'active',
  isPro: false,
  wantsBle: false,
  hasBle: false,
  asksPermission: false,
  isUpdating: false,
};
const linked = { wantsBle: true, hasBle: true };
/**
 * A broken link leads to 'bluetooth' by itself, but isPro turns that into 'ask', and
 * asksPermission, isUpdating or a set-up into no reaction.
 */
const dropped = { wantsBle: true, hasBle: false };

it.each<[string, Partial<Situation>, ReturnType<typeof reactionTo>]>([
  ['a device in the cloud', {}, 'cloud'],
  ['a device in the cloud, for professionals', { isPro: true }, 'cloud'],
  ['a Bluetooth link that held', linked, 'ask'],
  ['a Bluetooth link that broke', dropped, 'bluetooth'],
  ['a Bluetooth link that broke, for professionals', { ...dropped, isPro: true }, 'ask'],
  ['a question for permission', { ...dropped, asksPermission: true }, undefined],
  ['settings', { kind: 'device-detail' }, 'cloud'],
  ['an update that goes on', { isUpdating: true, ...linked }, undefined],
  ['an update that lost its device', { kind: 'device-detail', isUpdating: true, ...dropped }, undefined],
  ['a set-up', { kind: 'onboarding', ...dropped }, undefined],
])('comes back to %s', (_name, situation, reaction) => {
  // The row is spread last, so its fields win over those of atHome.
  expect(reactionTo({ ...atHome, ...situation })).toBe(reaction);
});

/*
 * Checks what each reporting function hands to the platform, as entries of `sentToAnalytics`: the
 * kind first, then its values. Each row of the table makes one call and compares the whole list,
 * so an extra, missing or reordered entry fails too. The launch test has to fill the store first,
 * since `appLaunch` takes its values from there.
 */
import * as analytics from './analytics';
import { beforeEach, expect, it } from 'vitest';
import { write } from '@/db/core';

beforeEach(() => {
  sentToAnalytics.length = 0;
});

/**
 * Has no `zones`, hence the `zone_count` of 0 below. The keys it lacks, such as
 * `firmware_version`, are reported as undefined, which `toEqual` treats like absent ones.
 */
const device = {
  id: 'd',
  name: 'Lawn',
  type: 'sprinkler_timer',
  hardware_version: 'RK42-1',
  status: { run_mode: 'off' },
} as const;

// In the first row 'save' wins over the caller's tag 'x', because the id is spread in last. At
// sign-in only `os` becomes a property: one entry has an empty name, and the other two values
// aren't texts.
it.each<[string, () => void, (typeof sentToAnalytics)[number][]]>([
  [
    'a press',
    () => analytics.logButton('save', { tag: 'x', n: 1 }),
    [['event', 'button_press', { tag: 'save', n: 1 }]],
  ],
  [
    'a press of something without a name',
    () => analytics.logButton(undefined),
    [['event', 'button_press', { tag: 'default' }]],
  ],
  [
    'a screen with the parameters that count',
    () => analytics.logScreen('home', { device_type: 'device-model/jnv', onDone: 'x', station: 2 }),
    [
      [
        'event',
        'screen_view',
        {
          screen_name: 'home',
          screen_class: 'home',
          name: 'home',
          device_type: 'device-model/jnv',
          station: 2,
        },
      ],
    ],
  ],
  [
    'another device',
    () => analytics.logSwitchDevice(device),
    [
      [
        'event',
        'switch_device',
        { type: 'sprinkler_timer', hardware_version: 'RK42-1', zone_count: 0, status: 'off' },
      ],
    ],
  ],
  ['no device', () => analytics.logSwitchDevice(undefined), []],
  [
    'a sign-in with the texts among the properties',
    () => analytics.logIn('u1', { os: 'ios', '': 'x', dimensions: { width: 1 }, n: 3 }),
    [
      ['event', 'login', { method: 'email' }],
      ['user-id', 'u1'],
      ['user-property', 'os', 'ios'],
    ],
  ],
  [
    'a sign-out, and nobody from then on',
    analytics.logOut,
    [
      ['event', 'logout', {}],
      ['user-id', undefined],
    ],
  ],
  [
    'an error without the secrets in its data',
    () => analytics.logError({ ns: 'wifi', data: { ssid: 'Home', password: 'rosebud' } }),
    [['event', 'caught_error', { ns: 'wifi', data: { ssid: 'Home', password: '***' } }]],
  ],
])('reports %s', (_name, report, sent) => {
  report();
  expect(sentToAnalytics).toEqual(sent);
});

it('tells at launch which app on which phone this is', () => {
  // The build number goes in as 7 and comes out as '7', since only texts are sent; for the same
  // reason the `locale-state` object yields no entry.
  write([
    ['config.app_version', '1.2.0'],
    ['config.app_build_number', 7],
    ['system', { os: 'android', 'locale-state': { locale: 'en_US' } }],
  ]);
  analytics.appLaunch();
  expect(sentToAnalytics).toEqual([
    ['user-property', 'app_version', '1.2.0'],
    ['user-property', 'app_build_number', '7'],
    ['user-property', 'os', 'android'],
  ]);
});
